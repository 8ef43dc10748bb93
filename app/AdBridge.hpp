#pragma once

#include <jni.h>

// Asks the host's activity for advertisements. Other native code of the process may ask as well, so
// the names are plain.
extern "C" {
JNIEXPORT void loadAdmobJNI();
JNIEXPORT void showAdmobJNI();
JNIEXPORT void hideAdmobJNI();
JNIEXPORT void setAdmobVisibleJNI(int visibility);
JNIEXPORT void setVisibleAdmobJNI(bool visible);
}
