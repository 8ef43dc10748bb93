#pragma once

#include "engine/Layer.hpp"
#include "engine/Sprite.hpp"

#include <functional>
#include <optional>

namespace engine {

// A picture that acts when the finger that went down on it is lifted without having left it.
class ImageButton : public Sprite {
public:
    explicit ImageButton(const std::string& file) : ImageButton{file, file} {}
    ImageButton(const std::string& file, std::string pressedFile);

    std::function<void()> action = [] {};
    bool enabled = true;

    bool touchBegan(const Touch& touch) override;
    void touchMoved(const Touch& touch) override;
    void touchEnded(const Touch& touch) override;
    void touchCancelled(const Touch& touch) override;

protected:
    void drawSelf(Drawing& drawing, const Transform& place) const override;

private:
    [[nodiscard]] bool covers(Vec2 point) const { return Rect{{}, size()}.contains(point); }

    std::string pressedFile;
    std::optional<int> finger; // the one that went down on the button last
    bool pressed = false;
};

// Buttons stand on a layer of their own, which moves and scales them together.
using Menu = Layer;

} // namespace engine
