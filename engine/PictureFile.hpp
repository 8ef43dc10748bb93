#pragma once

#include "engine/Geometry.hpp"

#include <string>

namespace engine {

// The size of a picture without decoding it; nothing for one that can't be read, which is logged
// once.
Size pictureSize(const std::string& file);

} // namespace engine
