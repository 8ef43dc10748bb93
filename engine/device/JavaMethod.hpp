#pragma once

#include <jni.h>

namespace engine {

// A static method without a result on a class of the Java host. Where the process has no such host,
// or the host no such method, calling it does nothing.
class JavaMethod {
public:
    JavaMethod(const char* className, const char* name, const char* signature);
    JavaMethod(const JavaMethod&) = delete;
    JavaMethod& operator=(const JavaMethod&) = delete;
    ~JavaMethod();

    template <class... Arguments>
    void operator()(Arguments... arguments) const {
        if (method != nullptr) {
            environment->CallStaticVoidMethod(owner, method, arguments...);
            clearException();
        }
    }

private:
    void clearException() const;

    JNIEnv* environment = nullptr;
    jclass owner = nullptr;
    jmethodID method = nullptr;
};

} // namespace engine
