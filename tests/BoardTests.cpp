/*
 * Pins down the geometry of the board, the sliding of blocks, the winning place and the limits of
 * the star rules, without any screen. Positions are the middles of blocks, in units of 240 to a
 * cell with y going up, while cells are counted from the top left as column and row.
 */
#include "level/Board.hpp"

#include <gtest/gtest.h>

using namespace gangway;
using enum BlockKind;
using enum Direction;

TEST(Board, findsTheCellOfAPosition) {
    // 1200 / 240 is column 5, and (1440 - 840) / 240 is 2.5, so row 2. Positions beyond the left
    // or top edge give 0, but the right and bottom lines give 6, one past the last cell.
    EXPECT_EQ(Board::tileCoordForPosition({1200, 840}), (Cell{5, 2}));
    EXPECT_EQ(Board::tileCoordForPosition({480, 960}), (Cell{2, 2}))
        << "a line belongs to the right and below";
    EXPECT_EQ(Board::tileCoordForPosition({1439, 1}), (Cell{5, 5}));
    EXPECT_EQ(Board::tileCoordForPosition({1440, 0}), (Cell{6, 6}));
    EXPECT_EQ(Board::tileCoordForPosition({-100, 1500}), (Cell{0, 0}));
}

// How far a block slides before something stops it.
TEST(Board, letsABlockSlideToTheNextBlockOrWall) {
    struct Case {
        PlacedBlock block;
        Direction direction;
        int cells;
    };
    const PlacedBlock upright{vertical3, {1080, 840}}; // column 4, rows 1 to 3
    for (const auto& [block, direction, cells] : {
             // This block covers columns 0 and 1 and ends on 4 and 5. In row 1, the same block
             // stops on columns 2 and 3, after two cells, because the upright block holds column
             // 4.
             Case{{horizontal2, {240, 1320}}, right, 4}, // the row above the upright block is free
             Case{{horizontal2, {240, 1320}}, left, 0},
             Case{{horizontal2, {240, 1080}}, right, 2},
             Case{{horizontal3, {360, 600}}, right, 1},
             Case{{keyBlock, {240, 840}}, right, 2},
             Case{{keyBlock, {240, 840}}, down, 0},
             Case{{vertical2, {1080, 240}}, up, 0},
             Case{{vertical2, {120, 240}}, up, 4},
             Case{{vertical3, {120, 360}}, up, 3},
             Case{{vertical3, {120, 360}}, down, 0},
             Case{{vertical3, {120, 360}}, right, 0},
         }) {
        Board board{{block, upright}};
        int slid = 0;
        // A step moves block 0, the one under test, by one cell, and the first refusal ends the
        // count.
        while (board.step(0, direction)) {
            ++slid;
        }
        EXPECT_EQ(slid, cells) << "from " << block.position.x << ", " << block.position.y;
    }
}

TEST(Board, isWonOnlyByTheKeyBlockOnTheExit) {
    // The middle at 1200, 840 puts the two cells of the key block on columns 4 and 5 of row 2. The
    // others are one cell short, one row too high, and of the wrong kind.
    EXPECT_TRUE((Board{{{keyBlock, {1200, 840}}}}.isWon()));
    EXPECT_FALSE((Board{{{keyBlock, {960, 840}}}}.isWon()));
    EXPECT_FALSE((Board{{{keyBlock, {1200, 1080}}}}.isWon()));
    EXPECT_FALSE((Board{{{horizontal2, {1200, 840}}}}.isWon()));
}

// The first rule gives more than one star only within minute zero, so 1:05 earns one although 5 is
// below 20. The second still gives two stars up to 15 seconds into minute one.
TEST(StarRule, countsATimeAtItsLimit) {
    constexpr StarRule first = minuteZeroRule(20, 40);
    constexpr StarRule second = graceMinuteRule(55, 60, 15);
    struct Case {
        int minutes, seconds, byFirst, bySecond;
    };
    for (const auto& [minutes, seconds, byFirst, bySecond] : {Case{0, 20, 3, 3},
                                                              {0, 21, 2, 3},
                                                              {0, 40, 2, 3},
                                                              {0, 41, 1, 3},
                                                              {0, 55, 1, 3},
                                                              {0, 56, 1, 2},
                                                              {1, 5, 1, 2},
                                                              {1, 15, 1, 2},
                                                              {1, 16, 1, 1},
                                                              {2, 0, 1, 1}}) {
        EXPECT_EQ(first.starsFor(minutes, seconds), byFirst) << minutes << ':' << seconds;
        EXPECT_EQ(second.starsFor(minutes, seconds), bySecond) << minutes << ':' << seconds;
    }
}
