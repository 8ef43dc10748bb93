#pragma once

#include "engine/Layer.hpp"
#include "engine/Scene.hpp"

namespace gangway {

// The title screen, where every way home ends.
class StartScene : public engine::Layer {
public:
    static engine::ScenePtr scene() { return engine::sceneOf<StartScene>(); }
    StartScene();

private:
    void addPlayButton();
    void addInstructionButton();
};

} // namespace gangway
