#include "engine/device/DataFolder.hpp"

#include "engine/device/Log.hpp"

#include <SDL2/SDL.h>
#include <fcntl.h>
#include <sys/file.h>

#include <memory>

namespace engine {

std::filesystem::path dataFolder(const std::string& program) {
    const std::unique_ptr<char, decltype(&SDL_free)> folder{SDL_GetPrefPath("", program.c_str()),
                                                            SDL_free};
    if (folder == nullptr) {
        log("settings", std::string{"no place to keep them: "} + SDL_GetError());
        return "/dev/null"; // no file can lie there
    }
    return folder.get();
}

bool isPlayedElsewhere(const std::string& program) {
    // The lock is held as long as the process lives.
    const std::filesystem::path file = dataFolder(program) / "lock";
    const int lock = open(file.c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0644);
    return lock >= 0 && flock(lock, LOCK_EX | LOCK_NB) != 0;
}

} // namespace engine
