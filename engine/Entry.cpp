/*
 * Receives the host's calls through JNI and passes them on to the director or the current
 * application. The start call has to come first, since it creates the application that the others
 * rely on.
 */
#include "engine/Entry.hpp"

#include "engine/Application.hpp"
#include "engine/Window.hpp"

using engine::Application;
using engine::director;

jboolean Java_engine_Engine_playInWindow(JNIEnv* environment, jclass caller) {
    // The caller is a local reference that ends with this call, so the callback must not be kept
    // any longer.
    const bool played = engine::playInWindow([=] { nativeStart(environment, caller); });
    return played ? JNI_TRUE : JNI_FALSE;
}

void Java_engine_Engine_start(JNIEnv* environment, jclass caller, jint width, jint height) {
    // This creates the application that is started below. The frame size is set in between,
    // because screens choose their layout by it while they are built.
    nativeStart(environment, caller);
    director().frameSize = {static_cast<float>(width), static_cast<float>(height)};
    Application::current().start();
}

void Java_engine_Engine_frame(JNIEnv* /*environment*/, jclass /*caller*/, jfloat seconds) {
    director().frame(seconds);
}

void Java_engine_Engine_fingerDown(JNIEnv* /*environment*/, jclass /*caller*/, jint finger,
                                   jfloat x, jfloat y) {
    director().fingerDown(finger, {x, y});
}

void Java_engine_Engine_fingerMoved(JNIEnv* /*environment*/, jclass /*caller*/, jint finger,
                                    jfloat x, jfloat y) {
    director().fingerMoved(finger, {x, y});
}

// No point comes with the lift, so a button goes by where it last saw the finger.
void Java_engine_Engine_fingerUp(JNIEnv* /*environment*/, jclass /*caller*/, jint finger) {
    director().fingerUp(finger);
}

void Java_engine_Engine_enterBackground(JNIEnv* /*environment*/, jclass /*caller*/) {
    Application::current().enterBackground();
}

void Java_engine_Engine_enterForeground(JNIEnv* /*environment*/, jclass /*caller*/) {
    Application::current().enterForeground();
}
