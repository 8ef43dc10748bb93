#pragma once

#include "app/GameState.hpp"
#include "engine/scene/Layer.hpp"
#include "engine/scene/Scene.hpp"

#include <string>

namespace gangway {

// The choice between relax and challenge mode. Its buttons slide in from the left.
class MenuScene : public engine::Layer {
public:
    static engine::ScenePtr scene() { return engine::sceneOf<MenuScene>(); }
    MenuScene();

private:
    void addModeButton(const std::string& file, Mode mode, float y, engine::Vec2 slide,
                       float seconds);
};

} // namespace gangway
