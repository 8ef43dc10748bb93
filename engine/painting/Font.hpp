#pragma once

#include "engine/painting/Drawing.hpp"
#include "engine/painting/Surface.hpp"

namespace engine {

// The size of a line of text in design units; nothing without its font.
Size textSize(const Text& text);

// The line in white, so many pixels to a design unit.
Surface renderText(const Text& text, float pixelsPerUnit);

} // namespace engine
