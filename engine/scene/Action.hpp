#pragma once

#include "engine/painting/Geometry.hpp"

#include <functional>
#include <memory>
#include <optional>
#include <utility>
#include <vector>

namespace engine {

class Node;

// Something that a node does over time. Game code makes actions with the functions below and hands
// them to Node::run.
class Action {
public:
    Action() = default;
    Action(const Action&) = delete;
    Action& operator=(const Action&) = delete;
    virtual ~Action() = default;

    virtual void start(Node& node) = 0;
    // Gives back the time left over once the action has come to its end, and nothing before.
    virtual std::optional<float> advance(float seconds) = 0;
};

using ActionPtr = std::unique_ptr<Action>;

ActionPtr wait(float seconds);
// Steps after a call still run in its frame, even if it has left the scene.
ActionPtr call(std::function<void()> function);
ActionPtr everyFrame(std::function<void(float seconds)> function);

ActionPtr moveTo(Vec2 target, float seconds);
ActionPtr moveBy(Vec2 distance, float seconds);
ActionPtr scaleTo(Vec2 scale, float seconds);
ActionPtr scaleBy(float factor, float seconds);
ActionPtr fadeIn(float seconds);
ActionPtr fadeOut(float seconds);
// Hidden for the first half of the time, shown for the second.
ActionPtr blink(float seconds);

ActionPtr forever(ActionPtr action);
ActionPtr inOrder(std::vector<ActionPtr> steps);

template <class... Steps>
ActionPtr sequence(Steps... steps) {
    std::vector<ActionPtr> all;
    (all.push_back(std::move(steps)), ...);
    return inOrder(std::move(all));
}

} // namespace engine
