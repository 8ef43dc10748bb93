/*
 * Checks every level in two ways. The first test plays them in one run through the screens, where
 * each win leads to the next level, so a failed ASSERT ends the run. The second leaves the screens
 * out and compares a solver's result for each map with a table and with the level's move budget.
 */
#include "app/GameState.hpp"
#include "level/LevelMap.hpp"
#include "tests/LevelPlayer.hpp"
#include "tools/Solver.hpp"

#include <fstream>
#include <future>

class AllLevels : public GameTest {};

// Loses every level, asks for hints, follows them to the win and goes on to the next one.
TEST_F(AllLevels, areWonByFollowingTheirHints) {
    LevelPlayer player;
    player.goToLevel(1, "challenge.png");
    for (int level = 1; level <= gangway::levelCount; ++level) {
        SCOPED_TRACE("level " + std::to_string(level));
        ASSERT_TRUE(player.reads("Level : " + std::to_string(level)));
        player.loseAndAskForHints();
        player.followHints();
        player.wait(0.6F);
        ASSERT_TRUE(player.sees("complete.png"));
        EXPECT_EQ(stored("level"), level);
        player.wait(2.6F);
        player.tap("nextLevel.png");
        player.wait(2.3F);
    }
    EXPECT_TRUE(player.sees("unlock.png")) << "after the last level comes the title";
}

// The table has the longest shortest solution that each level's blocks and hints allow.
TEST_F(AllLevels, takeAsManyMovesAsTheyCan) {
    std::ifstream table{TEST_DATA "/shortest-solutions.tsv"};
    std::string heading;
    std::getline(table, heading);
    std::map<int, int> movesByLevel;
    for (int level = 0, moves = 0; table >> level >> moves;) {
        movesByLevel[level] = moves;
    }
    ASSERT_EQ(movesByLevel.size(), gangway::levelCount);

    // Worker 3 of 8 takes levels 3, 11, 19 and so on, so no level is solved twice.
    const auto checkEvery = [&](int step, int first) {
        for (int level = first; level <= gangway::levelCount; level += step) {
            const gangway::LevelData& data = gangway::levelData(level);
            const gangway::Board start = boardOf(data, *gangway::loadMap(gangway::mapFile(level)));
            const std::optional<int> shortest = gangway::Solver{start}.movesToWin(start);
            EXPECT_EQ(shortest, movesByLevel.at(level)) << "level " << level;
            // An empty optional compares as less than a number and would pass here; the comparison
            // with the table is what catches it.
            EXPECT_LE(shortest, data.moveBudget) << "level " << level;
        }
    };
    constexpr int workers = 8;
    // Futures from std::async wait in their destructors, so the test ends only after all workers
    // have. Declared last, this goes first, while the table and lambda the workers use still
    // exist.
    std::vector<std::future<void>> running;
    for (int worker = 1; worker <= workers; ++worker) {
        running.push_back(std::async(std::launch::async, checkEvery, workers, worker));
    }
}
