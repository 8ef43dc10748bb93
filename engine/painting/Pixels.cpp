#include "engine/painting/Pixels.hpp"

#include "engine/painting/Font.hpp"
#include "engine/painting/PictureFile.hpp"

#include <algorithm>
#include <array>
#include <cmath>
#include <span>
#include <utility>
#include <vector>

namespace engine {
namespace {

using Pixel = std::array<Uint8, 4>; // red, green, blue, alpha

std::span<Pixel> row(SDL_Surface& surface, int y) {
    auto* bytes = static_cast<Uint8*>(surface.pixels) + std::ptrdiff_t{y} * surface.pitch;
    return {reinterpret_cast<Pixel*>(bytes), static_cast<std::size_t>(surface.w)};
}

// The source pixels that lie under one pixel of a smaller picture, on one axis, each with its
// share.
struct Run {
    std::size_t first;
    std::vector<float> shares;
};

std::vector<Run> runs(int from, int to) {
    std::vector<Run> all;
    const double step = static_cast<double>(from) / to;
    for (int i = 0; i < to; ++i) {
        const double begin = i * step;
        const double end = std::min<double>(begin + step, from);
        Run run{static_cast<std::size_t>(begin), {}};
        for (int pixel = static_cast<int>(begin); pixel < end; ++pixel) {
            const double covered = std::min(pixel + 1.0, end) - std::max<double>(pixel, begin);
            run.shares.push_back(static_cast<float>(covered / step));
        }
        all.push_back(std::move(run));
    }
    return all;
}

// Colours count by their opacity, so that what can't be seen has no say.
using Light = std::array<float, 4>;

void addRow(std::span<Light> sum, std::span<const Pixel> pixels, float share) {
    for (std::size_t x = 0; x < sum.size(); ++x) {
        const float weight = share * static_cast<float>(pixels[x][3]);
        for (std::size_t colour = 0; colour < 3; ++colour) {
            sum[x][colour] += weight * static_cast<float>(pixels[x][colour]);
        }
        sum[x][3] += weight;
    }
}

Pixel meanOf(std::span<const Light> lights, const Run& run) {
    Light sum{};
    for (std::size_t i = 0; i < run.shares.size(); ++i) {
        for (std::size_t part = 0; part < sum.size(); ++part) {
            sum[part] += run.shares[i] * lights[run.first + i][part];
        }
    }
    const float perOpacity = 1 / std::max(sum[3], 1e-6F);
    const auto byte = [](float value) { return static_cast<Uint8>(std::lround(value)); };
    return {byte(sum[0] * perOpacity), byte(sum[1] * perOpacity), byte(sum[2] * perOpacity),
            byte(sum[3])};
}

// Every pixel is the mean of all that lies under it, so nothing flickers however small the picture
// gets.
Surface shrunk(Surface source, int width, int height) {
    width = std::clamp(width, 1, source->w);
    height = std::clamp(height, 1, source->h);
    if (width == source->w && height == source->h) {
        return source;
    }
    Surface result = blank(width, height);
    if (result == nullptr) {
        return source;
    }
    const std::vector<Run> across = runs(source->w, width);
    const std::vector<Run> down = runs(source->h, height);
    std::vector<Light> line(static_cast<std::size_t>(source->w));
    for (int y = 0; y < height; ++y) {
        const Run& rows = down[static_cast<std::size_t>(y)];
        std::ranges::fill(line, Light{});
        for (std::size_t i = 0; i < rows.shares.size(); ++i) {
            addRow(line, row(*source, static_cast<int>(rows.first + i)), rows.shares[i]);
        }
        std::ranges::transform(across, row(*result, y).begin(),
                               [&](const Run& run) { return meanOf(line, run); });
    }
    return result;
}

Surface inOneFormat(Surface surface) {
    return Surface{SDL_ConvertSurfaceFormat(surface.get(), SDL_PIXELFORMAT_RGBA32, 0)};
}

int pixels(float units, float perUnit) { return static_cast<int>(std::lround(units * perUnit)); }

Surface pixelsOf(const Picture& picture, Vec2 scale) {
    Surface surface = decodePicture(picture.file);
    if (surface == nullptr) {
        return nullptr;
    }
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
    Surface surface = blank(1, 1);
    row(*surface, 0)[0] = {0, 0, 0, 255};
    return surface;
}

} // namespace

Surface blank(int width, int height) {
    return Surface{SDL_CreateRGBSurfaceWithFormat(0, width, height, 32, SDL_PIXELFORMAT_RGBA32)};
}

Surface pixelsOf(const Content& content, Vec2 pixelsPerUnit) {
    return std::visit([pixelsPerUnit](const auto& each) { return pixelsOf(each, pixelsPerUnit); },
                      content);
}

} // namespace engine
