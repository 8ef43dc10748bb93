#include "tests/Player.hpp"

using engine::Vec2;

class Screens : public GameTest {};

TEST_F(Screens, leadToOneAnotherByTouchesAlone) {
    Player player;
    EXPECT_EQ(player.find("splash.png"), (Vec2{768, 1024}));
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
