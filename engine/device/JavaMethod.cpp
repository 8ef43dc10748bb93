#include "engine/device/JavaMethod.hpp"

namespace engine {
namespace {

JavaVM* machine = nullptr; // the one that has loaded this library, if any

}

JavaMethod::JavaMethod(const char* className, const char* name, const char* signature) {
    if (machine == nullptr ||
        machine->GetEnv(reinterpret_cast<void**>(&environment), JNI_VERSION_1_6) != JNI_OK) {
        return;
    }
    owner = environment->FindClass(className);
    method = owner == nullptr ? nullptr : environment->GetStaticMethodID(owner, name, signature);
    clearException();
}

JavaMethod::~JavaMethod() {
    if (owner != nullptr) {
        environment->DeleteLocalRef(owner);
    }
}

// The game goes on whatever the host does, and Java code must not find our exception pending.
void JavaMethod::clearException() const {
    if (environment->ExceptionCheck() == JNI_TRUE) {
        environment->ExceptionClear();
    }
}

} // namespace engine

extern "C" JNIEXPORT jint JNICALL JNI_OnLoad(JavaVM* javaMachine, void* /*reserved*/) {
    engine::machine = javaMachine;
    return JNI_VERSION_1_6;
}
