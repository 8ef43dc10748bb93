/*
 * Runs one level from loading to its end panel. A touch selects a block and a drag becomes a step
 * of the board, whose result is copied to the sprite, while the frame clock counts the time. A win
 * is found in update after a step, a loss in time on a clock tick, and both go through endPlay
 * before a panel is added. Level number, moves, time and stars reach the panels through the shared
 * game state.
 */
#include "level/LevelScene.hpp"

#include "app/AdBridge.hpp"
#include "app/GameState.hpp"
#include "app/Interface.hpp"
#include "app/MenuItems.hpp"
#include "app/Progress.hpp"
#include "app/Screens.hpp"
#include "engine/device/Sound.hpp"
#include "engine/scene/Application.hpp"
#include "level/BlockLook.hpp"
#include "level/FailPanel.hpp"
#include "level/LevelMap.hpp"
#include "level/WinPanel.hpp"

#include <algorithm>
#include <cstdlib>
#include <string>
#include <utility>

namespace gangway {
namespace {

constexpr int panelOrder = 4; // in front of everything else

// The way of a drag along its leading axis, or none while it is too short to tell. Distances count
// in whole units, and a tie is vertical.
std::optional<Direction> directionOf(engine::Vec2 drag) {
    constexpr int enough = 5;
    const int x = static_cast<int>(drag.x);
    const int y = static_cast<int>(drag.y);
    // A drag of {7, 3} goes right, {-5, 5} is a tie and goes up, and {4.9, 0} is cut to 4 and
    // gives none.
    if (std::abs(x) > std::abs(y)) {
        return std::abs(x) < enough ? std::nullopt
                                    : std::optional{x < 0 ? Direction::left : Direction::right};
    }
    return std::abs(y) < enough ? std::nullopt
                                : std::optional{y < 0 ? Direction::down : Direction::up};
}

// In relax mode moves count up from 0, so 0 alone doesn't mean a spent budget.
bool isBudgetSpent() { return game.chmod == Mode::challenge && game.moves == 0; }

std::string clockText() { return "        " + twoDigits(game.min) + " : " + twoDigits(game.sec); }

} // namespace

engine::ScenePtr levelScene(int number, Hints hint) { return LevelScene::scene(number, hint); }

engine::ScenePtr LevelScene::scene(int number, Hints hint) {
    if (number < 1 || number > levelCount) {
        return nullptr;
    }
    std::unique_ptr<engine::TileMap> map = loadMap(mapFile(number));
    if (map == nullptr) {
        return nullptr;
    }
    // The constructor reads game.hint, so it is set first, but only once the map is known to be
    // playable.
    game.hint = hint;
    return engine::sceneOf<LevelScene>(levelData(number), std::move(map));
}

LevelScene::LevelScene(const LevelData& data, std::unique_ptr<engine::TileMap> map)
    : level{data}, board{boardOf(data, *map)}, hints{*this, data} {
    loadAdmobJNI();
    game.num = level.number;
    game.moves = game.chmod == Mode::challenge ? level.moveBudget : 0;
    game.activemenu = false;

    add(std::make_unique<MenuItems>(), 1);
    add(std::move(map), 1).position = {48, 277.8833F};
    showBlocks();
    showClock();
    picturesAhead = EndPanel::pictures(game.chmod);
    if (game.hint == Hints::on) {
        hints.hintprocedure();
    }
}

void LevelScene::showBlocks() {
    for (const auto& [kind, position] : board.blocks()) {
        // players and board.blocks() share their indices, which touch handling and update rely on.
        players.push_back(&add(blockSprite(kind, position), 1));
        if (kind == BlockKind::keyBlock) {
            keyBlock = players.back();
        }
    }
}

void LevelScene::showClock() {
    addLabel(*this, "Time :  ", 60, {476, 1998});
    timeLabel = &addLabel(*this, " ", 60, {616, 1998});
    clock = run(engine::everyFrame([this](float seconds) { time(seconds); }));
}

bool LevelScene::touchBegan(engine::Vec2 point) {
    touchEnded(); // another finger may still hold a block
    gesture.touchStart = point;
    for (std::size_t block = 0; block < players.size() && !gesture.selected; ++block) {
        if (players[block]->boundingBox().contains(point)) {
            gesture.selected = block;
        }
    }
    return true;
}

void LevelScene::touchMoved(engine::Vec2 point) {
    if (!gesture.selected || gesture.moved || isBudgetSpent()) {
        return;
    }
    // A refused step leaves moved unset, so the same drag can still succeed farther on, measured
    // from where it began.
    const std::optional<Direction> direction = directionOf(point - gesture.touchStart);
    if (direction && board.step(*gesture.selected, *direction)) {
        gesture.moved = true;
        update(*gesture.selected);
    }
}

void LevelScene::touchEnded() {
    // The exchange clears the gesture, so a second call, such as the one from touchBegan, finds no
    // block and does nothing.
    if (const auto block = std::exchange(gesture, {}).selected) {
        hints.release(board.blocks()[*block].position);
    }
}

void LevelScene::update(std::size_t block) {
    game.moves += game.chmod == Mode::relax ? 1 : -1;
    engine::playEffect("move.mp3");
    players[block]->position = onScreen(board.blocks()[block].position);
    if (board.isWon()) {
        win();
    }
}

void LevelScene::time(float seconds) {
    elapsed += seconds;
    game.min = static_cast<int>(elapsed) / 60;
    game.sec = static_cast<int>(elapsed) % 60;
    timeLabel->setText(clockText());
    // The last move of the budget may be the winning one: moves is then 0 while the clock runs on
    // for half a second, and without the second test that would count as a loss.
    if (isBudgetSpent() && !board.isWon()) {
        levelfailed();
    }
}

void LevelScene::endPlay() {
    game.activemenu = true;
    hints.end();
    engine::director().removeTouchListeners();
}

void LevelScene::win() {
    endPlay();
    engine::playEffect("winsound.mp3");
    // Stored here already, so the win is recorded even if the scene is left in the half second
    // before levelfinished.
    storeWin(level.number, surestStars());
    constexpr float offScreen = 1800;
    keyBlock->run(engine::moveTo({offScreen, keyBlock->position.y}, 1));
    run(engine::sequence(engine::wait(0.5F), engine::call([this] { levelfinished(); })));
}

// The clock runs on until the panel appears, in this second or in the next.
int LevelScene::surestStars() const {
    // With limits 15 and 30, 15.8 seconds earn three stars now but two in second 16, so two are
    // stored. The next second can also be the better one: under a graceMinuteRule, 0:59 may earn
    // one star and 1:00 two.
    const int next = static_cast<int>(elapsed) + 1;
    return std::min(level.starRule.starsFor(game.min, game.sec),
                    level.starRule.starsFor(next / 60, next % 60));
}

void LevelScene::levelfinished() {
    // WinPanel reads the time and game.stars while it is built, so the clock stops and the stars
    // are set first.
    stop(clock);
    game.stars = level.starRule.starsFor(game.min, game.sec);
    storeWin(level.number, game.stars);
    add(std::make_unique<WinPanel>(), panelOrder);
}

void LevelScene::levelfailed() {
    endPlay();
    stop(clock);
    showAdmobJNI();
    add(std::make_unique<FailPanel>(), panelOrder);
}

} // namespace gangway
