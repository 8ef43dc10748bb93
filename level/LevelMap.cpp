/*
 * Loads a level's map, rejects one that doesn't fit the board, and reads the blocks' start
 * positions from its object layer.
 */
#include "level/LevelMap.hpp"

#include "engine/device/Log.hpp"

#include <utility>

namespace gangway {
namespace {

constexpr auto objects = "Objects";

} // namespace

std::unique_ptr<engine::TileMap> loadMap(const std::string& file) {
    std::unique_ptr<engine::TileMap> map = engine::TileMap::load(file);
    if (map == nullptr) {
        return nullptr;
    }
    constexpr engine::Size boardSize{Board::size * Board::tile, Board::size * Board::tile};
    if (map->columns() != Board::size || map->size() != boardSize) {
        engine::log("level", file + ": not 6 by 6 tiles of 240");
        return nullptr;
    }
    if (!map->hasObjects(objects)) {
        engine::log("level", file + ": Tilemap has no object layer");
        return nullptr;
    }
    return map;
}

Board boardOf(const LevelData& level, const engine::TileMap& map) {
    std::vector<PlacedBlock> blocks;
    for (const Block& block : level.blocks) {
        // The blocks keep the order of level.blocks, and LevelScene uses the same index for its
        // sprites. The map has to have passed loadMap, which checks for the object layer.
        const auto [x, y] = map.placeOf(objects, mapObject(block));
        blocks.push_back({block.kind, {x, y}});
    }
    return Board{std::move(blocks)};
}

} // namespace gangway
