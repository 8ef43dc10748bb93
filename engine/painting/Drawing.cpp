/*
 * Sorts what a frame wants to draw into two lists: what is seen now, in the order it was added,
 * and contents worth preparing because they may be seen soon. Whatever fits neither is dropped.
 */
#include "engine/painting/Drawing.hpp"

#include <utility>

namespace engine {
namespace {

// Whether the box reaches into the area, widened by a margin on every side.
bool reaches(const Rect& box, Size area, Size margin) {
    return box.corner.x < area.width + margin.width &&
           box.corner.x + box.size.width > -margin.width &&
           box.corner.y < area.height + margin.height &&
           box.corner.y + box.size.height > -margin.height;
}

} // namespace

void Drawing::add(Drawn drawn) {
    if (drawn.size.width <= 0 || drawn.size.height <= 0) {
        return;
    }
    const Rect box = drawn.place.boxAround(drawn.size);
    // A box that only touches the edge isn't seen. Something fully transparent fails here too, but
    // is still noted as coming soon.
    if (drawn.opacity > 0 && reaches(box, area, {})) {
        visible.push_back(std::move(drawn));
    } else if (reaches(box, area, area)) {
        // The margin is one whole area on each side: with an area 100 wide, a box starting at 150
        // is noted, one starting at 250 is not.
        soon.push_back(std::move(drawn.content));
    }
}

void Drawing::addAhead(const Drawing& other) {
    for (const Drawn& drawn : other.visible) {
        soon.push_back(drawn.content);
    }
}

} // namespace engine
