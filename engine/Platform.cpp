/*
 * Wraps what depends on the system: the error stream, the folder of assets, the installed fonts
 * and the folder for the program's data. Failures to read an asset or to find a data folder are
 * logged here, and the caller gets an empty optional or an unusable path instead of an exception.
 */
#include "engine/Platform.hpp"

#include <SDL2/SDL.h>
#include <dlfcn.h>
#include <fontconfig/fontconfig.h>

#include <iostream>
#include <memory>

namespace engine {

void log(std::string_view tag, std::string_view line) {
    std::string whole{tag}; // written at once, since several threads may log
    whole.append(": ").append(line).append("\n");
    std::cerr << whole;
}

std::string assetPath(const std::string& file) {
    // The assets lie beside the binary that holds this code, whoever has loaded it.
    static const std::filesystem::path folder = [] {
        Dl_info here{};
        // The address of a function in this binary leads to the binary's own file. Its name may be
        // relative, so it is made absolute once and then outlasts a change of the working folder.
        dladdr(reinterpret_cast<const void*>(&assetPath), &here);
        return std::filesystem::absolute(here.dli_fname).parent_path() / "assets";
    }();
    return folder / file;
}

std::optional<std::string> readAsset(const std::string& file) {
    std::size_t length = 0;
    SDL_RWops* stream = SDL_RWFromFile(assetPath(file).c_str(), "rb");
    // The final 1 makes SDL close the stream, also when reading fails.
    const std::unique_ptr<void, decltype(&SDL_free)> text{
        stream == nullptr ? nullptr : SDL_LoadFile_RW(stream, &length, 1), SDL_free};
    if (text == nullptr) {
        log("file", file + ": " + SDL_GetError());
        return std::nullopt;
    }
    // The length is passed along, so zero bytes within the file survive.
    return std::string{static_cast<const char*>(text.get()), length};
}

std::string fontFile(const std::string& name) {
    // Splits at the last space: "Arial Bold" asks for "Arial:style=Bold".
    const std::size_t space = name.rfind(' ');
    const std::string pattern = name.substr(0, space) + ":style=" + name.substr(space + 1);
    const std::unique_ptr<FcPattern, decltype(&FcPatternDestroy)> wanted{
        FcNameParse(reinterpret_cast<const FcChar8*>(pattern.c_str())), FcPatternDestroy};
    // Fontconfig expects both substitutions before it is asked for a match.
    FcConfigSubstitute(nullptr, wanted.get(), FcMatchPattern);
    FcDefaultSubstitute(wanted.get());
    FcResult result{};
    const std::unique_ptr<FcPattern, decltype(&FcPatternDestroy)> found{
        FcFontMatch(nullptr, wanted.get(), &result), FcPatternDestroy};
    FcChar8* file = nullptr;
    if (found == nullptr || FcPatternGetString(found.get(), FC_FILE, 0, &file) != FcResultMatch) {
        return {};
    }
    return reinterpret_cast<const char*>(file);
}

std::filesystem::path dataFolder(const std::string& program) {
    // SDL creates the folder if need be, and leaves the returned text to be freed with SDL_free.
    const std::unique_ptr<char, decltype(&SDL_free)> folder{SDL_GetPrefPath("", program.c_str()),
                                                            SDL_free};
    if (folder == nullptr) {
        log("settings", std::string{"no place to keep them: "} + SDL_GetError());
        return "/dev/null"; // no file can lie there
    }
    return folder.get();
}

} // namespace engine
