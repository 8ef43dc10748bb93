/*
 * Follows one finger from touch to lift. Going down on the button claims the finger, moving
 * updates whether it is still over the button, and lifting or cancelling lets it go. Other fingers
 * are ignored by their number.
 */
#include "engine/Menu.hpp"

#include "engine/Drawing.hpp"

#include <utility>

namespace engine {

ImageButton::ImageButton(const std::string& file, std::string pressedFile)
    : Sprite{file}, pressedFile{std::move(pressedFile)} {}

bool ImageButton::touchBegan(const Touch& touch) {
    if (!enabled || !covers(touch.point)) {
        return false;
    }
    finger = touch.finger;
    pressed = true;
    return true;
}

void ImageButton::touchMoved(const Touch& touch) {
    if (finger == touch.finger) {
        // A finger that slides off and comes back presses the button again.
        pressed = covers(touch.point);
    }
}

void ImageButton::touchEnded(const Touch& touch) {
    const bool lifted =
        finger == touch.finger && pressed; // a button may slide away under a finger that rests
    // This clears what lifted is computed from, so it comes second. It still precedes the action,
    // which thus finds the button released.
    touchCancelled(touch);
    if (lifted) {
        action();
    }
}

void ImageButton::touchCancelled(const Touch& touch) {
    if (finger == touch.finger) {
        finger.reset();
        pressed = false;
    }
}

void ImageButton::drawSelf(Drawing& drawing, const Transform& place) const {
    drawing.add({Picture{pressed ? pressedFile : file()}, place, size(), opacity});
}

} // namespace engine
