#pragma once

#include "engine/painting/Textures.hpp"

#include <vector>

namespace engine {

// Brings drawings to a window.
class Painter {
public:
    explicit Painter(SDL_Renderer& renderer);

    // Says whether it drew anything: what looks like the frame before isn't drawn again.
    bool show(const Drawing& drawing, Size designSize, Size frameSize);
    // The window has lost what was drawn.
    void forget() { isLost = true; }

private:
    void paint(const Drawn& drawn, const Transform& toFrame);

    SDL_Renderer& renderer;
    Textures textures;
    std::vector<Drawn> lastShown;
    Size lastSize;
    bool isLost = true;
};

} // namespace engine
