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

// No larger than that. Every pixel is the mean of all that lies under it, so nothing flickers
// however small the picture gets; colours count by their opacity. Needs the four bytes of `blank`.
Surface shrunk(Surface source, int width, int height);

} // namespace engine
