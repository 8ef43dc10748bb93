#pragma once

#include "engine/scene/Layer.hpp"
#include "engine/scene/Scene.hpp"

#include <string>
#include <vector>

namespace gangway {

// The title screen, where every way home ends.
class StartScene : public engine::Layer {
public:
    static engine::ScenePtr scene() { return engine::sceneOf<StartScene>(); }
    static std::vector<std::string> pictures();
    StartScene();

private:
    void addPlayButton();
    void addInstructionButton();
};

} // namespace gangway
