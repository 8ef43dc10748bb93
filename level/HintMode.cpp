#include "level/HintMode.hpp"

#include "app/GameState.hpp"
#include "level/BlockLook.hpp"

#include <utility>

namespace gangway {
namespace {

// The picture points to the right.
float angleOf(Direction direction) {
    switch (direction) {
    case Direction::right:
        return 0;
    case Direction::down:
        return 90;
    case Direction::left:
        return -180;
    case Direction::up:
        return -90;
    }
    return 0;
}

// How far from the ghost's position the arrow slides, to the right or down.
StepArrow kindArrowEnds(BlockKind kind) {
    switch (kind) {
    case BlockKind::horizontal2:
        return {-120, 160};
    case BlockKind::horizontal3:
        return {-200, 240};
    case BlockKind::vertical2:
        return {440, 160};
    case BlockKind::vertical3:
        return {560, 40};
    case BlockKind::keyBlock:
        return {-160, 160};
    }
    return {};
}

// The arrow's way along the axis of the block.
StepArrow wayOf(const HintScriptStep& step) {
    if (const auto* given = std::get_if<StepArrow>(&step.arrow)) {
        return *given;
    }
    auto [from, to] = kindArrowEnds(step.kind);
    if (step.direction == Direction::left || step.direction == Direction::up) {
        std::swap(from, to);
    }
    const int shift = std::get<KindArrow>(step.arrow).shift;
    const int ghost = isHorizontal(step.kind) ? step.ghost.x : step.ghost.y;
    return {ghost + from + (from < to ? -shift : shift), ghost + to};
}

// The middle of the block's row or column, as it is seen on the screen.
engine::Vec2 beside(const HintScriptStep& step, int along) {
    return onScreen(isHorizontal(step.kind) ? Position{along, step.ghost.y + 280}
                                            : Position{step.ghost.x + 40, along});
}

} // namespace

void HintMode::hintprocedure() {
    game.hint = Hints::on;
    if (hintStep >= level.hints.size()) {
        return;
    }
    const HintScriptStep& step = level.hints[hintStep];
    createsprite(step);
    createarrow(step);
}

void HintMode::release(Position released) {
    if (game.hint == Hints::off || hintBlock->position != onScreen(released)) {
        return;
    }
    ++hintStep;
    hintBlock->visible = false;
    hintArrow->visible = false;
    hintprocedure();
}

void HintMode::end() {
    if (std::exchange(game.hint, Hints::off) == Hints::on) {
        hintArrow->visible = false;
    }
}

void HintMode::createsprite(const HintScriptStep& step) {
    // The last ghost marks the exit, where the open frame says enough: it stays behind everything.
    const bool isLast = hintStep + 1 == level.hints.size();
    hintBlock = &layer.add(blockSprite(step.kind, step.ghost), isLast ? 0 : 1);
    hintBlock->opacity = 144.F / 255;
}

void HintMode::createarrow(const HintScriptStep& step) {
    using namespace engine;
    const auto [from, to] = wayOf(step);
    const Vec2 start = beside(step, from);
    const Vec2 end = beside(step, to);
    hintArrow = &layer.add(std::make_unique<Sprite>("arrow.png"), 1);
    hintArrow->position = start;
    hintArrow->rotation = angleOf(step.direction);
    hintArrow->opacity = 0;
    hintArrow->run(forever(
        sequence(wait(0.1F), fadeIn(0.1F), moveTo(end, 0.5F), fadeOut(0.1F), moveTo(start, 0))));
}

} // namespace gangway
