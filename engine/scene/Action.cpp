/*
 * Builds the actions that change a node over time. An action is started on a node and then
 * advanced by the seconds of each frame; it returns nothing while it goes on, and the time left
 * over once it is done. The combining actions hand that remainder to whatever comes next, so that
 * chains keep exact time at any frame rate. Nodes are held by reference or pointer, so a node must
 * outlive the actions running on it.
 */
#include "engine/scene/Action.hpp"

#include "engine/scene/Node.hpp"

#include <cmath>
#include <utility>

namespace engine {
namespace {

// Exact at both ends, so that a node arrives where it was sent.
Vec2 between(Vec2 from, Vec2 to, float progress) {
    return {std::lerp(from.x, to.x, progress), std::lerp(from.y, to.y, progress)};
}

// Shows the node as it is at a progress from 0 to 1.
using Progress = std::function<void(float progress)>;

// Begin runs at each start and captures the node as it is then, not as it was when the action was
// created. That is what lets the same action be repeated from a new position.
class TimedAction : public Action {
public:
    using Begin = std::function<Progress(Node&)>;

    TimedAction(float seconds, Begin begin) : duration{seconds}, begin{std::move(begin)} {}

    void start(Node& node) override {
        elapsed = 0;
        progress = begin(node);
        progress(0);
    }

    std::optional<float> advance(float seconds) override {
        elapsed += seconds;
        // With a duration of 1 and 0.9 elapsed, a frame of 0.3 shows the end state and returns
        // about 0.2. A duration of 0 ends in the first advance without being divided by.
        if (elapsed < duration) {
            progress(elapsed / duration);
            return std::nullopt;
        }
        progress(1);
        return elapsed - duration;
    }

private:
    float duration;
    float elapsed = 0;
    Begin begin;
    Progress progress;
};

// Has no state of its own to reset, so a restart is free. The function's result decides whether it
// is done.
class FunctionAction : public Action {
public:
    using Function = std::function<std::optional<float>(float seconds)>;

    explicit FunctionAction(Function function) : function{std::move(function)} {}
    void start(Node& /*node*/) override {}
    std::optional<float> advance(float seconds) override { return function(seconds); }

private:
    Function function;
};

// Needs at least one step, since the start takes the first unasked. After the end it must be
// started again before it is advanced, because the index then stands behind the last step.
class Sequence : public Action {
public:
    explicit Sequence(std::vector<ActionPtr> steps) : steps{std::move(steps)} {}

    void start(Node& target) override {
        node = &target;
        current = 0;
        steps.front()->start(target);
    }

    std::optional<float> advance(float seconds) override {
        std::optional<float> left = steps[current]->advance(seconds);
        // Several steps may finish within one frame. If a wait of 0.5 is advanced by 0.7, the next
        // step starts at once and already gets 0.2.
        while (left && ++current < steps.size()) {
            steps[current]->start(*node);
            left = steps[current]->advance(*left);
        }
        return left;
    }

private:
    std::vector<ActionPtr> steps;
    std::size_t current = 0;
    Node* node = nullptr;
};

// Never reports an end, so a step placed after it in a sequence isn't reached.
class Forever : public Action {
public:
    explicit Forever(ActionPtr action) : action{std::move(action)} {}

    void start(Node& target) override {
        node = &target;
        action->start(target);
    }

    std::optional<float> advance(float seconds) override {
        // A round of 0.5 in a frame of 1.2 leaves 0.7, then 0.2, which goes into the third round.
        while (const std::optional<float> left = action->advance(seconds)) {
            action->start(*node);
            // A round that takes no time waits for the next frame, or it would never end.
            if (*left == seconds) {
                break;
            }
            seconds = *left;
        }
        return std::nullopt;
    }

private:
    ActionPtr action;
    Node* node = nullptr;
};

ActionPtr timed(float seconds, TimedAction::Begin begin) {
    return std::make_unique<TimedAction>(seconds, std::move(begin));
}

ActionPtr fadeTo(float opacity, float seconds) {
    return timed(seconds, [opacity](Node& node) {
        // The starting opacity is copied here, at the start, while the node is held by reference.
        return [&node, opacity, from = node.opacity](float progress) {
            node.opacity = std::lerp(from, opacity, progress);
        };
    });
}

} // namespace

ActionPtr wait(float seconds) {
    // Changes nothing; only the duration counts.
    return timed(seconds, [](Node&) { return [](float) {}; });
}

ActionPtr call(std::function<void()> function) {
    return std::make_unique<FunctionAction>([function = std::move(function)](float seconds) {
        function();
        // Hands back all the time it was given, so a sequence goes on to its next step in the same
        // frame.
        return std::optional{seconds};
    });
}

ActionPtr everyFrame(std::function<void(float)> function) {
    return std::make_unique<FunctionAction>([function = std::move(function)](float seconds) {
        function(seconds);
        // The empty result means that it isn't done, so it runs until its owner drops it.
        return std::optional<float>{};
    });
}

ActionPtr moveTo(Vec2 target, float seconds) {
    return timed(seconds, [target](Node& node) {
        return [&node, target, from = node.position](float progress) {
            // Sets the position outright, so what others do to it meanwhile is overwritten.
            node.position = between(from, target, progress);
        };
    });
}

ActionPtr moveBy(Vec2 distance, float seconds) {
    return timed(seconds, [distance](Node& node) {
        // What others have moved the node by meanwhile stays, so moves side by side add up.
        return
            [&node, distance, from = node.position, last = node.position](float progress) mutable {
                // Takes in whatever moved the node since the last call. With a distance of 100
                // from 0, the node is at 50 halfway; if another action pushes it to 60, the start
                // becomes 10, and at a progress of 0.6 the node is at 70.
                from = from + (node.position - last);
                last = node.position = from + distance * progress;
            };
    });
}

ActionPtr scaleTo(Vec2 scale, float seconds) {
    return timed(seconds, [scale](Node& node) {
        return [&node, scale, from = node.scale](float progress) {
            node.scale = between(from, scale, progress);
        };
    });
}

ActionPtr scaleBy(float factor, float seconds) {
    return timed(seconds, [factor](Node& node) {
        return [&node, factor, from = node.scale](float progress) {
            // The factor applies to the scale found at the start: doubling twice in a row takes 1
            // to 2 and then to 4.
            node.scale = between(from, from * factor, progress);
        };
    });
}

ActionPtr fadeIn(float seconds) { return fadeTo(1, seconds); }

ActionPtr fadeOut(float seconds) { return fadeTo(0, seconds); }

ActionPtr blink(float seconds) {
    return timed(seconds, [](Node& node) {
        // Hidden for the first half and shown for the second, so it ends visible, even if the node
        // was hidden before.
        return [&node](float progress) { node.visible = progress >= 0.5F; };
    });
}

ActionPtr forever(ActionPtr action) { return std::make_unique<Forever>(std::move(action)); }

ActionPtr inOrder(std::vector<ActionPtr> steps) {
    return std::make_unique<Sequence>(std::move(steps));
}

} // namespace engine
