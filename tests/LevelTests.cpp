/*
 * Plays levels without a window and checks what the screen shows and what is stored. Most tests
 * make a LevelPlayer, go to a level through the menus, drag blocks and then look for pictures,
 * texts or blocks at computed places. Those places are in design units with y growing upwards, and
 * a cell measures 240, so a moved block is expected 240 from where it stood. Game time passes in
 * the waits and not by the real clock, which makes limits such as 15 seconds exact. The BadMap
 * tests load spoiled copies of the level 1 map, and the last test drives HintMode directly on a
 * bare scene.
 */
#include "app/GameState.hpp"
#include "engine/device/Assets.hpp"
#include "level/HintMode.hpp"
#include "level/LevelMap.hpp"
#include "level/LevelScene.hpp"
#include "tests/LevelPlayer.hpp"

#include <sys/inotify.h>
#include <sys/stat.h>
#include <unistd.h>

#include <array>
#include <cmath>
#include <cstring>
#include <fstream>
#include <utility>

using engine::Vec2;

namespace {

// Where some blocks of level 1 stand at the start.
constexpr Vec2 upright{888, 878};   // three cells long, free above and below
constexpr Vec2 bottom{408, 398};    // three cells long, against the left wall, free on the right
constexpr Vec2 leftmost{168, 998};  // upright, free above
constexpr Vec2 keyPlace{528, 1118}; // stuck

// Texts are searched for as substrings. The eight blanks tell the running clock from the total
// time on the panel, which has four blanks before the same digits.
std::string clockAt(const std::string& time) { return "        " + time; }

// Counts the files moved into the watched folder, as far as one read delivers them. The watch has
// to be non-blocking: with no event waiting, read gives -1, which is raised to 0 so that the loop
// is skipped and the count is 0.
int filesReplaced(int watch) {
    std::array<char, 4096> events{};
    const ssize_t length = std::max(read(watch, events.data(), events.size()), ssize_t{0});
    int count = 0;
    inotify_event event{};
    // Events differ in length: event.len bytes of name follow the fixed head, so both are added to
    // reach the next one.
    for (std::size_t at = 0; std::cmp_less(at, length); at += sizeof event + event.len) {
        // A buffer of char promises no alignment for an inotify_event, so the head is copied out
        // before it is used.
        std::memcpy(&event, &events.at(at), sizeof event);
        // A rename within the folder reports a move out and a move in. Counting the second gives
        // one per file.
        count += event.mask == IN_MOVED_TO ? 1 : 0;
    }
    return count;
}

} // namespace

class Level : public GameTest {};

// A gesture has to go more than 5 units from where the finger went down, and the longer of its two
// distances picks the axis. It moves the block one cell at most, however far it goes.
TEST_F(Level, movesABlockOneCellPerGestureAlongTheLeadingAxis) {
    struct Case {
        std::string gesture;
        Vec2 from;
        std::vector<Vec2> way; // distances from where the finger went down
        Vec2 moved;
    };
    // In the third case -480 is two cells long but moves the block one cell down, and going on to
    // +300 doesn't bring it back. A slide without effect leaves the gesture open: {20, 10} leads
    // across and does nothing, then {20, 21} leads upwards and moves the block. In the last case
    // the finger reaches {888, 900}, on the upright block, but a block is taken where the finger
    // goes down and not on the way.
    const std::vector<Case> cases{
        {"too short", upright, {{0, 4.9F}}, {}},
        {"just far enough", upright, {{0, 5.1F}}, {0, 240}},
        {"two cells long, then back", upright, {{0, -480}, {0, 300}}, {0, -240}},
        {"across the axis", upright, {{90, 80}}, {}},
        {"first across, then along", upright, {{20, 10}, {20, 21}}, {0, 240}},
        {"a tie is vertical", bottom, {{50, 50}}, {}},
        {"against the wall, then the other way", bottom, {{-50, 0}, {6, 0}}, {240, 0}},
        {"from an empty cell over a block", {400, 1500}, {{488, -600}, {488, -700}}, {}},
    };
    LevelPlayer player;
    player.goToLevel(1, "relax.png");
    for (const auto& [gesture, from, way, moved] : cases) {
        SCOPED_TRACE(gesture);
        player.touch(from);
        for (const Vec2 distance : way) {
            player.slide(from + distance);
        }
        player.lift();
        // Runs one frame of no length, so the count is read after a frame while the clock stands
        // still.
        player.wait(0);
        const bool hasMoved = moved != Vec2{};
        // Where nothing should move, the count of 00 has to prove it, as the last gesture starts
        // on a cell that holds no block to look for.
        EXPECT_TRUE(player.seesBlockAt(from + moved) || !hasMoved);
        EXPECT_TRUE(player.reads(hasMoved ? "     01" : "     00"));
        // One player goes through the whole table, so the board and the count must be set back for
        // the next gesture.
        player.tap("refresh.png");
        player.wait(0);
    }
}

