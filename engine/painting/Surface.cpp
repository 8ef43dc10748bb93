/*
 * Allocates RGBA surfaces and scales them down with stb's resizer.
 */
#include "engine/painting/Surface.hpp"

#include <stb/stb_image_resize.h>

#include <algorithm>
#include <utility>

namespace engine {

Surface blank(int width, int height) {
    return Surface{SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32)};
}

Surface shrunk(Surface source, int width, int height) {
    // At least one pixel stays, even if rounding asked for 0, and at most the source's own size.
    width = std::clamp(width, 1, source->w);
    height = std::clamp(height, 1, source->h);
    if (width == source->w && height == source->h) {
        return source;
    }
    constexpr int channels = 4;
    constexpr int alphaChannel = 3;
    Surface result = blank(width, height);
    const bool isShrunk =
        result != nullptr && stbir_resize_uint8_generic(
                                 static_cast<const Uint8*>(source->pixels), source->w, source->h,
                                 source->pitch, static_cast<Uint8*>(result->pixels), width, height,
                                 result->pitch, channels, alphaChannel, 0, STBIR_EDGE_CLAMP,
                                 STBIR_FILTER_BOX, STBIR_COLORSPACE_LINEAR, nullptr) != 0;
    // If the allocation or the resizing failed, the caller gets the larger source, which shows the
    // same picture.
    return isShrunk ? std::move(result) : std::move(source);
}

} // namespace engine
