#pragma once

#include "engine/TileMap.hpp"
#include "level/Board.hpp"

namespace gangway {

// The map of a level; nothing for one that can't be played, which is logged.
std::unique_ptr<engine::TileMap> loadMap(int level);

// The board as the map has it at the start.
Board boardOf(const LevelData& level, const engine::TileMap& map);

} // namespace gangway
