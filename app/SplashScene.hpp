#pragma once

#include "engine/scene/Layer.hpp"
#include "engine/scene/Scene.hpp"

namespace gangway {

// The first screen. It leaves by itself.
class SplashScene : public engine::Layer {
public:
    static engine::ScenePtr scene() { return engine::sceneOf<SplashScene>(); }
    SplashScene();

private:
    static void finishSplash();
};

} // namespace gangway