// Finger 2 comes down last and takes over, so finger 1 can go 200 units along the free axis of its
// block without moving it.
TEST_F(Level, givesTheBlockToTheFingerThatWentDownLast) {
    LevelPlayer player;
    player.goToLevel(1, "relax.png");
    player.touch(upright, 1);
    player.touch(bottom, 2);
    player.slide(upright + Vec2{0, 200}, 1);
    EXPECT_TRUE(player.seesBlockAt(upright));
    EXPECT_TRUE(player.seesBlockAt(bottom));
    player.slide(bottom + Vec2{20, 0}, 2);
    EXPECT_TRUE(player.seesBlockAt(bottom + Vec2{240, 0}));

    // A button works while a block is held, and the finger that is still down has no part in the
    // new screen.
    player.tap("refresh.png");
    player.wait(0);
    // Finger 2 went down before the refresh. Its 300 units would be enough for a move, yet the
    // block must still be at its start.
    player.slide(bottom + Vec2{300, 0}, 2);
    EXPECT_TRUE(player.seesBlockAt(bottom));
    player.drag(upright, {0, 20});
    EXPECT_TRUE(player.seesBlockAt(upright + Vec2{0, 240}));
}

TEST_F(Level, countsUpInRelaxModeAndIsLostWithTheBudgetInChallengeMode) {
    LevelPlayer player;
    player.goToLevel(1, "relax.png");
    // The block goes up on even moves and down on odd ones, so every odd drag has to begin 240
    // higher, where the move before has left the block. After 30 moves it is back at its start.
    for (int move = 0; move < 30; ++move) {
        const bool isUp = move % 2 == 1;
        player.drag(upright + Vec2{0, isUp ? 240.F : 0.F}, {0, isUp ? -20.F : 20.F});
    }
    player.wait(0.1F);
    EXPECT_TRUE(player.reads("     30"));
    EXPECT_FALSE(player.sees("fail.png"));

    player.tap("home.png");
    player.wait(2.2F);
    player.tap("play.png");
    player.wait(3);
    player.tap("challenge.png");
    player.wait(1.5F);
    player.tap("1.png");
    player.wait(1.3F);
    // The same label counts the other way here: it starts from the 14 moves of the budget.
    EXPECT_TRUE(player.reads("     14"));
    player.wasteMoves();
    ASSERT_TRUE(player.sees("fail.png"));
    EXPECT_FALSE(player.sees("hint.png")) << "it blinks, hidden first";
    player.tap("home.png");
    player.wait(0.5F);
    EXPECT_TRUE(player.sees("hint.png"));
    player.tap("replay.png");
    player.wait(2.2F);
    EXPECT_TRUE(player.reads("     14"));
    EXPECT_FALSE(player.ghost());
}

// Fourteen moves are an even number and bring the block back to its start. A fifteenth would leave
// it 240 higher, so seeing it at the start proves that the move was refused. No frame runs between
// the drags, so the limit must hold at the move itself and can't wait for the panel.
TEST_F(Level, allowsNoMoveBeyondTheBudget) {
    LevelPlayer player;
    player.goToLevel(1, "challenge.png");
    for (int move = 0; move < 15; ++move) { // one more than there are, all in one frame
        const bool isUp = move % 2 == 1;
        player.drag(upright + Vec2{0, isUp ? 240.F : 0.F}, {0, isUp ? -20.F : 20.F});
    }
    EXPECT_TRUE(player.seesBlockAt(upright));
    player.wait(0.1F);
    EXPECT_TRUE(player.sees("fail.png"));
}

