/*
 * Turns SDL's touch events into the finger calls of a Director, with the mouse taken as one more
 * finger.
 */
#include "engine/host/Touches.hpp"

namespace engine {
namespace {

int fingerOf(const SDL_TouchFingerEvent& touch) {
    // The mouse gets a number of its own, -1, whatever finger id SDL puts in its event.
    return touch.touchId == SDL_MOUSE_TOUCHID ? -1 : static_cast<int>(touch.fingerId);
}

Vec2 pointOf(const SDL_TouchFingerEvent& touch, Size frame) {
    // SDL gives positions as shares of the window, counted downward: 0.5 across a frame 1536 wide
    // becomes 768.
    return {touch.x * frame.width, touch.y * frame.height};
}

} // namespace

void takeMouseAsFinger() {
    SDL_SetHint(SDL_HINT_MOUSE_TOUCH_EVENTS, "1");
    SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
}

void passOnTouch(const SDL_Event& event, Director& director) {
    const SDL_TouchFingerEvent& touch = event.tfinger;
    if (event.type == SDL_FINGERDOWN) {
        director.fingerDown(fingerOf(touch), pointOf(touch, director.frameSize));
    } else if (event.type == SDL_FINGERMOTION) {
        director.fingerMoved(fingerOf(touch), pointOf(touch, director.frameSize));
    } else if (event.type == SDL_FINGERUP) {
        director.fingerUp(fingerOf(touch));
    }
}

} // namespace engine
