#pragma once

#include "engine/painting/Drawing.hpp"
#include "engine/scene/Node.hpp"

#include <string>

namespace engine {

// A line of white text, as large as it needs to be.
class Label : public Node {
public:
    // The font is named by its family and its style: "Arial Bold".
    Label(const std::string& line, std::string font, float fontSize);

    void setText(const std::string& line);
    [[nodiscard]] Size size() const override { return measured; }

protected:
    void drawSelf(Drawing& drawing, const Transform& place) const override;

private:
    Text text;
    Size measured;
};

} // namespace engine
