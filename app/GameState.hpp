#pragma once

#include <array>

namespace gangway {

constexpr int levelCount = 200;

enum class Mode { relax, challenge };

// All that one screen tells another. It starts afresh with every run.
struct GameState {
    int num = 0;              // the level whose screen was built last, 0 before any
    Mode chmod = Mode::relax; // how the next level is played
    int moves = 0;            // made so far in relax mode, left of the budget in challenge mode
    int min = 0;              // the running level's clock
    int sec = 0;              //
    bool hint = false;        // a level built now shows its solution step by step
    bool activemenu = false;  // the level is won or lost, and its toolbar rests
    int stars = 0;            // of the level just won

    // What is stored of the progress, as it was last read.
    int level = 0; // the highest level completed
    std::array<int, levelCount + 1>
        levelStars{}; // the best of each level by its number, 0 before it is won
};

inline GameState game;

} // namespace gangway
