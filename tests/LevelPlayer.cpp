/*
 * Plays levels as a person would, knowing only the pictures in sight and their places. Blocks and
 * the ghost of a hint share the same pictures and are told apart by opacity. Each move is a short
 * drag followed by a look at whether the block has left its place. Hints are followed by matching
 * the ghost and its arrow with a block that could slide there.
 */
#include "tests/LevelPlayer.hpp"

#include <algorithm>
#include <cmath>

using engine::Vec2;

namespace {

constexpr float cell = 240;

bool isBlock(const Player::Sight& sight) {
    return sight.picture.starts_with("blocks_") || sight.picture.starts_with("release_");
}

bool isNear(Vec2 a, Vec2 b) { return std::hypot(a.x - b.x, a.y - b.y) < 3; }

} // namespace

std::vector<Player::Sight> LevelPlayer::blocks() const {
    std::vector<Sight> sights = look();
    std::erase_if(sights, [](const Sight& sight) { return !isBlock(sight) || sight.opacity < 1; });
    return sights;
}

std::optional<Player::Sight> LevelPlayer::ghost() const {
    const std::vector<Sight> sights = look();
    const auto found = std::ranges::find_if(
        sights, [](const Sight& sight) { return isBlock(sight) && sight.opacity < 1; });
    return found == sights.end() ? std::nullopt : std::optional{*found};
}

bool LevelPlayer::seesBlockAt(Vec2 place) const {
    return std::ranges::any_of(blocks(),
                               [&](const Sight& block) { return isNear(block.centre, place); });
}

void LevelPlayer::goToLevel(int level, const std::string& modeButton) {
    goToLevels(modeButton);
    tap(std::to_string(level) + ".png");
    wait(1.3F);
}

// The drag covers only 20 units, and the heading must have length 1. Success means that no solid
// block is left within 3 units of the old place, not that the new place was checked.
bool LevelPlayer::push(Vec2 block, Vec2 heading) {
    drag(block, heading * 20);
    return !seesBlockAt(block);
}

// Starts each push where the last should have left the block, a cell further on: from x 888 to the
// right, the next starts at 1128.
void LevelPlayer::pushAlong(Vec2 block, Vec2 heading, int cells) {
    for (int i = 0; i < cells; ++i) {
        EXPECT_TRUE(push(block + heading * (cell * static_cast<float>(i)), heading));
    }
}

void LevelPlayer::wasteMoves() {
    for (const Sight& block : blocks()) {
        const bool isUpright =
            block.picture.ends_with("480.png") || block.picture.ends_with("720.png");
        const Vec2 ahead = isUpright ? Vec2{0, 1} : Vec2{1, 0};
        for (Vec2 heading : {ahead, ahead * -1}) {
            Vec2 place = block.centre;
            // A block that can move is pushed to and fro, since the heading turns after each
            // success, until the level is lost. One that cannot move ends the loop at once, and
            // the other heading or the next block gets its turn.
            while (!sees("fail.png") && push(place, heading)) {
                place = place + heading * cell;
                heading = heading * -1;
                wait(0.02F);
            }
        }
    }
}

void LevelPlayer::loseAndAskForHints() {
    wasteMoves();
    wait(0.5F); // the hint button blinks
    tap("hint.png");
    wait(2.3F);
}

bool LevelPlayer::followHint() {
    const std::optional<Sight> target = ghost();
    if (!target) {
        return false;
    }
    for (int tries = 0; tries < 4 && !sees("arrow.png"); ++tries) {
        wait(0.1F); // it comes and goes
    }
    const std::vector<Sight> sights = look();
    const auto arrow = std::ranges::find(sights, "arrow.png", &Sight::picture);
    if (arrow == sights.end()) {
        return false;
    }
    const Vec2 heading = arrow->heading;

    // The signed distance along the arrow: a ghost 480 units ahead gives 480, and one behind gives
    // a negative number.
    const auto distance = [&](const Sight& block) {
        const Vec2 way = target->centre - block.centre;
        return way.x * heading.x + way.y * heading.y;
    };
    std::vector<Sight> candidates = blocks();
    // Keeps blocks with the ghost's picture that lie at least half a cell behind it and exactly in
    // line with the arrow. The nearest is then the one to move, as it would block any other.
    std::erase_if(candidates, [&](const Sight& block) {
        return block.picture != target->picture || distance(block) < cell / 2 ||
               !isNear(block.centre + heading * distance(block), target->centre);
    });
    if (candidates.empty()) {
        ADD_FAILURE() << "no block can follow the arrow to the ghost";
        return false;
    }
    const Sight block = *std::ranges::min_element(candidates, {}, distance);
    // The last ghost may stand half a cell beyond the exit.
    pushAlong(block.centre, heading, static_cast<int>((distance(block) + 3) / cell));
    return true;
}

void LevelPlayer::followHints() {
    constexpr int mostHints = 100; // a hint that stays must fail a test, not hang it
    for (int hint = 0; hint < mostHints && followHint(); ++hint) {
    }
    // Some solutions end one cell before the exit: the last move goes without saying.
    push(find("release_480_240.png").value(), {1, 0});
}

void LevelPlayer::solveLevel1() {
    struct Move {
        Vec2 block;
        Vec2 heading;
        int cells;
    };
    // The order matters, as each place assumes the moves before it. The first move takes its block
    // from y 878 to 878 + 2 * 240 = 1358, out of the second block's way, and the third picks it up
    // there.
    for (const auto& [block, heading, cells] :
         {Move{{888, 878}, {0, 1}, 2}, Move{{1248, 878}, {-1, 0}, 3}, Move{{888, 1358}, {0, -1}, 3},
          Move{{1368, 1358}, {0, -1}, 3}, Move{{528, 1118}, {1, 0}, 3}}) {
        pushAlong(block, heading, cells);
    }
}
