/*
 * Shows one picture for 1.5 seconds, then replaces itself with the title screen.
 */
#include "app/SplashScene.hpp"

#include "app/Interface.hpp"
#include "app/StartScene.hpp"
#include "engine/scene/Application.hpp"

namespace gangway {

SplashScene::SplashScene() {
    addPicture(*this, "splash.png", {designSize.width / 2, designSize.height / 2}, 1);
    // Names what the next screen will draw while this one is still up.
    picturesAhead = StartScene::pictures();
    run(engine::sequence(engine::wait(1.5F), engine::call(finishSplash)));
}

void SplashScene::finishSplash() { engine::director().replaceScene(StartScene::scene()); }

} // namespace gangway
