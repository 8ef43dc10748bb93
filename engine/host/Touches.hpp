#pragma once

#include "engine/scene/Director.hpp"

#include <SDL2/SDL.h>

// Where the touches on a window arrive.
namespace engine {

// Unlike a mouse button, a finger goes down again even if the window never heard it being lifted.
void takeMouseAsFinger();

// Does nothing for an event that is no touch.
void passOnTouch(const SDL_Event& event, Director& director);

} // namespace engine
