#pragma once

#include <filesystem>
#include <string>
#include <string_view>

// All that differs from one kind of device to another.
namespace engine {

void log(std::string_view tag, std::string_view line);

// Where a picture, sound or map of that name lies.
std::string assetPath(const std::string& file);

// Where the system wants this program's data.
std::filesystem::path dataFolder(const std::string& program);

} // namespace engine
