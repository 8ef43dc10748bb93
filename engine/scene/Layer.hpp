#pragma once

#include "engine/scene/Node.hpp"

namespace engine {

// A node as large as the design area. It stands on its lower left corner and scales about its
// centre.
class Layer : public Node {
public:
    Layer();
    [[nodiscard]] Size size() const override { return area; }

protected:
    [[nodiscard]] Transform placement() const override;

private:
    Size area;
};

// Buttons stand on a layer of their own, which moves and scales them together.
using Menu = Layer;

} // namespace engine
