#pragma once

#include <string_view>

namespace engine {

// The same line is logged only once.
void log(std::string_view tag, std::string_view line);

} // namespace engine
