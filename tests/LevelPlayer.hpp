#pragma once

#include "tests/Player.hpp"

// Knows how to play a level: by trying, and by following the hints.
class LevelPlayer : public Player {
public:
    using Player::Player;

    // From the start, with the button of the mode.
    void goToLevel(int level, const std::string& modeButton);

    // Moves some block to and fro until the level is lost.
    void wasteMoves();
    void loseAndAskForHints();
    // Carries out the hint that is shown. Says whether there was one.
    bool followHint();
    void followHints();
    // By heart, and in no time.
    void solveLevel1();

    // The blocks to play with, and the translucent one that shows a hint.
    [[nodiscard]] std::vector<Sight> blocks() const;
    [[nodiscard]] bool seesBlockAt(engine::Vec2 place) const;
    [[nodiscard]] std::optional<Sight> ghost() const;

private:
    // Drags the block at that place one cell, if it can go there.
    bool push(engine::Vec2 block, engine::Vec2 heading);
    void pushAlong(engine::Vec2 block, engine::Vec2 heading, int cells);
};
