#pragma once

#include <string>

namespace engine {

// The installed font that comes nearest to a name like "Arial Bold".
std::string fontFile(const std::string& name);

} // namespace engine
