/*
 * Plays the level selection through a LevelPlayer and judges by the pictures and texts on the
 * screen what each tap or swipe did. A test that needs earlier progress stores it before it makes
 * the player. Waits of more than a second let a page or screen settle before the next look. A page
 * holds nine levels, so its first level tells which page is shown: 1, 10, 19 and so on up to 199.
 */
#include "tests/LevelPlayer.hpp"

#include <limits>
#include <tuple>

using engine::Vec2;

class SelectLevel : public GameTest {
protected:
    // Beside the first column, where no button is.
    static constexpr Vec2 gap{200, 1260};
};

TEST_F(SelectLevel, followsTheProgressFromTheFirstWinOn) {
    LevelPlayer player;
    player.goToLevel(1, "challenge.png");
    player.loseAndAskForHints();
    player.followHints();
    player.wait(4);
    player.tap("homebutton.png");
    player.wait(2.3F);
    player.tap("instruction.png");
    player.wait(1.5F);
    player.tap("play.png");
    player.wait(1.5F);
    EXPECT_EQ(player.count("star80.png"), 3);
    EXPECT_EQ(player.count("0.png"), 7) << "levels 3 to 9 are locked";
    // This tap must open nothing: the selection has to be there still, and only then is level 2
    // opened.
    player.tap(Vec2{1152, 1502});
    player.wait(1.3F);
    EXPECT_TRUE(player.sees("select.png"));
    player.tap("2.png");
    player.wait(1.3F);
    EXPECT_TRUE(player.reads("Level : 2"));
}

TEST_F(SelectLevel, opensOnThePageOfTheLevelPlayedLast) {
    std::map<std::string, int> progress{
        {"level", 199}, {"level199", 2}, {"level198", -1}, {"level197", 9}};
    store(progress);
    LevelPlayer player;
    player.goToLevels("relax.png");
    EXPECT_FALSE(player.sees("previous.png"));
    // 22 pages of nine hold levels 1 to 198, so the 23rd begins with 199 and is the last.
    for (int page = 1; page <= 22; ++page) {
        player.tap("next.png");
        player.wait(1.2F);
    }
    EXPECT_FALSE(player.sees("next.png"));
    EXPECT_EQ(player.find("199.png"), (Vec2{384, player.find("200.png")->y}));
    EXPECT_EQ(player.count("star80.png"), 2);
    player.tap("200.png");
    player.wait(1.3F);
    player.tap("home.png");
    player.wait(2.3F);
    player.tap("play.png");
    player.wait(3);
    player.tap("relax.png");
    player.wait(1.5F);
    EXPECT_TRUE(player.sees("200.png"));
    player.tap("previous.png");
    player.wait(1.2F);
    // Levels 190 to 198 are shown now: the stored 9 of level 197 counts as 3 and the -1 of level
    // 198 as 0.
    EXPECT_EQ(player.count("star80.png"), 3)
        << "never fewer than none nor more than three to a level";
}

TEST_F(SelectLevel, alwaysLeavesALevelToPlay) {
    // Neither a level below 1 nor the largest int, to which 1 can't be added without an overflow,
    // may leave the selection empty.
    for (const int level : {-7, 0, std::numeric_limits<int>::max()}) {
        store({{"level", level}});
        LevelPlayer player;
        player.goToLevels("relax.png");
        EXPECT_TRUE(player.sees("1.png")) << level;
    }
}

TEST_F(SelectLevel, turnsOnePageForASwipeOfMoreThanFiveUnits) {
    store({{"level", 30}});
    LevelPlayer player;
    player.goToLevels("relax.png");
    struct Case {
        std::string swipe;
        std::vector<float> way; // distances from where the finger went down
        int firstLevel;         // on the page shown afterwards
    };
    // The order matters, as a case starts on the page where the one before it ended: the first
    // levels shown are 1, 1, 10, 19 and 10. The steps to -50, -500 and -900 fall into one slide
    // and turn one page together.
    for (const auto& [swipe, way, firstLevel] : std::vector<Case>{
             {"to the right on the first page", {100}, 1},
             {"too short", {-5.9F}, 1},
             {"just long enough", {-6.1F}, 10},
             {"on and on during the slide", {-50, -500, -900}, 19},
             {"back", {6.1F}, 10},
         }) {
        SCOPED_TRACE(swipe);
        player.touch(gap);
        for (const float distance : way) {
            player.slide(gap + Vec2{distance, 0});
            player.wait(0.1F);
        }
        player.lift();
        player.wait(1.1F);
        EXPECT_TRUE(player.sees(std::to_string(firstLevel) + ".png"));
    }

    player.tap("next.png");
    player.wait(0.3F);
    // Comes 0.3 seconds after the first tap, while the page still slides, so neither this tap nor
    // the swipe after it may count.
    player.tap("next.png");
    player.drag(gap, {-100, 0});
    player.wait(1);
    EXPECT_TRUE(player.sees("19.png")) << "a slide turns no second page";
    player.touch(gap);
    // The finger stays 100 to the right for 1.5 seconds, longer than one slide, so the pages go
    // from 19 to 10 and then to 1.
    for (int tenth = 0; tenth < 15; ++tenth) {
        player.slide(gap + Vec2{100, 0});
        player.wait(0.1F);
    }
    player.lift();
    player.wait(1);
    EXPECT_TRUE(player.sees("1.png")) << "a long swipe goes on after the slide";

    // Were the places of the two fingers mixed up, the 600 between them would look like a swipe.
    player.touch(gap, 1);
    player.touch(gap + Vec2{600, 0}, 2);
    player.slide(gap, 1);
    player.slide(gap + Vec2{600, 0}, 2);
    player.wait(1.2F);
    EXPECT_TRUE(player.sees("1.png")) << "two fingers that rest turn nothing";
}

TEST_F(SelectLevel, turnsNoPageBeyondItsEnds) {
    store({{"level", 200}});
    LevelPlayer player;
    player.goToLevels("relax.png");
    const auto turn = [&](const std::string& arrow, int pages) {
        for (int page = 0; page < pages; ++page) {
            player.tap(arrow);
            player.wait(1.2F);
        }
    };
    // The second round starts on page 1, where the first one ended: 21 turns lead to page 22, and
    // the arrow then leads to page 23.
    for (const auto& [forward, arrow, level] :
         {std::tuple{1, "previous.png", "1.png"}, std::tuple{21, "next.png", "200.png"}}) {
        turn("next.png", forward);
        // Must be looked up before the tap, as the arrow is gone on the outermost page.
        const Vec2 place = player.find(arrow).value();
        player.tap(place);
        player.touch(place); // and holds the arrow while it slides away
        player.wait(1.2F);
        player.lift();
        player.wait(1.2F);
        EXPECT_TRUE(player.sees(level));
    }
}

TEST_F(SelectLevel, opensALevelByATapOnTheMiddleOfItsButton) {
    store({{"level", 9}, {"level1", 3}, {"level5", 3}, {"level9", 3}});
    for (const engine::Size frame : {largeFrame, smallFrame, engine::Size{1080, 1920}}) {
        for (const int level : {1, 5, 9}) {
            LevelPlayer player{frame};
            player.goToLevel(level, "relax.png");
            EXPECT_TRUE(player.reads("Level : " + std::to_string(level)));
        }
    }
}
