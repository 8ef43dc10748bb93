/*
 * Passes the calls of the Java host on to the application. There are two ways to play:
 * playInWindow runs it in a window and returns when that is done, while start leaves it to the
 * host to send frames, fingers and changes between background and foreground.
 */
#include "engine/host/Entry.hpp"

#include "engine/host/Window.hpp"
#include "engine/scene/Application.hpp"

namespace {

// Null until start has finished, and not set by playInWindow. Until then the calls below do
// nothing.
engine::Application* started = nullptr; // by the host that gives the frames

}

jboolean Java_engine_Engine_playInWindow(JNIEnv* environment, jclass caller) {
    // The environment and class are valid only during this call, so the callback must not be kept
    // beyond it.
    const bool played = engine::playInWindow([=] { nativeStart(environment, caller); });
    return played ? JNI_TRUE : JNI_FALSE;
}

void Java_engine_Engine_start(JNIEnv* environment, jclass caller, jint width, jint height) {
    nativeStart(environment, caller);
    engine::Application& application = engine::Application::current();
    // The size is set before start, so the application can already rely on it there.
    application.director.frameSize = {static_cast<float>(width), static_cast<float>(height)};
    application.start();
    // Set last, so that no frame or finger reaches an application whose start hasn't returned.
    started = &application;
}

void Java_engine_Engine_frame(JNIEnv* /*environment*/, jclass /*caller*/, jfloat seconds) {
    if (started != nullptr) {
        started->director.frame(seconds);
    }
}

void Java_engine_Engine_fingerDown(JNIEnv* /*environment*/, jclass /*caller*/, jint finger,
                                   jfloat x, jfloat y) {
    if (started != nullptr) {
        started->director.fingerDown(finger, {x, y});
    }
}

void Java_engine_Engine_fingerMoved(JNIEnv* /*environment*/, jclass /*caller*/, jint finger,
                                    jfloat x, jfloat y) {
    if (started != nullptr) {
        started->director.fingerMoved(finger, {x, y});
    }
}

void Java_engine_Engine_fingerUp(JNIEnv* /*environment*/, jclass /*caller*/, jint finger) {
    if (started != nullptr) {
        started->director.fingerUp(finger);
    }
}

void Java_engine_Engine_enterBackground(JNIEnv* /*environment*/, jclass /*caller*/) {
    if (started != nullptr) {
        started->enterBackground();
    }
}

void Java_engine_Engine_enterForeground(JNIEnv* /*environment*/, jclass /*caller*/) {
    if (started != nullptr) {
        started->enterForeground();
    }
}
