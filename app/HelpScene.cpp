/*
 * Builds a still screen of two pictures on the background, with one button that leads on to the
 * level selection.
 */
#include "app/HelpScene.hpp"

#include "app/Interface.hpp"
#include "app/Screens.hpp"
#include "engine/scene/Application.hpp"

namespace gangway {

HelpScene::HelpScene() {
    addBackground(*this);
    addPicture(*this, "instructiontext.png", {768, 1848});
    addPicture(*this, "detailinst.png", {768, 1248});

    engine::ImageButton& playItem = addLoneButton(*this, "play.png", {768, 512});
    // The action is stored in the very button it refers to, which keeps the reference valid.
    playItem.action = [&playItem] {
        pressAndThen(playItem, 0.85F,
                     [] { engine::director().replaceScene(selectLevelScene(), 0.5F); });
    };
}

} // namespace gangway
