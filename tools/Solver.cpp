/*
 * Works out the distance to the win for a whole set of connected boards at once. The constructor
 * first collects what can be reached from the start, then keeps the won boards and spreads from
 * them in waves, writing the distances. This order is needed, as spreadFrom expects an entry for
 * each state it meets. Afterwards movesToWin is a mere lookup.
 */
#include "tools/Solver.hpp"

#include <utility>

namespace gangway {
namespace {

// Marks a state that was reached but has no distance yet; it can't be 0, which is the distance of
// a won board.
constexpr int unknown = -1;

Direction opposite(Direction direction) {
    switch (direction) {
    case Direction::left:
        return Direction::right;
    case Direction::right:
        return Direction::left;
    case Direction::up:
        return Direction::down;
    case Direction::down:
        return Direction::up;
    }
    return direction;
}

// Shows every board that is one move away.
template <class Visit>
void forEachMove(Board board, const Visit& visit) {
    using enum Direction;
    for (std::size_t block = 0; block < board.blocks().size(); ++block) {
        for (const Direction direction : {left, right, up, down}) {
            // Changes the one copy in place and takes the step back after the visit, so a visitor
            // that wants to keep the board must copy it.
            if (board.step(block, direction)) {
                visit(std::as_const(board));
                board.step(block, opposite(direction));
            }
        }
    }
}

} // namespace

Solver::Solver(const Board& start) {
    std::vector<Board> won = findReachable(start);
    std::erase_if(won, [](const Board& board) { return !board.isWon(); });
    spreadFrom(std::move(won));
}

std::optional<int> Solver::movesToWin(const Board& board) const {
    const auto found = distances.find(stateOf(board));
    return found == distances.end() || found->second == unknown ? std::nullopt
                                                                : std::optional{found->second};
}

Solver::State Solver::stateOf(const Board& board) {
    State state = 0;
    for (const PlacedBlock& block : board.blocks()) {
        const Cell cell = Board::tileCoordForPosition(block.position);
        // The earlier blocks move up three bits: cells 2 and 5 give 2 * 8 + 5 = 21. This needs
        // cells from 0 to 7 and at most 21 blocks.
        state = state << 3 | static_cast<State>(isHorizontal(block.kind) ? cell.x : cell.y);
    }
    return state;
}

std::vector<Board> Solver::findReachable(const Board& start) {
    std::vector<Board> reached{start};
    distances[stateOf(start)] = unknown;
    // Goes by index because reached grows meanwhile; forEachMove has its own copy of the board, so
    // a reallocation does no harm.
    for (std::size_t i = 0; i < reached.size(); ++i) {
        forEachMove(reached[i], [&](const Board& next) {
            if (distances.emplace(stateOf(next), unknown).second) {
                reached.push_back(next);
            }
        });
    }
    return reached;
}

// Goes backward from all won boards at once; moves work both ways.
void Solver::spreadFrom(std::vector<Board> wave) {
    for (int distance = 0; !wave.empty(); ++distance) {
        std::vector<Board> next;
        for (const Board& board : wave) {
            int& known = distances.at(stateOf(board));
            // A board can be in several waves. The first one to meet it has the smallest distance,
            // so later ones are passed over.
            if (known == unknown) {
                known = distance;
                forEachMove(board, [&](const Board& neighbour) { next.push_back(neighbour); });
            }
        }
        wave = std::move(next);
    }
}

} // namespace gangway
