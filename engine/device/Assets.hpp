#pragma once

#include <filesystem>
#include <optional>
#include <string>
#include <string_view>

// All that differs from one kind of device to another.
namespace engine {

// The same line is logged only once.
void log(std::string_view tag, std::string_view line);

// Where a picture, sound or map of that name lies.
std::string assetPath(const std::string& file);

// The same, but only if an ordinary file lies there: a pipe or a device may never end. Anything
// else is logged.
std::optional<std::string> findAsset(const std::string& file);

// The whole text of such a file; nothing for one that can't be read, which is logged.
std::optional<std::string> readAsset(const std::string& file);

// The installed font that comes nearest to a name like "Arial Bold".
std::string fontFile(const std::string& name);

// Whether another process plays the program with the same data.
bool isPlayedElsewhere(const std::string& program);

// Where the system wants this program's data.
std::filesystem::path dataFolder(const std::string& program);

} // namespace engine
