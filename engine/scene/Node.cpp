/*
 * Passes drawing down a tree of nodes, each placement multiplied onto its parent's, while
 * fromScreen undoes the same placements from the root down. Actions are only started and marked as
 * done here; the scene advances them and later drops the marked ones, so an action may stop
 * itself.
 */
#include "engine/scene/Node.hpp"

#include "engine/painting/Drawing.hpp"

#include <algorithm>
#include <cmath>
#include <numbers>
#include <utility>

namespace engine {

Rect Node::boundingBox() const { return placement().boxAround(size()); }

Vec2 Node::fromScreen(Vec2 point) const {
    return placement().inverse()(parent == nullptr ? point : parent->fromScreen(point));
}

Node::ActionId Node::run(ActionPtr action) {
    action->start(*this);
    const auto id = ActionId{++actionsRun};
    // Held by pointer, so that an action may run another on this node: the list may move, but the
    // entries the scene is working through don't.
    actions.push_back(std::make_unique<Running>(Running{id, std::move(action)}));
    return id;
}

void Node::stop(ActionId action) {
    for (const auto& running : actions) {
        running->done |= running->id == action;
    }
}

void Node::stopActions() {
    for (const auto& running : actions) {
        running->done = true;
    }
}

void Node::draw(Drawing& drawing, const Transform& parentPlace) const {
    if (!visible) {
        return;
    }
    const Transform place = parentPlace * placement();
    drawSelf(drawing, place);
    for (const std::string& file : picturesAhead) {
        drawing.addAhead(Picture{file});
    }
    for (const Child& kid : kids) {
        kid.node->draw(drawing, place);
    }
}

Transform Node::placement() const {
    const float angle = rotation * std::numbers::pi_v<float> / 180;
    // At 90 degrees the x axis becomes (0, -1), which is clockwise with y upward.
    const Vec2 xAxis = Vec2{std::cos(angle), -std::sin(angle)} * scale.x;
    const Vec2 yAxis = Vec2{std::sin(angle), std::cos(angle)} * scale.y;
    const auto [width, height] = size();
    // Unturned and unscaled, a node of 100 x 40 with its middle at (200, 100) gets the origin
    // (150, 80).
    const Vec2 pinned = xAxis * (anchor.x * width) + yAxis * (anchor.y * height);
    return {xAxis, yAxis, position - pinned};
}

void Node::insert(std::unique_ptr<Node> child, int order) {
    child->parent = this;
    // Orders 0, 0, 1 take a new 0 at index 2, behind its equals in the list and so in front on the
    // screen.
    const auto inFront = std::ranges::upper_bound(kids, order, {}, &Child::order);
    kids.insert(inFront, {order, std::move(child)});
}

} // namespace engine
