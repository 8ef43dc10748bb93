#include "engine/Platform.hpp"

#include <SDL2/SDL.h>
#include <dlfcn.h>

#include <iostream>

namespace engine {

void log(std::string_view tag, std::string_view line) { std::cerr << tag << ": " << line << '\n'; }

std::string assetPath(const std::string& file) {
    // The assets lie beside the binary that holds this code, whoever has loaded it.
    static const std::filesystem::path folder = [] {
        Dl_info here{};
        dladdr(reinterpret_cast<const void*>(&assetPath), &here);
        return std::filesystem::absolute(here.dli_fname).parent_path() / "assets";
    }();
    return folder / file;
}

std::filesystem::path dataFolder(const std::string& program) {
    const std::unique_ptr<char, decltype(&SDL_free)> folder{SDL_GetPrefPath("", program.c_str()),
                                                            SDL_free};
    if (folder == nullptr) {
        log("settings", std::string{"no place to keep them: "} + SDL_GetError());
        return "/dev/null"; // no file can lie there
    }
    return folder.get();
}

} // namespace engine
