#pragma once

#include <filesystem>
#include <string>

namespace engine {

// Where the system wants this program's data.
std::filesystem::path dataFolder(const std::string& program);

// Whether another process plays the program with the same data.
bool isPlayedElsewhere(const std::string& program);

} // namespace engine
