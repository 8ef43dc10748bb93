/*
 * Finds and reads the files in the assets folder. The three functions build on each other:
 * assetPath only makes a path and checks nothing, findAsset makes sure of an ordinary file, and
 * readAsset loads its text.
 */
#include "engine/device/Assets.hpp"

#include "engine/device/Log.hpp"

#include <dlfcn.h>

#include <cerrno>
#include <filesystem>
#include <fstream>
#include <sstream>
#include <system_error>

namespace engine {

std::string assetPath(const std::string& file) {
    // The assets lie beside the binary that holds this code, whoever has loaded it.
    static const std::filesystem::path folder = [] {
        // Asking for the address of this very function gives the library it was linked into, even
        // if another program has loaded that.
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
    // An empty file sets only the fail bit on text, so bad() is asked and an empty file counts as
    // read.
    if (!input.is_open() || text.bad()) {
        log("file", file + ": " + std::generic_category().message(errno));
        return std::nullopt;
    }
    return text.str();
}

} // namespace engine
