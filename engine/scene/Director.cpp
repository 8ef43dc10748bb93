/*
 * Drives the running scene and swaps in the next one at the start of a frame rather than when
 * asked. Until then the old scene rests but stays alive, so an action or touch handler in it may
 * ask for its own replacement. During a fade the new scene already advances, while the old one is
 * kept only to be drawn.
 */
#include "engine/scene/Director.hpp"

#include <cmath>
#include <utility>

namespace engine {

void Director::replaceScene(ScenePtr scene, float fadeSeconds) {
    if (scene == nullptr) {
        return;
    }
    next = std::move(scene);
    nextFade = fadeSeconds;
    running->rest();
}

void Director::frame(float seconds) {
    if (stopped) {
        return;
    }
    seconds = frameTime(seconds);
    if (next != nullptr) {
        enterNextScene();
        seconds = 0; // the time before belongs to the scene before
    }
    fadeTime += seconds;
    // A fade of 0 seconds is over at once, so the old scene is freed in the very frame that swaps
    // it out.
    if (!fading()) {
        leaving.reset();
    }
    running->advance(seconds);
}

void Director::stopFrames() {
    stopped = true;
    running->loseFingers();
}

void Director::startFrames() {
    stopped = false;
    resumed = true;
}

Drawing Director::drawing() const {
    Drawing drawing{designSize};
    if (!fading()) {
        running->draw(drawing, {});
        return drawing;
    }
    // The scene that leaves turns black, then the new one comes out of the black.
    const float progress = fadeTime / fadeDuration;
    const bool entered = progress >= 0.5F;
    (entered ? running : leaving)->draw(drawing, {});
    // The black's opacity: a quarter through the fade it is 0.5, halfway 1, at three quarters 0.5
    // again.
    drawing.add({Black{}, {}, designSize, entered ? 2 - 2 * progress : 2 * progress});
    if (!entered) {
        Drawing coming{designSize};
        running->draw(coming, {});
        drawing.addAhead(coming);
    }
    return drawing;
}

void Director::fingerDown(int finger, Vec2 point) {
    if (!fading()) {
        running->fingerDown(finger, designPoint(point));
    }
}

void Director::fingerMoved(int finger, Vec2 point) {
    running->fingerMoved(finger, designPoint(point));
}

float Director::frameTime(float seconds) {
    if (std::exchange(resumed, false) || std::isnan(seconds) || seconds < 0) {
        return 0;
    }
    constexpr float longest = 0.2F;
    // A long stall doesn't make things jump: 3 s count as 1/60 s, while 0.1 s stays 0.1 s.
    return seconds > longest ? 1.F / 60 : seconds;
}

Vec2 Director::designPoint(Vec2 point) const {
    // With a design of 480 x 320 on a frame of 960 x 640, the pixel (480, 160) becomes (240, 240).
    return {point.x * designSize.width / frameSize.width,
            designSize.height - point.y * designSize.height / frameSize.height};
}

void Director::enterNextScene() {
    leaving = std::move(running);
    running = std::move(next);
    fadeDuration = nextFade;
    fadeTime = 0;
}

} // namespace engine
