#include "app/AdBridge.hpp"
#include "engine/host/Entry.hpp"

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

// Stands for a thread that still plays while another one ends the process: it reloads the level.
__attribute__((destructor)) static void playOnAfterTheExit() {
    Java_engine_Engine_fingerDown(nullptr, nullptr, 0, 1400, 137);
    Java_engine_Engine_fingerUp(nullptr, nullptr, 0);
    Java_engine_Engine_frame(nullptr, nullptr, 0);
}
