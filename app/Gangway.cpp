#include "app/Gangway.hpp"

#include "app/GameState.hpp"
#include "app/Interface.hpp"
#include "app/SplashScene.hpp"
#include "engine/device/Log.hpp"
#include "engine/host/Entry.hpp"

namespace gangway {

Gangway::Gangway() : Application{"Gangway"} { game = {}; }

void Gangway::start() {
    director.designSize = designSize;
    director.replaceScene(SplashScene::scene());
}

} // namespace gangway

void nativeStart(JNIEnv* /*environment*/, jobject /*caller*/) {
    engine::log("main", __func__);
    // It lives as long as the process, and is never destroyed.
    [[maybe_unused]] static const auto* const application = new gangway::Gangway;
}
