#include "engine/PictureFile.hpp"

#include "engine/Platform.hpp"

#include <SDL2/SDL.h>

#include <array>
#include <map>
#include <memory>
#include <string_view>

namespace engine {
namespace {

// A PNG file begins with its signature and the length and name of its first chunk, then width and
// height.
Size readSize(const std::string& file) {
    const std::unique_ptr<SDL_RWops, decltype(&SDL_RWclose)> stream{
        SDL_RWFromFile(assetPath(file).c_str(), "rb"), SDL_RWclose};
    if (stream == nullptr) {
        log("picture", file + ": " + SDL_GetError());
        return {};
    }
    std::array<char, 16> start{};
    if (SDL_RWread(stream.get(), start.data(), start.size(), 1) != 1 ||
        std::string_view{start.data(), start.size()}.substr(1, 3) != "PNG") {
        log("picture", file + ": not a PNG file");
        return {};
    }
    const auto width = static_cast<float>(SDL_ReadBE32(stream.get()));
    const auto height = static_cast<float>(SDL_ReadBE32(stream.get()));
    return {width, height};
}

} // namespace

Size pictureSize(const std::string& file) {
    static std::map<std::string, Size> known;
    const auto found = known.find(file);
    return found != known.end() ? found->second : known[file] = readSize(file);
}

} // namespace engine
