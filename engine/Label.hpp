#pragma once

#include "engine/Node.hpp"

#include <string>

namespace engine {

// A line of white text, as large as it needs to be.
class Label : public Node {
public:
    // The font is named by its family and its style: "Arial Bold".
    Label(std::string text, std::string font, float fontSize);

    std::string text;

    [[nodiscard]] Size size() const override;

protected:
    void drawSelf(Drawing& drawing, const Transform& place) const override;

private:
    std::string font;
    float fontSize;
};

} // namespace engine