TEST_F(Level, leadsToItsNeighboursByTheToolbar) {
    // The entry is the highest level won, and the one after it is open too. With 2 stored, the way
    // to the right ends at level 3.
    store({{"level", 2}});
    LevelPlayer player;
    player.goToLevel(2, "relax.png");
    player.tap("left.png");
    player.wait(1);
    player.tap("home.png"); // a fade takes no touch
    player.wait(1.3F);
    EXPECT_TRUE(player.reads("Level : 1"));
    EXPECT_TRUE(player.sees("previous_lock.png"));
    for (const int level : {2, 3}) {
        player.tap("right.png");
        player.wait(2.3F);
        EXPECT_TRUE(player.reads("Level : " + std::to_string(level)));
    }
    EXPECT_TRUE(player.sees("next_lock.png"));
}

// The order of the cases matters, because they share one player and one store. The first win
// stores 2 stars, the second raises that to 3, and the third earns 1 while the 3 must stay.
TEST_F(Level, rewardsAQuickWinAndNeverTakesAStarBack) {
    struct Case {
        float seconds; // that the player dawdles
        int stars;
        int best;
    };
    LevelPlayer player;
    player.goToLevel(1, "challenge.png");
    for (const auto& [seconds, stars, best] : {Case{20, 2, 2}, Case{0, 3, 3}, Case{60, 1, 3}}) {
        SCOPED_TRACE(stars);
        // The hints are reached by way of a lost game, so each round loses first and then wins by
        // following them.
        player.loseAndAskForHints();
        player.wait(seconds);
        player.followHints();
        player.wait(0.6F);
        ASSERT_TRUE(player.sees("complete.png"));
        EXPECT_EQ(stored("level"), 1) << "as soon as the panel appears";
        EXPECT_EQ(stored("level1"), best);
        player.wait(1);
        player.tap("replay.png");
        player.wait(2.2F);
        ASSERT_TRUE(player.sees("complete.png")) << "the buttons wait for the stars";
        EXPECT_EQ(player.count("star.png"), stars);
        // The first tap on this button came too early and had no effect. This one works, and its
        // new game is the one that the next round loses.
        player.tap("replay.png");
        player.wait(2.3F);
        EXPECT_TRUE(player.reads("Level : 1"));
    }
}

// Three stars are for 15 seconds, and the half second until the panel counts.
TEST_F(Level, isStoredWithTheWinningMoveInOneWrite) {
    struct Case {
        float seconds;
        int atOnce;
        int earned;
    };
    // A win after 15.2 seconds stores 2 stars at once. The panel comes half a second later, at
    // 15.7, which is still 15 on the clock, and lifts the entry to 3. From 15.8 it becomes 16.3,
    // and 2 stars remain.
    for (const auto& [seconds, atOnce, earned] : {Case{1, 3, 3}, {15.2F, 2, 3}, {15.8F, 2, 2}}) {
        SCOPED_TRACE(seconds);
        // Stored stars are never lowered, so the 3 of an earlier round would hide the 2 expected
        // here.
        std::filesystem::remove_all(home / "Gangway");
        LevelPlayer player;
        player.goToLevel(1, "relax.png");
        player.tap("refresh.png");
        player.wait(seconds);
        // The watch is on the folder, because a rename puts a new file in the place of the old one
        // and a watch on the file would stay with the old. It is set after the player has started
        // and just before the win, so that it counts the win's writes alone.
        const int watch = inotify_init1(IN_NONBLOCK);
        inotify_add_watch(watch, (home / "Gangway").c_str(), IN_MOVE);
        player.solveLevel1();
        // No time has passed since the winning move, so these entries can't come from the panel.
        EXPECT_EQ(stored("level"), 1);
        EXPECT_EQ(stored("level1"), atOnce);
        EXPECT_EQ(filesReplaced(watch), 1) << "a kill between two writes would part the entries";
        close(watch);
        player.wait(4);
        EXPECT_EQ(player.count("star.png"), earned);
        EXPECT_EQ(stored("level1"), earned);
    }
}

