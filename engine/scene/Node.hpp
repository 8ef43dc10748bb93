#pragma once

#include "engine/painting/Geometry.hpp"
#include "engine/scene/Action.hpp"

#include <concepts>
#include <memory>
#include <string>
#include <utility>
#include <vector>

namespace engine {

class Drawing;

// Something that stands on the screen, with all that it carries. A node owns its children; they
// live until their scene ends.
class Node {
public:
    Node() = default;
    Node(const Node&) = delete;
    Node& operator=(const Node&) = delete;
    virtual ~Node() = default;

    Vec2 position;
    Vec2 anchor{0.5F, 0.5F}; // the point that lies on the position, as a fraction of the size
    Vec2 scale{1, 1};
    float rotation = 0; // degrees, clockwise
    float opacity = 1;  // of the node itself, not of its children
    bool visible = true;
    std::vector<std::string> picturesAhead; // made ready while the node is shown, for what follows

    [[nodiscard]] virtual Size size() const { return {}; }
    // The area that the node covers, in its parent's coordinates.
    [[nodiscard]] Rect boundingBox() const;
    [[nodiscard]] Vec2 fromScreen(Vec2 point) const;

    // Children with a higher order are drawn in front; among equals the one added last.
    template <std::derived_from<Node> Child>
    Child& add(std::unique_ptr<Child> child, int order = 0) {
        Child& added = *child;
        insert(std::move(child), order);
        return added;
    }

    // Actions run side by side. One that is stopped leaves the node as it is at that moment.
    enum class ActionId : unsigned {};
    ActionId run(ActionPtr action);
    void stop(ActionId action);
    void stopActions();

    // A finger goes to the topmost node that takes it, which then hears of it until it is lifted or
    // another one goes down on the node. Points are in the node's own coordinates.
    virtual bool touchBegan(Vec2 /*point*/) { return false; }
    virtual void touchMoved(Vec2 /*point*/) {}
    virtual void touchEnded() {}
    virtual void touchCancelled() {}

    void draw(Drawing& drawing, const Transform& parent) const;

protected:
    [[nodiscard]] virtual Transform placement() const;
    virtual void drawSelf(Drawing& /*drawing*/, const Transform& /*place*/) const {}

private:
    friend class Scene;

    struct Child {
        int order;
        std::unique_ptr<Node> node;
    };
    struct Running {
        ActionId id;
        ActionPtr action;
        bool done = false;
    };

    void insert(std::unique_ptr<Node> child, int order);

    Node* parent = nullptr;
    std::vector<Child> kids;
    std::vector<std::unique_ptr<Running>> actions;
    unsigned actionsRun = 0;
    bool deaf = false;
};

} // namespace engine
