#pragma once

#include "engine/scene/Node.hpp"

#include <string>

namespace engine {

// A picture, as large as its file says.
class Sprite : public Node {
public:
    explicit Sprite(std::string file);

    [[nodiscard]] const std::string& file() const { return picture; }
    [[nodiscard]] Size size() const override { return natural; }

protected:
    void drawSelf(Drawing& drawing, const Transform& place) const override;

private:
    std::string picture;
    Size natural;
};

} // namespace engine
