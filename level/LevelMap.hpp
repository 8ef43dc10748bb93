#pragma once

#include "engine/scene/TileMap.hpp"
#include "level/Board.hpp"

namespace gangway {

// Nothing for a map on which no level can be played, which is logged.
std::unique_ptr<engine::TileMap> loadMap(const std::string& file);

// The board as the map has it at the start.
Board boardOf(const LevelData& level, const engine::TileMap& map);

} // namespace gangway
