#pragma once

#include "level/Board.hpp"

#include <cstdint>
#include <optional>
#include <unordered_map>

namespace gangway {

// Knows for every state that can be reached from a board how many one-cell moves it is from the
// win.
class Solver {
public:
    explicit Solver(const Board& start);

    // Nothing for a state that can't be won or was not reached.
    [[nodiscard]] std::optional<int> movesToWin(const Board& board) const;

private:
    // Where each block stands on its row or column, three bits for each.
    using State = std::uint64_t;
    [[nodiscard]] static State stateOf(const Board& board);

    [[nodiscard]] std::vector<Board> findReachable(const Board& start);
    void spreadFrom(std::vector<Board> wave);

    std::unordered_map<State, int> distances;
};

} // namespace gangway
