/*
 * Walks through the screens by touch and checks which pictures appear, when and where. One test
 * follows the ways between the screens, one makes sure that pictures which appear without a fade
 * were announced beforehand, and one measures buttons on frames around the limit for small ones.
 * The waits are chosen to fall just before or well after a change of screen.
 */
#include "tests/LevelPlayer.hpp"

#include <algorithm>
#include <functional>
#include <set>

using engine::Vec2;

class Screens : public GameTest {};

TEST_F(Screens, leadToOneAnotherByTouchesAlone) {
    Player player;
    EXPECT_EQ(player.find("splash.png"), (Vec2{768, 1024}));
    // The splash takes no touch: it is still there at 1.4 seconds and gone at 1.6.
    player.tap(Vec2{768, 1024});
    player.wait(1.4F);
    EXPECT_TRUE(player.sees("splash.png"));
    player.wait(0.2F);

    EXPECT_EQ(player.find("unlock.png"), (Vec2{768, 1848}));
    player.tap("instruction.png");
    player.wait(0.6F);
    EXPECT_TRUE(player.sees("unlock.png"));
    player.wait(0.7F);
    EXPECT_EQ(player.find("detailinst.png"), (Vec2{768, 1248}));
    // From the instructions, play leads straight to the level select. From the start screen it
    // leads to the mode menu first.
    player.tap("play.png");
    player.wait(1.5F);
    EXPECT_TRUE(player.sees("select.png"));

    player.tap("homelevel.png");
    player.wait(1.3F);
    player.tap("play.png");
    player.wait(3);
    EXPECT_EQ(player.find("relax.png"), (Vec2{772, 1030}));
    EXPECT_EQ(player.find("challenge.png"), (Vec2{772, 750}));
    player.tap("challenge.png");
    player.wait(1.5F);
    EXPECT_TRUE(player.sees("select.png"));
}

TEST_F(Screens, haveThePicturesReadyThatComeWithoutAFade) {
    LevelPlayer player;
    // Notes what is shown or announced before goOn, then lets 2.4 seconds pass. The pictures seen
    // after that must all be among those noted, or one would have to be loaded at the moment it
    // appears.
    const auto expectReady = [&](const std::string& coming, const std::function<void()>& goOn) {
        const engine::Drawing before = engine::director().drawing();
        std::set<engine::Content> ready{before.ahead().begin(), before.ahead().end()};
        for (const engine::Drawn& drawn : before.shown()) {
            ready.insert(drawn.content);
        }
        goOn();
        player.wait(2.4F);
        ASSERT_TRUE(player.sees(coming));
        for (const Player::Sight& sight : player.look()) {
            EXPECT_TRUE(ready.contains(engine::Picture{sight.picture})) << sight.picture;
        }
    };
    // Nothing to do here, as the splash gives way by itself.
    expectReady("unlock.png", [] {});
    player.goToLevel(1, "challenge.png");
    expectReady("hint.png", [&] { player.wasteMoves(); });
    player.tap("replay.png");
    player.wait(2.3F);
    expectReady("star.png", [&] { player.solveLevel1(); });
}

// On a frame of at most 640 by 960 pixels the buttons are wider, and the toolbar's stand elsewhere.
TEST_F(Screens, makeRoomForFingersOnSmallFrames) {
    struct Case {
        engine::Size frame;
        float width; // of a button, against its picture
        float homeX;
    };
    // 640 by 960 still counts as small, and one pixel more in either direction doesn't.
    for (const auto& [frame, width, homeX] :
         {Case{{640, 960}, 1.09F, 146.88F}, Case{{641, 960}, 1, 136}, Case{{640, 961}, 1, 136}}) {
        Player player{frame};
        player.wait(1.6F);
        const auto widthOf = [&](const std::string& picture) {
            const std::vector<Player::Sight> sights = player.look();
            // For a picture that isn't turned, heading.x is how much it is widened. The picture
            // must be on the screen, since the result of find is used unchecked.
            return std::ranges::find(sights, picture, &Player::Sight::picture)->heading.x;
        };
        EXPECT_FLOAT_EQ(widthOf("play.png"), width);
        // The button grows to both sides, so its middle stays at 768.
        EXPECT_NEAR(player.find("play.png")->x, 768, 1e-3);
        player.tap("play.png");
        player.wait(3);
        // The mode buttons keep their width on a small frame too, as does next.png below.
        EXPECT_EQ(widthOf("relax.png"), 1);
        player.tap("relax.png");
        player.wait(1.5F);
        EXPECT_FLOAT_EQ(widthOf("1.png"), width);
        EXPECT_EQ(widthOf("next.png"), 1);
        player.tap("1.png");
        player.wait(1.3F);
        EXPECT_FLOAT_EQ(widthOf("home.png"), width);
        EXPECT_NEAR(player.find("home.png")->x, homeX, 1e-3);
    }
}
