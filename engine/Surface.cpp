/*
 * Turns a picture, a text or plain black into a surface of 32-bit RGBA pixels at the size it takes
 * on the screen. The public pixelsOf picks an overload by the content's type. Pictures and texts
 * are then brought to one format, which the pixel access relies on, and averaged down to the
 * wanted size. A picture that can't be loaded, or a text without a surface, becomes a single blank
 * pixel, so drawing can go on.
 */
#include "engine/Surface.hpp"

#include "engine/Font.hpp"
#include "engine/Platform.hpp"

#include <SDL2/SDL_image.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <span>
#include <utility>
#include <vector>

namespace engine {
namespace {

using Pixel = std::array<Uint8, 4>; // red, green, blue, alpha

Surface blank(int width, int height) {
    return Surface{SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32)};
}

// Rows may be padded, so the start is found by pitch and not by width. The cast holds only for
// surfaces with four bytes per pixel.
std::span<Pixel> row(SDL_Surface& surface, int y) {
    auto* bytes = static_cast<Uint8*>(surface.pixels) + std::ptrdiff_t{y} * surface.pitch;
    return {reinterpret_cast<Pixel*>(bytes), static_cast<std::size_t>(surface.w)};
}

// The source pixels that lie under one pixel of a smaller picture, on one axis, each with its
// share.
struct Run {
    int first;
    std::vector<float> shares;
};

// The shares of each run add up to 1. From 5 pixels to 2 the step is 2.5: the first run starts at
// 0 with shares 0.4, 0.4, 0.2, the second at 2 with 0.2, 0.4, 0.4. Both take half of pixel 2.
std::vector<Run> runs(int from, int to) {
    std::vector<Run> all;
    const double step = static_cast<double>(from) / to;
    for (int i = 0; i < to; ++i) {
        const double begin = i * step;
        // Rounding could carry the last end just past the source, and the loop would then add a
        // pixel that doesn't exist.
        const double end = std::min<double>(begin + step, from);
        Run run{static_cast<int>(begin), {}};
        for (int pixel = run.first; pixel < end; ++pixel) {
            const double covered = std::min(pixel + 1.0, end) - std::max<double>(pixel, begin);
            run.shares.push_back(static_cast<float>(covered / step));
        }
        all.push_back(std::move(run));
    }
    return all;
}

// Colours are weighted by alpha, so that invisible pixels don't tint the edges. Half opaque red
// and half fully transparent green gives pure red with alpha 128, not a brownish mix.
Pixel meanColour(SDL_Surface& source, const Run& across, const Run& down) {
    std::array<float, 4> sum{};
    for (std::size_t y = 0; y < down.shares.size(); ++y) {
        const std::span<const Pixel> pixels = row(source, down.first + static_cast<int>(y));
        for (std::size_t x = 0; x < across.shares.size(); ++x) {
            const Pixel& pixel = pixels[static_cast<std::size_t>(across.first) + x];
            const float weight = down.shares[y] * across.shares[x] * static_cast<float>(pixel[3]);
            sum[0] += weight * static_cast<float>(pixel[0]);
            sum[1] += weight * static_cast<float>(pixel[1]);
            sum[2] += weight * static_cast<float>(pixel[2]);
            sum[3] += weight;
        }
    }
    // Where all is transparent the sum is 0; the lower bound avoids 0 / 0, and the colour comes
    // out as 0.
    const float alpha = std::max(sum[3], 1e-6F);
    const auto byte = [](float value) { return static_cast<Uint8>(std::lround(value)); };
    return {byte(sum[0] / alpha), byte(sum[1] / alpha), byte(sum[2] / alpha), byte(sum[3])};
}

// Every pixel is the mean of all that lies under it, so nothing flickers however small the picture
// gets.
Surface shrunk(Surface source, int width, int height) {
    // Pictures are never enlarged here, and a size that rounds to 0 still gets one pixel.
    width = std::clamp(width, 1, source->w);
    height = std::clamp(height, 1, source->h);
    if (width == source->w && height == source->h) {
        return source;
    }
    Surface result = blank(width, height);
    const std::vector<Run> across = runs(source->w, width);
    const std::vector<Run> down = runs(source->h, height);
    for (int y = 0; y < height; ++y) {
        std::ranges::transform(across, row(*result, y).begin(), [&](const Run& run) {
            return meanColour(*source, run, down[static_cast<std::size_t>(y)]);
        });
    }
    return result;
}

Surface inOneFormat(Surface surface) {
    return Surface{SDL_ConvertSurfaceFormat(surface.get(), SDL_PIXELFORMAT_RGBA32, 0)};
}

int pixels(float units, float perUnit) { return static_cast<int>(std::lround(units * perUnit)); }

Surface pixelsOf(const Picture& picture, Vec2 scale) {
    Surface surface{IMG_Load(assetPath(picture.file).c_str())};
    if (surface == nullptr) {
        log("picture", picture.file + ": " + IMG_GetError());
        return blank(1, 1);
    }
    const int width = pixels(static_cast<float>(surface->w), scale.x);
    const int height = pixels(static_cast<float>(surface->h), scale.y);
    return shrunk(inOneFormat(std::move(surface)), width, height);
}

Surface pixelsOf(const Text& text, Vec2 scale) {
    // Letters are drawn twice as large as they get, so that they stay smooth when the axes differ.
    Surface surface = renderText(text, 2 * std::max(scale.x, scale.y));
    if (surface == nullptr) {
        return blank(1, 1);
    }
    // The size aimed at comes from the text's own units, not from the surface. With scales 1 and
    // 1.5 the letters are rendered at 3, then shrunk to about a third across and half upward.
    const Size size = textSize(text);
    return shrunk(inOneFormat(std::move(surface)), pixels(size.width, scale.x),
                  pixels(size.height, scale.y));
}

Surface pixelsOf(const Black& /*black*/, Vec2 /*scale*/) {
    Surface surface = blank(1, 1);
    row(*surface, 0)[0] = {0, 0, 0, 255};
    return surface;
}

} // namespace

// Each alternative needs an overload above: one without could convert back to Content and call
// this function again without end.
Surface pixelsOf(const Content& content, Vec2 pixelsPerUnit) {
    return std::visit([pixelsPerUnit](const auto& each) { return pixelsOf(each, pixelsPerUnit); },
                      content);
}

} // namespace engine
