/*
 * Finds a level's data by its number and derives the names under which its map and the map's
 * objects are looked up.
 */
#include "levels/Levels.hpp"

namespace gangway {

const LevelData& levelData(int number) {
    static constexpr std::array<const TenLevels*, 20> all{
        &levels1to10,    &levels11to20,   &levels21to30,   &levels31to40,   &levels41to50,
        &levels51to60,   &levels61to70,   &levels71to80,   &levels81to90,   &levels91to100,
        &levels101to110, &levels111to120, &levels121to130, &levels131to140, &levels141to150,
        &levels151to160, &levels161to170, &levels171to180, &levels181to190, &levels191to200,
    };
    // Level 37 has index 36 and so is entry 6 of table 3; for 0 the index wraps around to a huge
    // value and at() throws.
    const auto index = static_cast<std::size_t>(number - 1);
    return *all.at(index / 10)->at(index % 10);
}

std::string mapFile(int level) { return "Tile" + std::to_string(level) + ".tmx"; }

std::string mapObject(const Block& block) {
    return block.kind == BlockKind::keyBlock ? "ans" : "sp" + std::to_string(block.number);
}

} // namespace gangway
