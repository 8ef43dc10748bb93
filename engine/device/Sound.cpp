#include "engine/device/Sound.hpp"

#include "engine/device/Assets.hpp"
#include "engine/device/Log.hpp"

#include <SDL2/SDL_mixer.h>

#include <map>

namespace engine {
namespace {

bool isOpen = false;

// Null for a file that can't be played, which is logged once.
Mix_Chunk* effectOf(const std::string& file) {
    static std::map<std::string, Mix_Chunk*> effects;
    const auto [effect, isNew] = effects.try_emplace(file);
    if (isNew) {
        SDL_RWops* stream = SDL_RWFromFile(assetPath(file).c_str(), "rb");
        effect->second = stream == nullptr ? nullptr : Mix_LoadWAV_RW(stream, 1);
        if (effect->second == nullptr) {
            log("sound", file + ": " + SDL_GetError());
        }
    }
    return effect->second;
}

} // namespace

void openSound() {
    constexpr int shortBuffer = 512; // heard some 12 ms after the finger has moved
    isOpen = Mix_OpenAudio(48000, MIX_DEFAULT_FORMAT, 2, shortBuffer) == 0;
    if (!isOpen) {
        log("sound", std::string{"no device, playing silently: "} + Mix_GetError());
    }
}

void playEffect(const std::string& file) {
    if (!isOpen) {
        return;
    }
    if (Mix_Chunk* effect = effectOf(file)) {
        Mix_PlayChannel(-1, effect, 0);
    }
}

} // namespace engine
