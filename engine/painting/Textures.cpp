/*
 * Keeps textures by content, each filled in two steps: a future delivers the pixels, then the
 * render thread turns them into a texture. Contents needed now are computed on the spot, pictures
 * expected soon on other threads, and both share one map. Every use stamps an entry with the
 * current frame number, by which the end of a frame decides what to drop.
 */
#include "engine/painting/Textures.hpp"

#include "engine/device/Log.hpp"

#include <algorithm>
#include <chrono>
#include <numeric>
#include <string>
#include <variant>

namespace engine {
namespace {

// Room for 16 textures of 1024 by 1024 pixels at four bytes each.
constexpr std::size_t mostBytes = 64 << 20;

bool isReady(const std::future<Surface>& pixels) {
    // An empty future must not be waited on, so that is tested first. A deferred one doesn't count
    // as ready.
    return pixels.valid() && pixels.wait_for(std::chrono::seconds{0}) == std::future_status::ready;
}

std::string nameOf(const Content& content) {
    const Picture* picture = std::get_if<Picture>(&content);
    return picture != nullptr ? picture->file : "a label";
}

} // namespace

SDL_Texture* Textures::of(const Content& content) {
    Entry& entry = entryOf(content, std::launch::deferred);
    // Waits if a background job is still at work on it. Once the pixels are taken the future is
    // empty, so a content that failed stays null and isn't tried in each frame.
    if (entry.pixels.valid()) {
        makeTexture(content, entry);
    }
    return entry.texture.get();
}

void Textures::prepare(const std::vector<Content>& ahead) {
    bool hasMadeOne = false;
    for (const Content& content : ahead) {
        if (!std::holds_alternative<Picture>(content)) {
            continue; // fonts may be used by one thread only
        }
        // Comes before the limit of one texture, so that all pictures ahead are started and
        // stamped even when no more textures are made in this call.
        Entry& entry = entryOf(content, std::launch::async);
        if (!hasMadeOne && isReady(entry.pixels)) {
            makeTexture(content, entry);
            hasMadeOne = true;
        }
    }
}

void Textures::setScale(Vec2 pixelsPerUnit) {
    if (scale != pixelsPerUnit) {
        scale = pixelsPerUnit;
        // Dropping the future of a running job waits for that job to end.
        entries.clear();
    }
}

void Textures::endFrame() {
    const auto addBytes = [](std::size_t sum, const auto& each) { return sum + each.second.bytes; };
    std::size_t bytes = std::accumulate(entries.begin(), entries.end(), std::size_t{0}, addBytes);
    while (bytes > mostBytes) {
        const auto oldest = std::ranges::min_element(
            entries, {}, [](const auto& each) { return each.second.lastFrame; });
        // If even the oldest was used in this frame, all were. Then the limit gives way, rather
        // than the textures being made anew in every frame.
        if (oldest->second.lastFrame == frame) {
            break;
        }
        bytes -= oldest->second.bytes;
        entries.erase(oldest);
    }
    ++frame;
}

Textures::Entry& Textures::entryOf(const Content& content, std::launch when) {
    const auto [entry, isNew] = entries.try_emplace(content);
    if (isNew) {
        // The job gets its own copies of content and scale, so it doesn't depend on the caller's
        // list.
        entry->second.pixels = std::async(when, pixelsOf, content, scale);
    }
    entry->second.lastFrame = frame;
    return entry->second;
}

void Textures::makeTexture(const Content& content, Entry& entry) {
    const Surface surface = entry.pixels.get();
    if (surface == nullptr) {
        return;
    }
    entry.texture.reset(SDL_CreateTextureFromSurface(&renderer, surface.get()));
    if (entry.texture == nullptr) {
        log("picture", nameOf(content) + ": no room on the graphics card: " + SDL_GetError());
        return;
    }
    SDL_SetTextureScaleMode(entry.texture.get(), SDL_ScaleModeLinear);
    entry.bytes = static_cast<std::size_t>(surface->w) * static_cast<std::size_t>(surface->h) * 4;
}

} // namespace engine