TEST_F(Level, showsItsTimeInMinutesAndSeconds) {
    LevelPlayer player;
    player.goToLevel(1, "relax.png");
    player.tap("refresh.png"); // without a fade, the clock starts now
    // The waits add up to 0.5, 7.5, 59.5, 60.5 and 125.5 seconds. The half second keeps the checks
    // away from the moment when the clock changes, and shows that it cuts off fractions.
    for (const auto& [seconds, time] : std::vector<std::pair<float, std::string>>{
             {0.5F, "00 : 00"}, {7, "00 : 07"}, {52, "00 : 59"}, {1, "01 : 00"}, {65, "02 : 05"}}) {
        player.wait(seconds);
        EXPECT_TRUE(player.reads(clockAt(time))) << time;
    }
}

// The winning move leaves the key block at 1248, three cells right of its start, and from there it
// runs on at 600 units a second: 240 in 0.4 seconds. The panel comes at 0.5 and stops the clock at
// 3.7 + 0.5 = 4.2, so it still reads 4 after five more seconds.
TEST_F(Level, letsTheKeyBlockOutAndStopsTheClockWithThePanel) {
    LevelPlayer player;
    player.goToLevel(1, "relax.png");
    player.tap("refresh.png");
    player.wait(3.7F);
    player.solveLevel1();
    const auto keyBlockX = [&] { return player.find("release_480_240.png").value().x; };
    EXPECT_NEAR(keyBlockX(), 1248, 1);
    player.drag(leftmost, {0, 20});
    EXPECT_TRUE(player.seesBlockAt(leftmost)) << "the board takes no more touches";
    player.wait(0.4F);
    EXPECT_NEAR(keyBlockX(), 1248 + 0.4F * 600, 1);
    EXPECT_FALSE(player.sees("complete.png"));
    player.wait(5);
    EXPECT_FALSE(player.sees("release_480_240.png"));
    EXPECT_TRUE(player.reads(clockAt("00 : 04")));
    EXPECT_TRUE(player.reads(" Total Time   :    00 : 04"));
}

// After the loss a tap on refresh must do nothing. If it worked, the clock would start anew and
// the hint would be gone, so the old time and the ghost show that the level stands still.
TEST_F(Level, standsStillOnceItIsLost) {
    LevelPlayer player;
    player.goToLevel(1, "challenge.png");
    player.loseAndAskForHints();
    player.wasteMoves(); // the clock has run through the fade
    player.tap("refresh.png");
    player.wait(5);
    EXPECT_TRUE(player.reads(clockAt("00 : 02")));
    EXPECT_TRUE(player.reads(" Total Time   :    00 : 02"));
    EXPECT_TRUE(player.seesBlockAt(keyPlace));
    EXPECT_TRUE(player.ghost());
    // One look could fall into a moment when the arrow is hidden anyway, hence two looks 0.3
    // seconds apart.
    for (int moment = 0; moment < 2; ++moment) { // an arrow comes and goes
        player.wait(0.3F);
        EXPECT_FALSE(player.sees("arrow.png"));
    }
}

// Hint mode outlasts the way home from a running game, even into another level and the other mode.
// Going on to a neighbour, starting afresh, losing or winning ends it.
TEST_F(Level, keepsHintModeOnlyOnTheWayHome) {
    struct Case {
        std::string wayOut;
        void (LevelPlayer::*before)();
        bool keepsHints;
    };
    // With 2 stored, level 2 has an open neighbour on both sides, so left and right lead
    // somewhere.
    store({{"level", 2}});
    for (const auto& [wayOut, before, keepsHints] : std::vector<Case>{
             {"home.png", nullptr, true},
             {"refresh.png", nullptr, false},
             {"left.png", nullptr, false},
             {"right.png", nullptr, false},
             {"homebutton.png", &LevelPlayer::wasteMoves, false},
             {"homebutton.png", &LevelPlayer::followHints, false},
         }) {
        SCOPED_TRACE(wayOut);
        LevelPlayer player;
        player.goToLevel(2, "challenge.png");
        player.loseAndAskForHints();
        ASSERT_TRUE(player.ghost());
        if (before != nullptr) {
            (player.*before)();
            player.wait(4);
        }
        player.tap(wayOut);
        player.wait(2.3F);
        // Some ways out end at the start screen, where no ghost could be seen. From there another
        // level is opened first, and the others are in a level already.
        if (player.sees("unlock.png")) {
            player.goToLevel(1, "relax.png");
        }
        EXPECT_EQ(player.ghost().has_value(), keepsHints);
    }
}

