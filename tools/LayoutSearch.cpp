/*
 * Searches depth first for the layouts that a hint script fits. The constructor does the whole
 * search: follow picks a block for a hint step, move carries the step out and calls follow for the
 * next one, and after the last step placeUnmoved adds the missing blocks and judge compares the
 * result with the best so far. Each branch has its own copy of the Story, so nothing needs
 * undoing; the branches share only found and solvers.
 */
#include "tools/LayoutSearch.hpp"

#include <algorithm>
#include <tuple>

namespace gangway {
namespace {

// The row or column on which a block stays, as the coordinate across its axis.
int laneOf(BlockKind kind, Position position) {
    return isHorizontal(kind) ? position.y : position.x;
}

std::vector<PlacedBlock> allPlacesOf(BlockKind kind) {
    // A position is the middle of a block: a block of three has it in the middle of a tile, a
    // shorter one on the edge between two tiles along its axis. With 6 by 6 tiles of 240, cell 8
    // is column 2 in row 1, so a short horizontal block gets x 480 and y 360.
    constexpr int half = Board::tile / 2;
    const bool isLong = kind == BlockKind::horizontal3 || kind == BlockKind::vertical3;
    const int x = isLong || !isHorizontal(kind) ? half : 0;
    const int y = isLong || isHorizontal(kind) ? half : 0;
    std::vector<PlacedBlock> places;
    for (int cell = 0; cell < Board::size * Board::size; ++cell) {
        const PlacedBlock place{
            kind, {x + cell % Board::size * Board::tile, y + cell / Board::size * Board::tile}};
        if (Board::isInside(place)) {
            places.push_back(place);
        }
    }
    return places;
}

} // namespace

// Keeps a reference to the data, which must outlive this object, since best reads it again.
LayoutSearch::LayoutSearch(const LevelData& data) : level{data} { follow({}, 0); }

std::optional<Layout> LayoutSearch::best() const {
    if (found.blocks.empty()) {
        return std::nullopt;
    }
    Layout ordered{{}, found.shortestSolution};
    std::vector<PlacedBlock> left = found.blocks;
    for (const Block& block : level.blocks) {
        // Finds one each time, as only layouts with the level's number of blocks of each kind are
        // judged. Erasing it keeps the next block of that kind from getting the same place.
        const auto next = std::ranges::find(left, block.kind, &PlacedBlock::kind);
        ordered.blocks.push_back(*next);
        left.erase(next);
    }
    return ordered;
}

void LayoutSearch::follow(const Story& story, std::size_t step) {
    // The script itself wins within the budget, so no shortest solution can exceed it. Once one
    // equals it, further search gains nothing.
    const bool isPerfect = found.shortestSolution == level.moveBudget;
    if (isPerfect || story.moves > level.moveBudget) {
        return;
    }
    if (step == level.hints.size()) {
        placeUnmoved(story);
        return;
    }
    const HintScriptStep& hint = level.hints[step];
    for (std::size_t block = 0; block < story.start.size(); ++block) {
        if (story.start[block].kind == hint.kind) {
            move(story, block, step);
        }
    }
    for (Story& next : withNewBlock(story, hint.kind)) {
        const std::size_t block = story.start.size();
        // A block can't leave its lane, so a new one must start on that of the ghost.
        if (laneOf(hint.kind, next.start[block].position) == laneOf(hint.kind, hint.ghost)) {
            move(std::move(next), block, step);
        }
    }
}

// Moves the block onto the step's ghost, or as far as the exit if the solution ends there.
void LayoutSearch::move(Story story, std::size_t block, std::size_t step) {
    const HintScriptStep& hint = level.hints[step];
    const bool isLast = step + 1 == level.hints.size();
    const auto hasArrived = [&] {
        return isLast ? story.now.isWon() : story.now.blocks()[block].position == hint.ghost;
    };
    // Goes cell by cell, as each cell costs a move and becomes touched. A block that can't arrive
    // runs on until step refuses, which ends this branch.
    do {
        if (!story.now.step(block, hint.direction)) {
            return;
        }
        story.touched |= Board::cellsOf(story.now.blocks()[block]);
        ++story.moves;
    } while (!hasArrived());
    follow(story, step + 1);
}

void LayoutSearch::placeUnmoved(const Story& story) {
    const auto missing = std::ranges::find_if(
        level.blocks, [&](const Block& block) { return !isComplete(story, block.kind); });
    if (missing == level.blocks.end()) {
        judge(story.start);
        return;
    }
    // Adds one block of the first missing kind and leaves the rest to the next call, until no kind
    // is missing.
    for (const Story& next : withNewBlock(story, missing->kind)) {
        placeUnmoved(next);
    }
}

void LayoutSearch::judge(std::vector<PlacedBlock> start) {
    // Different branches find the same blocks in different orders; sorted, they share their
    // solvers.
    std::ranges::sort(start, {}, [](const PlacedBlock& block) {
        return std::tuple{block.kind, block.position.x, block.position.y};
    });
    const int moves = shortestSolution(start);
    // Among equals the first one stays. A layout that is won from the start takes 0 moves and is
    // not kept.
    if (moves > found.shortestSolution) {
        found = {std::move(start), moves};
    }
}

bool LayoutSearch::isComplete(const Story& story, BlockKind kind) const {
    return std::ranges::count(story.start, kind, &PlacedBlock::kind) ==
           std::ranges::count(level.blocks, kind, &Block::kind);
}

// One story for each place where a block of the kind can have stood unnoticed.
std::vector<LayoutSearch::Story> LayoutSearch::withNewBlock(const Story& story,
                                                            BlockKind kind) const {
    std::vector<Story> stories;
    if (isComplete(story, kind)) {
        return stories;
    }
    for (const PlacedBlock& place : allPlacesOf(kind)) {
        // On a touched cell the block would have stood in the way of an earlier move or would
        // overlap another block.
        if ((Board::cellsOf(place) & story.touched) == 0) {
            Story next = story;
            next.start.push_back(place);
            next.touched |= Board::cellsOf(place);
            // Added at the end here as in start, so that an index means the same block in both.
            std::vector<PlacedBlock> now = story.now.blocks();
            now.push_back(place);
            next.now = Board{std::move(now)};
            stories.push_back(std::move(next));
        }
    }
    return stories;
}

int LayoutSearch::shortestSolution(const std::vector<PlacedBlock>& start) {
    std::vector<std::pair<BlockKind, int>> lanes;
    std::ranges::transform(start, std::back_inserter(lanes), [](const PlacedBlock& block) {
        return std::pair{block.kind, laneOf(block.kind, block.position)};
    });
    const Board board{start};
    // A solver's states leave out kinds and lanes, so it may only be asked about boards that have
    // the same ones in the same order, which the key ensures.
    std::vector<Solver>& known = solvers[lanes];
    // One key can need several solvers, as layouts on the same lanes may not lead to one another.
    for (const Solver& solver : known) {
        if (const std::optional<int> moves = solver.movesToWin(board)) {
            return *moves;
        }
    }
    // Has a value, since the script has already won from this start.
    return known.emplace_back(board).movesToWin(board).value();
}

} // namespace gangway
