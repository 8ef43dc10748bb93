/*
 * Builds the surroundings of a level from the shared game state. The level's number and the state
 * of the arrows are read once, during construction, so game.num and game.level must be set before.
 * The moves are read anew in every frame, and whether the buttons respond is decided at each
 * press.
 */
#include "app/MenuItems.hpp"

#include "app/GameState.hpp"
#include "app/Interface.hpp"
#include "app/Screens.hpp"
#include "app/StartScene.hpp"
#include "engine/scene/Application.hpp"

#include <algorithm>

namespace gangway {
namespace {

using engine::director;

// The buttons' actions.

void menu() { director().replaceScene(StartScene::scene(), 2); }

// Levels opened from here start without hints.
void reset() { director().replaceScene(levelScene(game.num, Hints::off)); }

void turnTo(int number) {
    // The lower of the two levels decides, so a step takes equally long both ways: 15 to 16 and 16
    // to 15 pass 2, 16 to 17 passes 1.
    const bool isEarly = std::min(game.num, number) <= 15;
    director().replaceScene(levelScene(number, Hints::off), isEarly ? 2 : 1);
}

void left() { turnTo(game.num - 1); }
void right() { turnTo(game.num + 1); }
void non() {}

} // namespace

MenuItems::MenuItems() {
    addBackground(*this);
    addPicture(*this, "pannel.png", {768, 1911}, 1);
    addPicture(*this, "frame1.png", {768, 999.0244F}, 1);
    addButtons();
    addLabel(*this, "Level : " + std::to_string(game.num), 100, {768, 1858});
    addLabel(*this, " Moves :  ", 60, {931, 1998});
    movesLabel = &addLabel(*this, " ", 60, {1051, 1998});
    run(engine::everyFrame([this](float) { displaymove(); }));
}

void MenuItems::addButtons() {
    const bool hasPrevious = game.num >= 2;
    // The next level opens once this one is completed: with game.level 5, level 5 has a next one
    // and level 6 has none.
    const bool hasNext = game.level >= game.num && game.num != levelCount;
    addItem("home.png", {136, 1911}, 216, menu);
    addItem("refresh.png", {1400, 1911}, 1456, reset);
    addItem(hasPrevious ? "left.png" : "previous_lock.png", {436, 1858}, 506,
            hasPrevious ? left : non);
    addItem(hasNext ? "right.png" : "next_lock.png", {1096, 1858}, 1166, hasNext ? right : non);
}

void MenuItems::addItem(const std::string& file, engine::Vec2 position, float xOnSmallScreen,
                        void (*action)()) {
    // The button sits at the origin of its own menu, so the menu's place alone decides where it
    // stands.
    addButton(addMenuAt(*this, {position, xOnSmallScreen}), file, {}).action = [action] {
        if (!game.activemenu) {
            action();
        }
    };
}

void MenuItems::displaymove() { movesLabel->setText("     " + twoDigits(game.moves)); }

} // namespace gangway
