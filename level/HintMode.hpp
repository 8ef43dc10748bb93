#pragma once

#include "engine/scene/Sprite.hpp"
#include "levels/LevelData.hpp"

namespace gangway {

// Shows a level's solution one move at a time: a ghost where a block has to go, and an arrow that
// slides there again and again. It is on while the game state says so.
class HintMode {
public:
    // The level's layer carries the ghosts and arrows.
    HintMode(engine::Node& layer, const LevelData& level) : layer{layer}, level{level} {}

    void hintprocedure();
    // The player has let go of a block there.
    void release(Position released);
    void end();

private:
    void createsprite(const HintScriptStep& step);
    void createarrow(const HintScriptStep& step);

    engine::Node& layer;
    const LevelData& level;
    std::size_t hintStep = 0;
    engine::Sprite* hintBlock = nullptr;
    engine::Sprite* hintArrow = nullptr;
};

} // namespace gangway
