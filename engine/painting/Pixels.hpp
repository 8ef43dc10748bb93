#pragma once

#include "engine/painting/Drawing.hpp"

#include <SDL2/SDL.h>

#include <memory>

namespace engine {

struct SurfaceDeleter {
    void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Surface = std::unique_ptr<SDL_Surface, SurfaceDeleter>;

// Red, green, blue and alpha, a byte each. Null if the memory has no room.
Surface blank(int width, int height);

// The pixels of a content for a screen with so many pixels to a design unit on each axis: never
// larger than they are shown there. Null where it can't be read, which is logged.
Surface pixelsOf(const Content& content, Vec2 pixelsPerUnit);

} // namespace engine
