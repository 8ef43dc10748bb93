/*
 * Plays at random with three fingers and then checks that the title can still be reached by
 * tapping the buttons in sight. Each round starts a new Player, fumbles for 200 steps, and tries
 * up to five screens on the way back. The random generator lives in the fixture, so each round
 * goes on from where the last one stopped.
 */
#include "tests/Player.hpp"

#include <random>

using engine::Vec2;

class Frantic : public GameTest {
protected:
    // Three fingers on and beside all that can be seen, at any moment, for a while.
    void fumble(Player& player) {
        for (int step = 0; step < 200; ++step) {
            const int finger = any(3);
            switch (any(4)) {
            case 0:
                player.touch(somewhere(player), finger);
                break;
            case 1:
                player.slide(somewhere(player), finger);
                break;
            case 2:
                player.lift(finger);
                break;
            default:
                player.wait(static_cast<float>(any(60)) / 60);
            }
        }
    }

    // The fixed seed makes a failing round come again in the next run.
    std::mt19937 chance{1};

private:
    // The distribution includes its upper end, hence the -1. below must be at least 1, so
    // somewhere() needs at least one thing in sight.
    int any(int below) { return std::uniform_int_distribution{0, below - 1}(chance); }

    Vec2 somewhere(const Player& player) {
        const std::vector<Player::Sight> sights = player.look();
        const Vec2 near{static_cast<float>(any(100) - 50), static_cast<float>(any(100) - 50)};
        return sights.at(static_cast<std::size_t>(any(static_cast<int>(sights.size())))).centre +
               near;
    }
};

TEST_F(Frantic, fingersAlwaysLeaveAWayHome) {
    store({{"level", 50}});
    for (int round = 0; round < 100; ++round) {
        SCOPED_TRACE(round);
        Player player;
        player.wait(2);
        fumble(player);
        for (int screen = 0; screen < 5 && !player.sees("unlock.png"); ++screen) {
            player.wait(5); // for what is under way
            // The order is a preference: only the first of these buttons in sight is tapped, then
            // the screen gets time to change.
            for (const std::string button :
                 {"homebutton.png", "home.png", "homelevel.png", "relax.png", "play.png"}) {
                if (player.sees(button)) {
                    player.tap(button);
                    break;
                }
            }
            player.wait(3);
        }
        EXPECT_TRUE(player.sees("unlock.png"));
    }
}
