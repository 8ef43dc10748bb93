/*
 * Offers two buttons, each in a menu of its own so that they can slide in at different speeds. A
 * press stores the mode in the game state, where the next level finds it, and leads on to the
 * level selection.
 */
#include "app/MenuScene.hpp"

#include "app/Interface.hpp"
#include "app/Screens.hpp"
#include "engine/scene/Application.hpp"

namespace gangway {

MenuScene::MenuScene() {
    game.chmod = Mode::relax;
    addBackground(*this);
    addPicture(*this, "selectmode.png", {768, 1848});
    addModeButton("relax.png", Mode::relax, 1170, {1126, -140}, 0.8F);
    addModeButton("challenge.png", Mode::challenge, 970, {1126, -220}, 1.5F);
}

void MenuScene::addModeButton(const std::string& file, Mode mode, float y, engine::Vec2 slide,
                              float seconds) {
    engine::Menu& menu = addMenu(*this);
    // The menu moves, not the button: relax ends at -354 + 1126 = 772 across and 1170 - 140 = 1030
    // up.
    menu.run(engine::moveTo(slide, seconds));
    engine::ImageButton& item = addButton(menu, file, {-354, y});
    item.action = [&item, mode] {
        game.chmod = mode;
        pressAndThen(item, 0.85F,
                     [] { engine::director().replaceScene(selectLevelScene(), 0.5F); });
    };
}

} // namespace gangway
