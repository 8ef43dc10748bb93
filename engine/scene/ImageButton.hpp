#pragma once

#include "engine/scene/Sprite.hpp"

#include <functional>

namespace engine {

// A picture that acts when the finger that went down on it is lifted without having left it.
class ImageButton : public Sprite {
public:
    explicit ImageButton(const std::string& file) : ImageButton{file, file} {}
    ImageButton(const std::string& file, std::string pressedFile);

    std::function<void()> action = [] {};
    bool enabled = true;

    bool touchBegan(Vec2 point) override;
    void touchMoved(Vec2 point) override;
    void touchEnded() override;
    void touchCancelled() override { pressed = false; }

protected:
    void drawSelf(Drawing& drawing, const Transform& place) const override;

private:
    [[nodiscard]] bool covers(Vec2 point) const { return Rect{{}, size()}.contains(point); }

    std::string pressedFile;
    bool pressed = false; // the finger that went down on the button is still on it
};

} // namespace engine
