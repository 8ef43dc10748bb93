/*
 * Paints a drawing through SDL, back to front, and skips the work when nothing would look
 * different. It compares the drawing with the last one painted, asks the texture store for each
 * content, and turns design coordinates, which grow upward, into frame pixels, which grow
 * downward. Contents that are coming soon are prepared on every call, painted or not.
 */
#include "engine/painting/Painter.hpp"

#include <cmath>
#include <numbers>

namespace engine {
namespace {

// On whole pixels, what stands upright is as sharp as its picture, and tiles meet without a seam.
SDL_FRect onWholePixels(const SDL_FRect& box) {
    const float left = std::round(box.x);
    const float top = std::round(box.y);
    // The far edge is rounded, not the width. A box from 10.4 to 20.6 covers 10 to 21, and a
    // neighbour that starts at 20.6 starts at 21 as well.
    return {left, top, std::round(box.x + box.w) - left, std::round(box.y + box.h) - top};
}

// A part of a picture in its own pixels, which count downward.
SDL_Rect inPixels(const Rect& part, SDL_Texture& texture) {
    int width = 0;
    int height = 0;
    SDL_QueryTexture(&texture, nullptr, nullptr, &width, &height);
    const auto pixel = [](float share, int length) {
        return static_cast<int>(std::lround(share * static_cast<float>(length)));
    };
    const int left = pixel(part.corner.x, width);
    // The top is measured from the upper edge. In a picture 200 high, a part that starts at 0.25
    // and is 0.5 high reaches from row 50 to row 150.
    const int top = pixel(1 - part.corner.y - part.size.height, height);
    return {left, top, pixel(part.corner.x + part.size.width, width) - left,
            pixel(1 - part.corner.y, height) - top};
}

} // namespace

Painter::Painter(SDL_Renderer& renderer) : renderer{renderer}, textures{renderer} {}

bool Painter::show(const Drawing& drawing, Size designSize, Size frameSize) {
    const Vec2 scale{frameSize.width / designSize.width, frameSize.height / designSize.height};
    // The very first frame has no earlier size and doesn't count as a change.
    const bool isResizing = lastSize != frameSize && lastSize != Size{};
    // The scale is compared too: once the size has settled, even an unchanged drawing is painted
    // again, now with textures made for the new size.
    if (!isLost && !isResizing && drawing.shown() == lastShown && textures.madeFor() == scale) {
        textures.prepare(drawing.ahead());
        return false;
    }
    if (!isResizing) {
        textures.setScale(scale); // while the size changes, the old pictures are stretched
    }
    SDL_SetRenderDrawColor(&renderer, 0, 0, 0, 255);
    SDL_RenderClear(&renderer);
    for (const Drawn& drawn : drawing.shown()) {
        // Turns y over: design height 0 lands on the bottom row of the frame.
        paint(drawn, {{scale.x, 0}, {0, -scale.y}, {0, frameSize.height}});
    }
    SDL_RenderPresent(&renderer);
    // After presenting, so that this work doesn't delay the picture.
    textures.prepare(drawing.ahead());
    textures.endFrame();
    lastShown = drawing.shown();
    lastSize = frameSize;
    isLost = false;
    return true;
}

void Painter::paint(const Drawn& drawn, const Transform& toFrame) {
    SDL_Texture* texture = textures.of(drawn.content);
    if (texture == nullptr) {
        return;
    }
    const Transform place = toFrame * drawn.place;
    // SDL wants an unturned box and an angle about its centre, so both edges are measured in the
    // frame and the box is laid around their middle. The angle comes from the lower edge alone;
    // with y downward it is clockwise, as SDL counts it.
    const Vec2 across = place.turn({drawn.size.width, 0});
    const Vec2 up = place.turn({0, drawn.size.height});
    const Vec2 centre = place.origin + (across + up) * 0.5F;
    const float width = std::hypot(across.x, across.y);
    const float height = std::hypot(up.x, up.y);
    const SDL_FRect box{centre.x - width / 2, centre.y - height / 2, width, height};
    const double angle = std::atan2(across.y, across.x) * 180 / std::numbers::pi;

    SDL_SetTextureAlphaMod(texture, static_cast<Uint8>(std::lround(255 * drawn.opacity)));
    const SDL_Rect source = inPixels(drawn.part, *texture);
    const SDL_FRect target = angle == 0 ? onWholePixels(box) : box;
    SDL_RenderCopyExF(&renderer, texture, &source, &target, angle, nullptr, SDL_FLIP_NONE);
}

} // namespace engine
