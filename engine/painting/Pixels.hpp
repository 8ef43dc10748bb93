#pragma once

#include "engine/painting/Drawing.hpp"
#include "engine/painting/Surface.hpp"

namespace engine {

// The pixels of a content for a screen with so many pixels to a design unit on each axis: never
// larger than they are shown there. Null where it can't be read, which is logged.
Surface pixelsOf(const Content& content, Vec2 pixelsPerUnit);

} // namespace engine
