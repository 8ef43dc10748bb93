#pragma once

#include "levels/LevelData.hpp"

#include <array>

namespace gangway {

enum class Mode { relax, challenge };
enum class Hints { off, on };

// All that one screen tells another. It starts afresh with every run.
struct GameState {
    int num = 0;              // the level whose screen was built last, 0 before any
    Mode chmod = Mode::relax; // how the next level is played
    Hints hint = Hints::off;  // whether the solution is shown step by step
    int moves = 0;            // made so far in relax mode, left of the budget in challenge mode
    int min = 0;              // minutes on the running level's clock
    int sec = 0;              // and its seconds
    bool activemenu = false;  // the level is won or lost, and its toolbar rests
    int stars = 0;            // of the level just won

    // What is stored of the progress, as it was last read.
    int level = 0;                                // the highest level completed
    std::array<int, levelCount + 1> levelStars{}; // the best of each level, by its number
};

inline GameState game;

} // namespace gangway
