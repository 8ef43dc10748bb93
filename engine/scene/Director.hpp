#pragma once

#include "engine/painting/Drawing.hpp"
#include "engine/scene/Scene.hpp"

namespace engine {

// Runs one scene after the other. Whoever holds the screen (a window, a Java activity, a test)
// tells it of every frame and every finger.
class Director {
public:
    // The design area is stretched over the device's frame, each axis by its own factor.
    Size designSize{1, 1};
    Size frameSize{1, 1};

    // Shows the next scene from the next frame on, through a fade through black if that takes any
    // time. Without a next scene the running one stays.
    void replaceScene(ScenePtr scene, float fadeSeconds = 0);

    // One turn of the frame loop, so many seconds after the one before.
    void frame(float seconds);
    void stopFrames();
    void startFrames();
    [[nodiscard]] Drawing drawing() const;

    // Points in pixels of the frame, y downward.
    void fingerDown(int finger, Vec2 point);
    void fingerMoved(int finger, Vec2 point);
    void fingerUp(int finger) { running->fingerUp(finger); }

    void removeTouchListeners() { running->removeTouchListeners(); }

private:
    [[nodiscard]] float frameTime(float seconds);
    [[nodiscard]] bool fading() const { return fadeTime < fadeDuration; }
    [[nodiscard]] Vec2 designPoint(Vec2 framePoint) const;
    void enterNextScene();

    ScenePtr leaving; // still drawn while the fade begins
    ScenePtr running = std::make_unique<Scene>();
    ScenePtr next;
    float nextFade = 0;
    float fadeDuration = 0;
    float fadeTime = 0;
    bool stopped = false;
    bool resumed = false;
};

} // namespace engine
