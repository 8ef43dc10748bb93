/*
 * Defines the first ten levels as constants and lists them in the table that levelData reads. A
 * level's hints are played in order, and the next ghost appears once a block is let go exactly at
 * the current one, so each place before the last has to be one that its block reaches in steps of
 * 240. The arrows here all give their own ends along the block's axis: x for horizontal blocks, y
 * for vertical ones. The comments below count columns and rows from 0, as Cell does.
 */
#include "levels/Levels.hpp"

namespace gangway {
namespace {

using enum BlockKind;
using enum Direction;

// The upright block of three in column 3 first goes up to rows 0 to 2, so that the block of two in
// row 3 can pass below it to the left. Then it comes down to rows 3 to 5 and leaves row 2 to the
// key block. The last ghost, at x 1200, covers columns 4 and 5 and so is the winning place itself.
const LevelData level1{
    .number = 1,
    .moveBudget = 14,
    .starRule = minuteZeroRule(15, 30),
    .blocks = {{1, horizontal3},
               {2, vertical3},
               {3, vertical2},
               {4, horizontal3},
               {5, vertical2},
               {6, horizontal2},
               {7, vertical3},
               {8, keyBlock}},
    .hints =
        {
            {vertical3, {840, 1080}, up, StepArrow{1080, 1440}},
            {horizontal2, {480, 600}, left, StepArrow{840, 480}},
            {vertical3, {840, 360}, down, StepArrow{1200, 480}},
            {vertical3, {1320, 360}, down, StepArrow{1200, 480}},
            {keyBlock, {1200, 840}, right, StepArrow{360, 1080}},
        },
};

// The key block also has to go back. At x 480 it lies in columns 1 and 2, which lets the block in
// column 0 come down across row 2; at 240 it lies in columns 0 and 1, which lets the one in column
// 2 go up. From this level on, the last ghost at 1320 lies half a cell beyond 1200, where the key
// block already wins.
const LevelData level2{
    .number = 2,
    .moveBudget = 27,
    .starRule = minuteZeroRule(20, 40),
    .blocks = {{1, horizontal2},
               {2, vertical3},
               {3, vertical2},
               {4, horizontal3},
               {5, vertical2},
               {6, horizontal2},
               {7, vertical3},
               {8, keyBlock}},
    .hints =
        {
            {vertical3, {1080, 840}, up, StepArrow{840, 1080}},
            {vertical3, {1320, 840}, up, StepArrow{840, 1080}},
            {horizontal3, {1080, 360}, right, StepArrow{360, 1080}},
            {vertical2, {600, 480}, down, StepArrow{1200, 600}},
            {keyBlock, {480, 840}, right, StepArrow{240, 480}},
            {vertical2, {120, 480}, down, StepArrow{1440, 720}},
            {horizontal2, {240, 1320}, left, StepArrow{600, 240}},
            {keyBlock, {240, 840}, left, StepArrow{480, 120}},
            {vertical2, {600, 1200}, up, StepArrow{720, 1200}},
            {horizontal3, {600, 360}, left, StepArrow{1080, 480}},
            {vertical3, {1080, 360}, down, StepArrow{1080, 480}},
            {vertical3, {1320, 360}, down, StepArrow{1080, 480}},
            {keyBlock, {1320, 840}, right, StepArrow{360, 1200}},
        },
};

// At x 960 the key block has passed column 2, so the upright block of three there can go up behind
// it to rows 0 to 2. That lets the horizontal3 in row 3 go left to columns 2 to 4, off column 5,
// where the other upright three then comes down to rows 3 to 5 and opens the exit.
const LevelData level3{
    .number = 3,
    .moveBudget = 28,
    .starRule = minuteZeroRule(25, 45),
    .blocks = {{1, horizontal2},
               {2, vertical3},
               {3, vertical2},
               {4, horizontal3},
               {5, vertical2},
               {6, horizontal2},
               {7, vertical3},
               {8, keyBlock}},
    .hints =
        {
            {vertical2, {360, 240}, down, StepArrow{480, 360}},
            {horizontal3, {600, 600}, left, StepArrow{840, 600}},
            {vertical2, {1080, 960}, up, StepArrow{360, 1080}},
            {horizontal2, {960, 1320}, left, StepArrow{1200, 960}},
            {vertical3, {1320, 1080}, up, StepArrow{840, 1080}},
            {horizontal3, {1080, 600}, right, StepArrow{600, 960}},
            {horizontal2, {960, 360}, right, StepArrow{720, 960}},
            {vertical3, {600, 360}, down, StepArrow{1200, 480}},
            {horizontal2, {240, 1320}, left, StepArrow{960, 360}},
            {vertical2, {1080, 1200}, up, StepArrow{1080, 1320}},
            {keyBlock, {960, 840}, right, StepArrow{360, 960}},
            {vertical3, {600, 1080}, up, StepArrow{600, 1080}},
            {horizontal3, {840, 600}, left, StepArrow{1080, 840}},
            {vertical3, {1320, 360}, down, StepArrow{1200, 480}},
            {keyBlock, {1320, 840}, right, StepArrow{1200, 1320}},
        },
};

// Both horizontal2 blocks first go to columns 4 and 5, in rows 5 and 3, and later back to the
// left. They can cross columns 3 and 4 only while both upright threes are up in rows 0 to 2, so
// the key block retreats from x 720 to 480 to let the one in column 3 go up again.
const LevelData level4{
    .number = 4,
    .moveBudget = 40,
    .starRule = minuteZeroRule(25, 45),
    .blocks = {{1, horizontal2},
               {2, vertical3},
               {3, vertical2},
               {4, vertical2},
               {5, vertical2},
               {6, horizontal2},
               {7, vertical3},
               {8, keyBlock}},
    .hints =
        {
            {horizontal2, {1200, 120}, right, StepArrow{840, 1080}},
            {vertical2, {600, 240}, down, StepArrow{600, 360}},
            {vertical3, {840, 1080}, up, StepArrow{1200, 1440}},
            {vertical3, {1080, 1080}, up, StepArrow{1200, 1440}},
            {horizontal2, {1200, 600}, right, StepArrow{600, 840}},
            {vertical2, {600, 1200}, up, StepArrow{1080, 1320}},
            {vertical3, {840, 360}, down, StepArrow{960, 600}},
            {keyBlock, {720, 840}, right, StepArrow{480, 720}},
            {vertical2, {360, 1200}, up, StepArrow{480, 960}},
            {keyBlock, {480, 840}, left, StepArrow{720, 480}},
            {vertical3, {840, 1080}, up, StepArrow{720, 1200}},
            {horizontal2, {240, 600}, left, StepArrow{960, 600}},
            {vertical2, {600, 480}, up, StepArrow{480, 720}},
            {horizontal2, {480, 120}, left, StepArrow{960, 720}},
            {vertical3, {840, 360}, down, StepArrow{840, 600}},
            {vertical3, {1080, 360}, down, StepArrow{840, 600}},
            {keyBlock, {1320, 840}, right, StepArrow{720, 960}},
        },
};

// The upright threes in columns 2 and 3 move as a pair, four times in all. At y 840 they cover
// rows 1 to 3, which leaves row 4 open for the horizontal2 to cross from columns 4 and 5 to
// columns 0 and 1. At y 360 they cover rows 3 to 5 and leave row 2 to the key block.
const LevelData level5{
    .number = 5,
    .moveBudget = 36,
    .starRule = minuteZeroRule(25, 45),
    .blocks = {{1, horizontal2},
               {2, vertical3},
               {3, vertical2},
               {4, vertical2},
               {5, vertical2},
               {6, horizontal2},
               {7, vertical3},
               {8, keyBlock}},
    .hints =
        {
            {vertical3, {600, 840}, down, StepArrow{1080, 840}},
            {vertical3, {840, 840}, down, StepArrow{1080, 840}},
            {horizontal2, {720, 1320}, left, StepArrow{1080, 840}},
            {vertical2, {1080, 1200}, up, StepArrow{1200, 1440}},
            {vertical2, {1080, 720}, up, StepArrow{600, 840}},
            {horizontal2, {1200, 360}, right, StepArrow{840, 1080}},
            {vertical3, {600, 360}, down, StepArrow{960, 600}},
            {vertical3, {840, 360}, down, StepArrow{960, 600}},
            {keyBlock, {720, 840}, right, StepArrow{480, 720}},
            {vertical2, {360, 1200}, up, StepArrow{720, 960}},
            {keyBlock, {240, 840}, left, StepArrow{600, 360}},
            {vertical3, {600, 840}, up, StepArrow{480, 720}},
            {vertical3, {840, 840}, up, StepArrow{480, 720}},
            {horizontal2, {240, 360}, left, StepArrow{960, 600}},
            {vertical3, {600, 360}, down, StepArrow{960, 600}},
            {vertical3, {840, 360}, down, StepArrow{960, 600}},
            {vertical2, {1080, 480}, down, StepArrow{840, 600}},
            {keyBlock, {1320, 840}, right, StepArrow{720, 960}},
        },
};

// Two upright blocks share column 5 and can't pass each other, so the order of their steps
// matters: going up, the upper one leads, and going down, the lower one. At the end the
// horizontal3 in row 1 moves left to columns 2 to 4, and the upper block can return to rows 0 and
// 1, off the exit's row.
const LevelData level6{
    .number = 6,
    .moveBudget = 38,
    .starRule = minuteZeroRule(25, 45),
    .blocks = {{1, horizontal3},
               {2, vertical3},
               {3, vertical2},
               {4, horizontal3},
               {5, vertical2},
               {6, horizontal2},
               {7, vertical2},
               {8, keyBlock}},
    .hints =
        {
            {horizontal2, {960, 600}, left, StepArrow{1200, 960}},
            {vertical2, {1320, 1200}, up, StepArrow{1200, 1440}},
            {vertical2, {1320, 720}, up, StepArrow{720, 960}},
            {horizontal3, {1080, 360}, right, StepArrow{600, 840}},
            {vertical2, {600, 240}, down, StepArrow{720, 480}},
            {horizontal2, {240, 600}, left, StepArrow{960, 600}},
            {vertical2, {600, 720}, up, StepArrow{600, 960}},
            {horizontal3, {360, 360}, left, StepArrow{840, 480}},
            {vertical3, {840, 360}, down, StepArrow{960, 600}},
            {vertical2, {1320, 240}, down, StepArrow{720, 480}},
            {vertical2, {1320, 720}, down, StepArrow{1200, 960}},
            {horizontal3, {1080, 1080}, right, StepArrow{600, 840}},
            {vertical2, {600, 1200}, up, StepArrow{1080, 1320}},
            {keyBlock, {960, 840}, right, StepArrow{600, 840}},
            {vertical2, {600, 720}, down, StepArrow{1200, 960}},
            {horizontal3, {840, 1080}, left, StepArrow{960, 720}},
            {vertical2, {1320, 1200}, up, StepArrow{960, 1200}},
            {keyBlock, {1320, 840}, right, StepArrow{1080, 1320}},
        },
};

// One chain leads to the exit: the horizontal2 in row 3 goes left to columns 0 and 1, the block in
// column 2 rises from row 5 into rows 3 and 4, the horizontal3 slides left below it to columns 1
// to 3, and the upright three in column 4 comes down to rows 3 to 5.
const LevelData level7{
    .number = 7,
    .moveBudget = 13,
    .starRule = minuteZeroRule(15, 30),
    .blocks = {{1, horizontal2},
               {2, vertical3},
               {3, vertical2},
               {4, horizontal3},
               {5, vertical2},
               {6, horizontal2},
               {7, vertical2},
               {8, keyBlock},
               {9, vertical2}},
    .hints =
        {
            {horizontal2, {480, 1320}, left, StepArrow{600, 360}},
            {vertical2, {840, 1200}, up, StepArrow{1200, 1440}},
            {horizontal2, {240, 600}, left, StepArrow{360, 120}},
            {vertical2, {600, 480}, up, StepArrow{360, 600}},
            {horizontal3, {600, 120}, left, StepArrow{840, 600}},
            {vertical3, {1080, 360}, down, StepArrow{960, 600}},
            {keyBlock, {1320, 840}, right, StepArrow{480, 720}},
        },
};

// The key block starts by going left to columns 0 and 1, for which the block in column 0 first
// goes up to rows 0 and 1. Column 3 is cleared last in rows 4 and 5, so that its upright three
// fits into rows 3 to 5. A time of 20 seconds earns three stars, 21 to 30 two, and 31 or more one.
const LevelData level8{
    .number = 8,
    .moveBudget = 19,
    .starRule = minuteZeroRule(20, 30),
    .blocks = {{1, horizontal2},
               {2, vertical3},
               {3, vertical2},
               {4, horizontal3},
               {5, vertical2},
               {6, horizontal2},
               {7, vertical2},
               {8, keyBlock},
               {9, vertical2}},
    .hints =
        {
            {vertical2, {120, 1200}, up, StepArrow{1200, 1440}},
            {keyBlock, {240, 840}, left, StepArrow{360, 120}},
            {horizontal2, {240, 600}, left, StepArrow{360, 120}},
            {vertical2, {600, 1200}, up, StepArrow{840, 1080}},
            {horizontal2, {480, 360}, left, StepArrow{840, 600}},
            {horizontal3, {360, 120}, left, StepArrow{840, 480}},
            {vertical3, {840, 360}, down, StepArrow{840, 480}},
            {vertical2, {1320, 480}, down, StepArrow{840, 600}},
            {keyBlock, {1320, 840}, right, StepArrow{480, 720}},
        },
};

// The block in column 0 goes down to rows 4 and 5 so that the horizontal2 in row 3 can make way
// for column 2. Once that block has moved right again, to columns 1 and 2, the one in column 0
// rises to rows 3 and 4, which frees the corner of row 5 for the horizontal3.
const LevelData level9{
    .number = 9,
    .moveBudget = 20,
    .starRule = minuteZeroRule(20, 30),
    .blocks = {{1, horizontal2},
               {2, vertical3},
               {3, vertical2},
               {4, horizontal3},
               {5, vertical2},
               {6, horizontal2},
               {7, vertical2},
               {8, keyBlock},
               {9, vertical2},
               {10, vertical2}},
    .hints =
        {
            {vertical2, {120, 240}, down, StepArrow{600, 360}},
            {horizontal2, {240, 600}, left, StepArrow{360, 120}},
            {vertical2, {600, 1200}, up, StepArrow{720, 1080}},
            {horizontal2, {480, 600}, right, StepArrow{360, 600}},
            {vertical2, {120, 480}, up, StepArrow{600, 840}},
            {horizontal3, {360, 120}, left, StepArrow{840, 480}},
            {horizontal2, {480, 360}, left, StepArrow{600, 360}},
            {vertical3, {840, 360}, down, StepArrow{840, 480}},
            {vertical2, {1320, 480}, down, StepArrow{840, 600}},
            {keyBlock, {1320, 840}, right, StepArrow{480, 720}},
        },
};

// Two blocks share column 0: the upper one goes to rows 0 and 1, the lower one later rises from
// rows 4 and 5 to 3 and 4. That frees row 5 for the horizontal2, then the horizontal3 follows to
// columns 2 to 4, and the upright three in column 5 can come down past the exit.
const LevelData level10{
    .number = 10,
    .moveBudget = 18,
    .starRule = minuteZeroRule(20, 30),
    .blocks = {{1, horizontal2},
               {2, vertical3},
               {3, vertical2},
               {4, horizontal3},
               {5, vertical2},
               {6, horizontal2},
               {7, vertical2},
               {8, keyBlock},
               {9, vertical2},
               {10, vertical2},
               {11, horizontal2}},
    .hints =
        {
            {vertical2, {120, 1200}, up, StepArrow{1200, 1440}},
            {keyBlock, {240, 840}, left, StepArrow{360, 120}},
            {vertical2, {600, 1200}, up, StepArrow{720, 1080}},
            {horizontal2, {480, 600}, right, StepArrow{360, 600}},
            {vertical2, {120, 480}, up, StepArrow{600, 840}},
            {horizontal2, {480, 360}, left, StepArrow{840, 600}},
            {horizontal2, {240, 120}, left, StepArrow{360, 120}},
            {horizontal3, {840, 120}, left, StepArrow{960, 720}},
            {vertical2, {840, 480}, down, StepArrow{840, 600}},
            {vertical3, {1320, 360}, down, StepArrow{720, 480}},
            {keyBlock, {1320, 840}, right, StepArrow{480, 840}},
        },
};

} // namespace

// The order matters: levelData finds level 10 in slot 9 by position and never looks at its number
// field. constinit fixes the addresses before any code runs, but the levels themselves hold
// vectors that are filled during startup, so another file's static initialization can't count on
// their contents.
constinit const TenLevels levels1to10{
    &level1, &level2, &level3, &level4, &level5, &level6, &level7, &level8, &level9, &level10,
};

} // namespace gangway
