#pragma once

#include "app/GameState.hpp"
#include "engine/scene/Label.hpp"
#include "engine/scene/Layer.hpp"
#include "engine/scene/Scene.hpp"
#include "engine/scene/TileMap.hpp"
#include "level/Board.hpp"
#include "level/HintMode.hpp"

#include <optional>

namespace gangway {

// A level being played: its board, its clock and how it ends.
class LevelScene : public engine::Layer {
public:
    // Nothing for a number that no level has, and for a level whose map can't be played.
    static engine::ScenePtr scene(int number, Hints hint);

    LevelScene(const LevelData& data, std::unique_ptr<engine::TileMap> map);

private:
    void showBlocks();
    void showClock();

    bool touchBegan(engine::Vec2 point) override;
    void touchMoved(engine::Vec2 point) override;
    void touchEnded() override;
    void touchCancelled() override { touchEnded(); }
    void update(std::size_t block);

    void time(float seconds);
    void endPlay();
    void win();
    [[nodiscard]] int surestStars() const;
    void levelfinished();
    void levelfailed();

    struct Gesture {
        engine::Vec2 touchStart;
        std::optional<std::size_t> selected; // the block under the finger
        bool moved = false;                  // one step to a gesture
    };

    const LevelData& level;
    Board board;
    std::vector<engine::Sprite*> players; // one for each block of the board
    engine::Sprite* keyBlock = nullptr;
    HintMode hints;
    Gesture gesture;
    engine::Label* timeLabel = nullptr;
    ActionId clock{};
    double elapsed = 0;
};

} // namespace gangway
