/*
 * Makes the pixels of any content at the size it has on the screen. The public function picks a
 * maker by the kind of content: pictures are decoded, text is rendered, black is filled in, and
 * the first two are then shrunk to size.
 */
#include "engine/painting/Pixels.hpp"

#include "engine/painting/Font.hpp"
#include "engine/painting/PictureFile.hpp"

#include <algorithm>
#include <cmath>
#include <utility>
#include <variant>

namespace engine {
namespace {

Surface inOneFormat(Surface surface) {
    // The letters arrive in another byte order than the shrinking expects.
    return Surface{SDL_ConvertSurfaceFormat(surface.get(), SDL_PIXELFORMAT_RGBA32, 0)};
}

int pixels(float units, float perUnit) { return static_cast<int>(std::lround(units * perUnit)); }

Surface pixelsOf(const Picture& picture, Vec2 scale) {
    Surface surface = decodePicture(picture.file);
    if (surface == nullptr) {
        return nullptr;
    }
    // One pixel of a picture counts as one design unit: 300 wide at a scale of 0.5 gives 150. At a
    // scale of 2 it asks for 600, and shrinking keeps it at 300.
    const int width = pixels(static_cast<float>(surface->w), scale.x);
    const int height = pixels(static_cast<float>(surface->h), scale.y);
    return shrunk(std::move(surface), width, height);
}

Surface pixelsOf(const Text& text, Vec2 scale) {
    // Letters are drawn twice as large as they get, so that they stay smooth when the axes differ.
    Surface surface = renderText(text, 2 * std::max(scale.x, scale.y));
    if (surface == nullptr) {
        return nullptr;
    }
    const Size size = textSize(text);
    return shrunk(inOneFormat(std::move(surface)), pixels(size.width, scale.x),
                  pixels(size.height, scale.y));
}

Surface pixelsOf(const Black& /*black*/, Vec2 /*scale*/) {
    // One pixel is enough, as painting stretches it to any size.
    Surface surface = blank(1, 1);
    SDL_FillRect(surface.get(), nullptr, SDL_MapRGB(surface->format, 0, 0, 0));
    return surface;
}

} // namespace

Surface pixelsOf(const Content& content, Vec2 pixelsPerUnit) {
    // Each kind has an overload that fits exactly and wins over this function, which would need a
    // conversion to Content.
    return std::visit([pixelsPerUnit](const auto& each) { return pixelsOf(each, pixelsPerUnit); },
                      content);
}

} // namespace engine
