#pragma once

#include "engine/scene/Layer.hpp"
#include "engine/scene/Scene.hpp"

namespace gangway {

// How the game is played.
class HelpScene : public engine::Layer {
public:
    static engine::ScenePtr scene() { return engine::sceneOf<HelpScene>(); }
    HelpScene();
};

} // namespace gangway
