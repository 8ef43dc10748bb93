#include "app/AdBridge.hpp"

// Stands for other native code in the host's process.
extern "C" {

JNIEXPORT void JNICALL Java_host_Host_callTheRest(JNIEnv* /*environment*/, jclass /*caller*/) {
    hideAdmobJNI();
    setAdmobVisibleJNI(7);
    setVisibleAdmobJNI(true);
}

// A reference that each call forgot would be noticed here.
JNIEXPORT void JNICALL Java_host_Host_callOften(JNIEnv* /*environment*/, jclass /*caller*/) {
    for (int i = 0; i < 100; ++i) {
        loadAdmobJNI();
    }
}
}
