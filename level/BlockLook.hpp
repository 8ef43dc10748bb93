#pragma once

#include "engine/scene/Sprite.hpp"
#include "levels/LevelData.hpp"

namespace gangway {

// The picture of a block, or of its ghost, at a place on the board. Its anchor makes up for where
// the board stands on the screen, so that the picture covers the block's cells.
std::unique_ptr<engine::Sprite> blockSprite(BlockKind kind, Position position);

inline engine::Vec2 onScreen(Position position) {
    return {static_cast<float>(position.x), static_cast<float>(position.y)};
}

} // namespace gangway
