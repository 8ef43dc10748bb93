#include "engine/device/Assets.hpp"

#include <SDL2/SDL.h>
#include <dlfcn.h>
#include <fcntl.h>
#include <fontconfig/fontconfig.h>
#include <sys/file.h>

#include <cerrno>
#include <fstream>
#include <iostream>
#include <memory>
#include <mutex>
#include <set>
#include <sstream>
#include <system_error>

namespace engine {

void log(std::string_view tag, std::string_view line) {
    static std::mutex oneAtATime;
    static std::set<std::string> said;
    const std::string whole = std::string{tag}.append(": ").append(line).append("\n");
    const std::lock_guard lock{oneAtATime};
    if (said.insert(whole).second) {
        std::cerr << whole;
    }
}

std::string assetPath(const std::string& file) {
    // The assets lie beside the binary that holds this code, whoever has loaded it.
    static const std::filesystem::path folder = [] {
        Dl_info here{};
        dladdr(reinterpret_cast<const void*>(&assetPath), &here);
        return std::filesystem::absolute(here.dli_fname).parent_path() / "assets";
    }();
    return folder / file;
}

std::optional<std::string> findAsset(const std::string& file) {
    std::string path = assetPath(file);
    std::error_code failure;
    if (!std::filesystem::is_regular_file(path, failure)) {
        log("file", file + ": " + (failure ? failure.message() : "not an ordinary file"));
        return std::nullopt;
    }
    return path;
}

std::optional<std::string> readAsset(const std::string& file) {
    const std::optional<std::string> path = findAsset(file);
    if (!path) {
        return std::nullopt;
    }
    std::ifstream input{*path};
    std::ostringstream text;
    text << input.rdbuf();
    if (!input.is_open() || text.bad()) {
        log("file", file + ": " + std::generic_category().message(errno));
        return std::nullopt;
    }
    return text.str();
}

std::string fontFile(const std::string& name) {
    const std::size_t space = name.rfind(' ');
    const std::string pattern = name.substr(0, space) + ":style=" + name.substr(space + 1);
    const std::unique_ptr<FcPattern, decltype(&FcPatternDestroy)> wanted{
        FcNameParse(reinterpret_cast<const FcChar8*>(pattern.c_str())), FcPatternDestroy};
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

bool isPlayedElsewhere(const std::string& program) {
    // The lock is held as long as the process lives.
    const std::filesystem::path file = dataFolder(program) / "lock";
    const int lock = open(file.c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0644);
    return lock >= 0 && flock(lock, LOCK_EX | LOCK_NB) != 0;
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
