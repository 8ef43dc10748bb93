#include "app/Progress.hpp"

#include "app/GameState.hpp"
#include "engine/Application.hpp"

#include <algorithm>
#include <string>

namespace gangway {
namespace {

const std::string LEVEL = "level";

std::string starsKey(int level) {
    return LEVEL + std::to_string(level);
}

void raise(int& mirror, int value, const std::string& key) {
    mirror = std::max(mirror, value);
    engine::settings().set(key, mirror);
    engine::settings().flush();
    mirror = engine::settings().get(key);
}

} // namespace

void loadHighestLevel() {
    game.level = engine::settings().get(LEVEL);
}

void loadProgress() {
    loadHighestLevel();
    for (int level = 1; level <= levelCount; ++level) {
        game.levelStars.at(level) = engine::settings().get(starsKey(level));
    }
}

void storeCompleted(int level) {
    raise(game.level, level, LEVEL);
}

void storeStars(int level, int stars) {
    raise(game.levelStars.at(level), stars, starsKey(level));
}

} // namespace gangway
