#pragma once

#include <optional>
#include <string>

// The files that come with the program.
namespace engine {

// Where a picture, sound or map of that name lies.
std::string assetPath(const std::string& file);

// The same, but only if an ordinary file lies there: a pipe or a device may never end. Anything
// else is logged.
std::optional<std::string> findAsset(const std::string& file);

// The whole text of such a file; nothing for one that can't be read, which is logged.
std::optional<std::string> readAsset(const std::string& file);

} // namespace engine
