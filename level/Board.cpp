/*
 * Keeps the blocks' positions and decides which steps they may take. A block is turned into a set
 * of cells held as bits of one 64-bit number, so that collisions with other blocks and with the
 * ring of walls come down to bitwise tests. step is the one method that changes a position; isWon
 * only reads them.
 */
#include "level/Board.hpp"

#include <algorithm>
#include <numeric>

namespace gangway {
namespace {

// One bit for each cell from -1 to 6; nothing for what lies farther out.
constexpr Cells bit(Cell cell) {
    // Eight columns by eight rows fill the 64 bits exactly: {-1, -1} is bit 0, the exit {5, 2} is
    // bit 3 * 8 + 6 = 30, and {6, 6} is bit 63.
    constexpr int side = Board::size + 2;
    const int column = cell.x + 1;
    const int row = cell.y + 1;
    const bool known = column >= 0 && column < side && row >= 0 && row < side;
    return known ? Cells{1} << (row * side + column) : 0;
}

constexpr Cells walls = [] {
    Cells cells = 0;
    for (int i = -1; i <= Board::size; ++i) {
        cells |= bit({-1, i}) | bit({Board::size, i}) | bit({i, -1}) | bit({i, Board::size});
    }
    return cells;
}();

constexpr Position stepped(Position position, Direction direction) {
    switch (direction) {
    case Direction::left:
        return {position.x - Board::tile, position.y};
    case Direction::right:
        return {position.x + Board::tile, position.y};
    case Direction::up:
        return {position.x, position.y + Board::tile};
    case Direction::down:
        return {position.x, position.y - Board::tile};
    }
    return position;
}

} // namespace

bool Board::step(std::size_t index, Direction direction) {
    PlacedBlock& block = placed[index];
    const PlacedBlock moved{block.kind, stepped(block.position, direction)};
    // taken() also counts the moving block itself, so only newly entered cells are tested. A
    // horizontal2 going right from x 480 trades columns 1 and 2 for 2 and 3, and just column 3
    // matters.
    const Cells entered = cellsOf(moved) & ~cellsOf(block);
    if (isHorizontal(direction) != isHorizontal(block.kind) || (entered & (taken() | walls)) != 0) {
        return false;
    }
    block = moved;
    return true;
}

bool Board::isWon() const {
    return std::ranges::any_of(placed, [](const PlacedBlock& block) {
        return block.kind == BlockKind::keyBlock && tileCoordForPosition(block.position) == exit;
    });
}

Cell Board::tileCoordForPosition(Position position) {
    // y grows upward but rows count downward: {480, 840} gives column 2 and row 600 / 240 = 2.
    return {position.x / tile, (size * tile - position.y) / tile};
}

Cells Board::cellsOf(const PlacedBlock& block) {
    const Cell anchor = tileCoordForPosition(block.position);
    const Cells left = bit({anchor.x - 1, anchor.y});
    const Cells above = bit({anchor.x, anchor.y - 1});
    switch (block.kind) {
    case BlockKind::horizontal2:
    case BlockKind::keyBlock:
        return left | bit(anchor);
    case BlockKind::horizontal3:
        return left | bit(anchor) | bit({anchor.x + 1, anchor.y});
    case BlockKind::vertical2:
        return above | bit(anchor);
    case BlockKind::vertical3:
        return above | bit(anchor) | bit({anchor.x, anchor.y + 1});
    }
    return 0;
}

bool Board::isInside(const PlacedBlock& block) { return (cellsOf(block) & walls) == 0; }

Cells Board::taken() const {
    return std::accumulate(
        placed.begin(), placed.end(), Cells{0},
        [](Cells cells, const PlacedBlock& block) { return cells | cellsOf(block); });
}

} // namespace gangway
