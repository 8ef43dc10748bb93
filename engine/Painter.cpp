#include "engine/Painter.hpp"

#include <SDL2/SDL_image.h>

#include <algorithm>
#include <array>
#include <cmath>
#include <utility>

namespace engine {
namespace {

// On whole pixels, what stands upright is as sharp as its picture, and tiles meet without a seam.
Vec2 onWholePixels(Vec2 point) { return {std::round(point.x), std::round(point.y)}; }

} // namespace

Painter::Painter(SDL_Renderer& renderer) : renderer{renderer}, textures{renderer} {
    IMG_Init(IMG_INIT_PNG); // before several threads at once need it
}

bool Painter::show(const Drawing& drawing, Size designSize, Size frameSize) {
    Frame frame{drawing.shown(), frameSize};
    const Vec2 scale{frameSize.width / designSize.width, frameSize.height / designSize.height};
    const bool isResizing = last && last->size != frameSize;
    if (frame == last && textures.madeFor() == scale) {
        return false;
    }
    if (!isResizing) {
        textures.setScale(scale); // until the size rests, the old pictures are stretched
    }
    SDL_SetRenderDrawColor(&renderer, 0, 0, 0, 255);
    SDL_RenderClear(&renderer);
    for (const Drawn& drawn : frame.shown) {
        paint(drawn, {{scale.x, 0}, {0, -scale.y}, {0, frameSize.height}});
    }
    for (const Content& content : drawing.ahead()) {
        textures.prepare(content);
    }
    textures.endFrame();
    SDL_RenderPresent(&renderer);
    last = std::move(frame);
    return true;
}

void Painter::paint(const Drawn& drawn, const Transform& toFrame) {
    const Transform place = toFrame * drawn.place;
    const bool upright = place.xAxis.y == 0 && place.yAxis.x == 0;
    const SDL_Color shade{255, 255, 255, static_cast<Uint8>(std::lround(255 * drawn.opacity))};
    const auto corner = [&](float x, float y) {
        const Vec2 point = place({x * drawn.size.width, y * drawn.size.height});
        const Vec2 pixel = upright ? onWholePixels(point) : point;
        const Vec2 inPicture =
            drawn.part.corner + Vec2{x * drawn.part.size.width, y * drawn.part.size.height};
        // A rounding error beyond the picture's edge would keep the whole rectangle from being
        // drawn.
        return SDL_Vertex{
            {pixel.x, pixel.y},
            shade,
            {std::clamp(inPicture.x, 0.F, 1.F), std::clamp(1 - inPicture.y, 0.F, 1.F)}};
    };
    const std::array corners{corner(0, 0), corner(1, 0), corner(1, 1), corner(0, 1)};
    constexpr std::array triangles{0, 1, 2, 0, 2, 3};
    // SDL's software renderer takes two triangles that come together for an upright picture.
    const std::size_t together = upright ? 6 : 3;
    SDL_Texture* texture = textures.of(drawn.content);
    for (std::size_t first = 0; texture != nullptr && first < triangles.size(); first += together) {
        SDL_RenderGeometry(&renderer, texture, corners.data(), corners.size(), &triangles.at(first),
                           static_cast<int>(together));
    }
}

} // namespace engine
