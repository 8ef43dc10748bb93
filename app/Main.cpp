/*
 * Plays in a window without any Java caller, hence the two nulls, and exits with 0 on success.
 */
#include "engine/host/Entry.hpp"

int main() { return Java_engine_Engine_playInWindow(nullptr, nullptr) == JNI_TRUE ? 0 : 1; }
