#pragma once

#include "tests/Player.hpp"

// Knows how to play a level: by trying, and by following the hints.
class LevelPlayer : public Player {
public:
    using Player::Player;

    // Moves some block to and fro until the level is lost.
    void wasteMoves();
    // Carries out the hint that is shown. Says whether there was one.
    bool followHint();
    void followHints();

    [[nodiscard]] std::vector<Sight> blocks() const;
    [[nodiscard]] std::optional<Sight> ghost() const;

private:
    // Drags the block at that place one cell, if it can go there.
    bool push(engine::Vec2 block, engine::Vec2 heading);
};
