#pragma once

// The progress that outlives a run, mirrored in the game state.
namespace gangway {

void loadHighestLevel();
void loadProgress();

// Both are stored when they return, and neither ever lowers anything.
void storeCompleted(int level);
void storeStars(int level, int stars);

} // namespace gangway
