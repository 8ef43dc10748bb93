/*
 * Turns plain C calls into calls of Java methods on the activity's class. Nothing is kept between
 * calls: a JavaMethod is made from a name and a signature and invoked at once.
 */
#include "app/AdBridge.hpp"

#include "engine/device/JavaMethod.hpp"

namespace {

constexpr auto AppActivityClassName = "gangway/AppActivity";

engine::JavaMethod activityMethod(const char* name, const char* signature) {
    return {AppActivityClassName, name, signature};
}

} // namespace

void loadAdmobJNI() { activityMethod("loadAdmobJNI", "()V")(); }
void showAdmobJNI() { activityMethod("showAdmobJNI", "()V")(); }
void hideAdmobJNI() { activityMethod("hideAdmobJNI", "()V")(); }
void setAdmobVisibleJNI(int visibility) {
    activityMethod("setAdmobVisibleJNI", "(I)V")(static_cast<jint>(visibility));
}
void setVisibleAdmobJNI(bool visible) {
    activityMethod("setVisibleAdmobJNI", "(Z)V")(static_cast<jboolean>(visible));
}
