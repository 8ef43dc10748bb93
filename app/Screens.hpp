#pragma once

#include "app/GameState.hpp"
#include "engine/scene/Scene.hpp"

// The screens that the shell leads to and that are defined in folders of their own.
namespace gangway {

engine::ScenePtr selectLevelScene();

// Nothing for a number that no level has and for a level that can't be built.
engine::ScenePtr levelScene(int number, Hints hint);

} // namespace gangway
