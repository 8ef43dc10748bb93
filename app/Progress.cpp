#include "app/Progress.hpp"

#include "app/GameState.hpp"
#include "engine/Application.hpp"

#include <algorithm>
#include <string>

namespace gangway {
namespace {

const std::string LEVEL = "level";

std::string starsKey(int level) { return LEVEL + std::to_string(level); }

int& starsOf(int level) { return game.levelStars.at(static_cast<std::size_t>(level)); }

void raise(int& mirror, int value, const std::string& key) {
    mirror = std::max(mirror, value);
    engine::settings().set(key, mirror);
    engine::settings().flush();
    mirror = engine::settings().get(key);
}

} // namespace

void loadHighestLevel() { game.level = std::clamp(engine::settings().get(LEVEL), 0, levelCount); }

void loadProgress() {
    loadHighestLevel();
    for (int level = 1; level <= levelCount; ++level) {
        starsOf(level) = engine::settings().get(starsKey(level));
    }
}

void storeCompleted(int level) { raise(game.level, level, LEVEL); }

void storeStars(int level, int stars) { raise(starsOf(level), stars, starsKey(level)); }

} // namespace gangway
