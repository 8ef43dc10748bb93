#pragma once

#include "engine/painting/Geometry.hpp"
#include "engine/painting/Surface.hpp"

#include <string>

// Pictures are PNG files. For one that can't be read there is nothing, which is logged once.
namespace engine {

// Known without decoding the picture.
Size pictureSize(const std::string& file);

Surface decodePicture(const std::string& file);

} // namespace engine
