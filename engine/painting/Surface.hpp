#pragma once

#include <SDL2/SDL.h>

#include <memory>

namespace engine {

struct SurfaceDeleter {
    void operator()(SDL_Surface* surface) const { SDL_FreeSurface(surface); }
};
using Surface = std::unique_ptr<SDL_Surface, SurfaceDeleter>;

// Red, green, blue and alpha, a byte each. Null if the memory has no room.
Surface blank(int width, int height);

// Every pixel is the mean of all that lies under it, so nothing flickers however small the picture
// gets; colours count by their opacity. Takes the format of `blank`, never enlarges, and gives the
// source back if the memory has no room.
Surface shrunk(Surface source, int width, int height);

} // namespace engine
