/*
 * Copies progress between the settings and the game state. Reading fills the game state; a win is
 * merged with it, written out and read back.
 */
#include "app/Progress.hpp"

#include "app/GameState.hpp"
#include "engine/scene/Application.hpp"

#include <algorithm>
#include <string>

namespace gangway {
namespace {

const std::string LEVEL = "level";

// Level 7 has the key "level7", while the bare "level" holds the highest level completed.
std::string starsKey(int level) { return LEVEL + std::to_string(level); }

int& starsOf(int level) { return game.levelStars.at(static_cast<std::size_t>(level)); }

} // namespace

void loadHighestLevel() { game.level = std::clamp(engine::settings().get(LEVEL), 0, levelCount); }

void loadProgress() {
    loadHighestLevel();
    for (int level = 1; level <= levelCount; ++level) {
        starsOf(level) = engine::settings().get(starsKey(level));
    }
}

// The best values so far are taken from the game state, not from the settings, so loadProgress has
// to run before.
void storeWin(int level, int stars) {
    engine::Settings& settings = engine::settings();
    settings.set(LEVEL, std::max(game.level, level));
    settings.set(starsKey(level), std::max(starsOf(level), stars));
    settings.flush();
    game.level = settings.get(LEVEL);
    starsOf(level) = settings.get(starsKey(level));
}

} // namespace gangway