// The map of level 1, spoiled: a part of its text is replaced, or it ends there.
class BadMap : public Level {
protected:
    // Without a replacement, npos as the length removes the text from the part to the end. The
    // part must occur in the map, since replace throws when find gives npos, and its first
    // occurrence is the one that changes. The copies are numbered, so no call overwrites an
    // earlier one, and they go away with the test's home.
    [[nodiscard]] std::string spoil(const std::string& part,
                                    const std::optional<std::string>& replacement) {
        std::ifstream input{engine::assetPath("Tile1.tmx")};
        std::string map{std::istreambuf_iterator{input}, {}};
        map.replace(map.find(part), replacement ? part.size() : std::string::npos,
                    replacement.value_or(""));
        std::string file = home / ("Tile" + std::to_string(++spoiled) + ".tmx");
        std::ofstream{file} << map;
        return file;
    }

    // A map that can't be used gives null and exactly one line of log, which names both the file
    // and the reason.
    static void expectNoLevel(const std::string& file, const std::string& reason) {
        testing::internal::CaptureStderr();
        EXPECT_EQ(gangway::loadMap(file), nullptr);
        const std::string log = testing::internal::GetCapturedStderr();
        EXPECT_EQ(std::ranges::count(log, '\n'), 1) << log;
        EXPECT_NE(log.find(file), std::string::npos) << log;
        EXPECT_NE(log.find(reason), std::string::npos) << log;
    }

private:
    int spoiled = 0;
};

TEST_F(BadMap, opensNoLevelAndSaysWhy) {
    struct Case {
        std::string part;
        std::optional<std::string> replacement;
        std::string reason;
    };
    // Cutting at object 5 leaves elements open, while cutting at the very beginning leaves an
    // empty file. The others are sound XML with a wrong size or without the layer that holds the
    // blocks.
    for (const auto& [part, replacement, reason] : std::vector<Case>{
             {"<object id=\"5\"", std::nullopt, "end tag"},
             {"<?xml", std::nullopt, "No document element"},
             {"width=\"6\"", "width=\"5\"", "6 by 6"},
             {"tilewidth=\"240\"", "tilewidth=\"24\"", "6 by 6"},
             {"name=\"Objects\"", "name=\"Things\"", "Tilemap has no object layer"},
         }) {
        SCOPED_TRACE(reason);
        expectNoLevel(spoil(part, replacement), reason);
    }
    expectNoLevel("Tile0.tmx", "No such file");
}

// The source is missing, empty, names no file or names a folder. The level must open in each case.
TEST_F(BadMap, opensWithoutItsTileset) {
    for (const std::string tileset :
         {"", R"(source="")", R"(source="none.tsx")", R"(source=".")"}) {
        EXPECT_NE(gangway::loadMap(spoil(R"(source="board.tsx")", tileset)), nullptr) << tileset;
    }
}

TEST_F(BadMap, opensWithABareBoardAndSaysWhy) {
    const std::string pipe = home / "pipe";
    // Opening a pipe to read waits until somebody writes, and nobody does. A loader that opened it
    // before looking at its kind would hang the test.
    mkfifo(pipe.c_str(), 0600);
    for (const auto& [part, replacement, reason] : std::vector<std::array<std::string, 3>>{
             {"board.tsx", pipe, pipe + ": not an ordinary file"},
             {"board.tsx", "/dev/null", "/dev/null: not an ordinary file"},
             {"\"csv\"", "\"base64\"", "Background isn't saved as plain CSV"},
         }) {
        testing::internal::CaptureStderr();
        EXPECT_NE(gangway::loadMap(spoil(part, replacement)), nullptr);
        const std::string log = testing::internal::GetCapturedStderr();
        EXPECT_NE(log.find(reason), std::string::npos) << log;
    }
}

