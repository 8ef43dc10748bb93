#pragma once

#include <string>
#include <variant>
#include <vector>

// What a level consists of, besides the map that says where its blocks start.
namespace gangway {

constexpr int levelCount = 200;

// 2 or 3 cells long.
enum class BlockKind { horizontal2, horizontal3, vertical2, vertical3, keyBlock };
enum class Direction { left, right, up, down };

constexpr bool isHorizontal(BlockKind kind) {
    return kind != BlockKind::vertical2 && kind != BlockKind::vertical3;
}
constexpr bool isHorizontal(Direction direction) {
    return direction == Direction::left || direction == Direction::right;
}

// The middle of a block, in units of the map: 240 to a cell, x from the left, y upward.
struct Position {
    int x = 0;
    int y = 0;
    bool operator==(const Position&) const = default;
};

// Number 8 is the key block.
struct Block {
    int number;
    BlockKind kind;
};

// How many stars a time earns. Limits are whole seconds, and a time at its limit still counts.
class StarRule {
public:
    [[nodiscard]] constexpr int starsFor(int minutes, int seconds) const {
        if (minutes == 0 && seconds <= threeStarLimit) {
            return 3;
        }
        const bool inTime = minutes == 0 && seconds <= twoStarLimit;
        const bool inGrace = minutes == 1 && seconds <= graceLimit;
        return inTime || inGrace ? 2 : 1;
    }

private:
    constexpr StarRule(int three, int two, int grace)
        : threeStarLimit{three}, twoStarLimit{two}, graceLimit{grace} {}
    friend constexpr StarRule minuteZeroRule(int threeStarLimit, int twoStarLimit);
    friend constexpr StarRule graceMinuteRule(int threeStarLimit, int twoStarLimit, int graceLimit);

    int threeStarLimit;
    int twoStarLimit;
    int graceLimit;
};

// Three and two stars are for the first minute only.
constexpr StarRule minuteZeroRule(int threeStarLimit, int twoStarLimit) {
    return {threeStarLimit, twoStarLimit, -1};
}
// Two stars are also for a finish early in the second minute.
constexpr StarRule graceMinuteRule(int threeStarLimit, int twoStarLimit, int graceLimit) {
    return {threeStarLimit, twoStarLimit, graceLimit};
}

// The way of a hint's arrow: between two places on the axis of its block, or as long as its kind
// has it and begun so many units earlier.
struct StepArrow {
    int from;
    int to;
};
struct KindArrow {
    int shift = 0;
};

// One move of the solution: a block of a kind has to go to the ghost's place.
struct HintScriptStep {
    BlockKind kind;
    Position ghost;
    Direction direction;
    std::variant<KindArrow, StepArrow> arrow{};
};

struct LevelData {
    int number = 0;
    int moveBudget = 0; // in challenge mode
    StarRule starRule;
    std::vector<Block> blocks;
    std::vector<HintScriptStep> hints;
};

// Levels are numbered from 1.
const LevelData& levelData(int number);

// Where a level's blocks start stands in its map, which has an object for each.
std::string mapFile(int level);
std::string mapObject(const Block& block);

} // namespace gangway
