#pragma once

#include "levels/LevelData.hpp"

#include <cstdint>
#include <utility>
#include <vector>

// The rules of the puzzle.
namespace gangway {

// Columns count from the left, rows from the top. Columns and rows -1 and 6 are the walls.
struct Cell {
    int x;
    int y;
    bool operator==(const Cell&) const = default;
};

// A set of cells, walls included.
using Cells = std::uint64_t;

struct PlacedBlock {
    BlockKind kind{};
    Position position;
    bool operator==(const PlacedBlock&) const = default;
};

class Board {
public:
    static constexpr int size = 6;   // cells on each side
    static constexpr int tile = 240; // units on each side of a cell
    static constexpr Cell exit{5, 2};

    explicit Board(std::vector<PlacedBlock> placed) : placed{std::move(placed)} {}

    [[nodiscard]] const std::vector<PlacedBlock>& blocks() const { return placed; }

    // Moves a block one cell, if it lies along that way and the next cell is free.
    bool step(std::size_t index, Direction direction);

    // The key block has reached the exit.
    [[nodiscard]] bool isWon() const;

    // A position on the line between two cells belongs to the right or lower one.
    [[nodiscard]] static Cell tileCoordForPosition(Position position);
    [[nodiscard]] static Cells cellsOf(const PlacedBlock& block);
    [[nodiscard]] static bool isInside(const PlacedBlock& block);

private:
    [[nodiscard]] Cells taken() const;

    std::vector<PlacedBlock> placed;
};

} // namespace gangway