// A property that is missing, is no number or is too large counts as 0, which puts blocks or sizes
// where no proper map has them. The board must bear this without a crash.
TEST_F(BadMap, takesWhatIsMissingAsNothingAndPlaysOn) {
    LevelPlayer player;
    // The splash gives way by itself after about 1.5 seconds. Past that, it can't replace the
    // scene set below.
    player.wait(2);
    for (const auto& [part, replacement] : std::vector<std::pair<std::string, std::string>>{
             {"name=\"sp2\"", "name=\"spare\""},
             {"name=\"ans\"", "name=\"answer\""},
             {"x=\"840\"", "x=\"many\""},
             {"y=\"840\"", "y=\"1e300\""},
         }) {
        SCOPED_TRACE(part);
        testing::internal::CaptureStderr();
        engine::director().replaceScene(engine::sceneOf<gangway::LevelScene>(
            gangway::levelData(1), gangway::loadMap(spoil(part, replacement))));
        EXPECT_NE(testing::internal::GetCapturedStderr().find("taken as 0"), std::string::npos);
        player.wait(0);
        // Steps of 100 are smaller than a cell, so each cell is touched. The 16 by 17 points get
        // two drags each, 544 in all, along both axes.
        for (float x = 0; x < 1536; x += 100) {
            for (float y = 0; y < 1700; y += 100) {
                player.drag({x, y}, {-20, 0});
                player.drag({x, y}, {0, 20});
            }
        }
        player.tap("refresh.png");
        player.wait(0);
        EXPECT_TRUE(player.seesBlockAt(keyPlace));
    }
}

// An arrow slides between two given places, or as its kind has it and begun earlier. It points
// where it goes.
TEST_F(Level, showsTheWayOfEveryBlockKind) {
    using namespace gangway;
    using enum BlockKind;
    using enum Direction;
    struct Case {
        HintScriptStep step;
        Vec2 start;
        Vec2 end;
    };
    const Gangway application;
    // The arrow runs beside the place given in the step: an upright block adds 40 to x, so 840
    // becomes 880, and a lying one adds 280 to y, so 120 becomes 400.
    for (const auto& [step, start, end] : std::vector<Case>{
             {{vertical3, {840, 1080}, up, StepArrow{1080, 1440}}, {880, 1080}, {880, 1440}},
             {{horizontal3, {600, 120}, right}, {400, 400}, {840, 400}},
             {{horizontal2, {480, 600}, left}, {640, 880}, {360, 880}},
             {{vertical3, {120, 360}, down}, {160, 920}, {160, 400}},
             {{vertical2, {1320, 960}, up, KindArrow{240}}, {1360, 880}, {1360, 1400}},
             {{keyBlock, {960, 840}, right, KindArrow{240}}, {560, 1120}, {1120, 1120}},
         }) {
        const LevelData level{.starRule = minuteZeroRule(0, 0), .blocks = {}, .hints = {step}};
        engine::Scene scene;
        HintMode hints{scene, level};
        hints.hintprocedure();
        // Takes the last thing drawn, as the arrow lies in front. It is returned as a copy,
        // because the drawing ends with the call.
        const auto arrowAfter = [&](float seconds) {
            scene.advance(seconds);
            engine::Drawing drawing{largeFrame};
            scene.draw(drawing, {});
            return drawing.shown().back();
        };
        const auto expectAt = [](const engine::Drawn& drawn, Vec2 place) {
            const Vec2 middle = drawn.place({drawn.size.width / 2, drawn.size.height / 2});
            EXPECT_NEAR(middle.x, place.x, 0.01);
            EXPECT_NEAR(middle.y, place.y, 0.01);
        };
        // After 0.2 seconds the arrow still waits at its start, and at 0.7 it has arrived.
        const engine::Drawn arrow = arrowAfter(0.2F);
        expectAt(arrow, start);
        expectAt(arrowAfter(0.5F), end);
        // Divided by its length, the way becomes the direction of the arrow's right side: from
        // {640, 880} to {360, 880} it is {-280, 0} / 280 = {-1, 0}.
        const Vec2 way = end - start;
        const float length = std::hypot(way.x, way.y);
        EXPECT_NEAR(arrow.place.xAxis.x, way.x / length, 1e-6);
        EXPECT_NEAR(arrow.place.xAxis.y, way.y / length, 1e-6);
    }
}
