/*
 * Fills the three button places with home, a blinking hint button and replay; the hint button
 * restarts the same level with hints on.
 */
#include "level/FailPanel.hpp"

#include "app/GameState.hpp"
#include "app/Screens.hpp"
#include "engine/scene/Application.hpp"

namespace gangway {

FailPanel::FailPanel() : EndPanel{"fail.png"} {
    addHomeItem();
    addHintItem();
    addReplayItem(Place::right);
}

void FailPanel::addHintItem() {
    engine::Menu& hintMenu = addMenuAt(Place::middle);
    hintMenu.run(engine::forever(engine::blink(0.9F)));
    engine::ImageButton& item =
        hintMenu.add(std::make_unique<engine::ImageButton>("hint.png", "hint_hover.png"));
    // The button belongs to the menu it captures, so the reference lasts as long as the action.
    item.action = [&hintMenu] {
        hintMenu.stopActions();
        engine::director().replaceScene(levelScene(game.num, Hints::on), 2);
    };
}

} // namespace gangway
