#pragma once

#include "level/Board.hpp"
#include "tools/Solver.hpp"

#include <map>
#include <optional>
#include <utility>
#include <vector>

namespace gangway {

// Where a level's blocks start, in the order in which the level has them.
struct Layout {
    std::vector<PlacedBlock> blocks;
    int shortestSolution = 0;
};

// Finds a level's layout from its solution alone. Every step of the hint script moves either a
// block that is already known, or one not seen before, which nobody has touched until then. Blocks
// that the script never moves go where nothing ever passes. Of all layouts whose scripted solution
// keeps to the move budget, the best is the one that takes the most moves when played perfectly.
class LayoutSearch {
public:
    explicit LayoutSearch(const LevelData& data);
    // Nothing for a script that no layout fits.
    [[nodiscard]] std::optional<Layout> best() const;

private:
    // The solution as far as it has been followed.
    struct Story {
        std::vector<PlacedBlock> start; // the blocks known so far
        Board now{{}};
        Cells touched = 0; // all that they have ever stood on
        int moves = 0;
    };

    void follow(const Story& story, std::size_t step);
    void move(Story story, std::size_t block, std::size_t step);
    void placeUnmoved(const Story& story);
    void judge(std::vector<PlacedBlock> start);

    [[nodiscard]] bool isComplete(const Story& story, BlockKind kind) const;
    [[nodiscard]] std::vector<Story> withNewBlock(const Story& story, BlockKind kind) const;
    [[nodiscard]] int shortestSolution(const std::vector<PlacedBlock>& start);

    const LevelData& level;
    Layout found;
    // Layouts with the same blocks on the same rows and columns often lead to one another.
    std::map<std::vector<std::pair<BlockKind, int>>, std::vector<Solver>> solvers;
};

} // namespace gangway
