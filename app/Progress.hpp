#pragma once

// The progress that outlives a run, mirrored in the game state.
namespace gangway {

void loadHighestLevel();
void loadProgress();

// The level is completed, with at least so many stars. Both reach the disk together before this
// returns, and nothing is ever lowered.
void storeWin(int level, int stars);

} // namespace gangway
