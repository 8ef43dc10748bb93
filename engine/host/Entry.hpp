#pragma once

#include <jni.h>

// The doors of the library. Whoever holds the screen comes in here: a Java host through the native
// methods of its class engine.Engine, the desktop program through the same functions without any
// Java.
extern "C" {

// Defined by the program: creates its application, which the engine then starts.
JNIEXPORT void JNICALL nativeStart(JNIEnv* environment, jobject caller);

// Plays in a window of its own until that is closed; false if none could be opened.
JNIEXPORT jboolean JNICALL Java_engine_Engine_playInWindow(JNIEnv* environment, jclass caller);

// Plays without a window: the host gives every frame and every finger, in pixels of the frame.
// Before the start, the other doors do nothing.
JNIEXPORT void JNICALL Java_engine_Engine_start(JNIEnv* environment, jclass caller, jint width,
                                                jint height);
JNIEXPORT void JNICALL Java_engine_Engine_frame(JNIEnv* environment, jclass caller, jfloat seconds);
JNIEXPORT void JNICALL Java_engine_Engine_fingerDown(JNIEnv* environment, jclass caller,
                                                     jint finger, jfloat x, jfloat y);
JNIEXPORT void JNICALL Java_engine_Engine_fingerMoved(JNIEnv* environment, jclass caller,
                                                      jint finger, jfloat x, jfloat y);
JNIEXPORT void JNICALL Java_engine_Engine_fingerUp(JNIEnv* environment, jclass caller, jint finger);
JNIEXPORT void JNICALL Java_engine_Engine_enterBackground(JNIEnv* environment, jclass caller);
JNIEXPORT void JNICALL Java_engine_Engine_enterForeground(JNIEnv* environment, jclass caller);
}
