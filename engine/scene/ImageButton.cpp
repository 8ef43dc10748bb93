#include "engine/scene/ImageButton.hpp"

#include "engine/painting/Drawing.hpp"

#include <utility>

namespace engine {

ImageButton::ImageButton(const std::string& file, std::string pressedFile)
    : Sprite{file}, pressedFile{std::move(pressedFile)} {}

bool ImageButton::touchBegan(Vec2 point) {
    pressed = enabled && covers(point);
    return pressed;
}

void ImageButton::touchMoved(Vec2 point) { pressed = covers(point); }

void ImageButton::touchEnded() {
    // Where the button is now doesn't count: it may have slid away under a finger that rests.
    if (std::exchange(pressed, false)) {
        action();
    }
}

void ImageButton::drawSelf(Drawing& drawing, const Transform& place) const {
    drawing.add({Picture{pressed ? pressedFile : file()}, place, size(), opacity});
}

} // namespace engine
