#pragma once

#include "engine/painting/Pixels.hpp"

#include <future>
#include <map>
#include <vector>

namespace engine {

// The pictures on the graphics card. Each is made when it is first needed and shared by all who
// show it; those not seen for longest go when they take too much room.
class Textures {
public:
    explicit Textures(SDL_Renderer& renderer) : renderer{renderer} {}

    // Null for what can't be read, and if the graphics card has no room.
    SDL_Texture* of(const Content& content);
    // Makes the pixels ready in the background. Each call makes at most one texture of those that
    // have become ready, so that no frame has much to do.
    void prepare(const std::vector<Content>& ahead);

    // The scale for which textures are made. Those of another scale go.
    void setScale(Vec2 pixelsPerUnit);
    [[nodiscard]] Vec2 madeFor() const { return scale; }
    void endFrame();

private:
    struct TextureDeleter {
        void operator()(SDL_Texture* texture) const { SDL_DestroyTexture(texture); }
    };
    struct Entry {
        std::future<Surface> pixels; // until the texture is made
        std::unique_ptr<SDL_Texture, TextureDeleter> texture;
        std::size_t bytes = 0;
        unsigned lastFrame = 0;
    };

    Entry& entryOf(const Content& content, std::launch when);
    void makeTexture(const Content& content, Entry& entry);

    SDL_Renderer& renderer;
    Vec2 scale{1, 1};
    std::map<Content, Entry> entries;
    unsigned frame = 0;
};

} // namespace engine
