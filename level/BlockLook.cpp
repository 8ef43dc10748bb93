/*
 * Picks the picture file and anchor that belong to a block's kind and builds a sprite from them at
 * the block's board position.
 */
#include "level/BlockLook.hpp"

#include <string>

namespace gangway {
namespace {

struct Look {
    std::string file;
    engine::Vec2 anchor;
};

Look lookOf(BlockKind kind) {
    switch (kind) {
    case BlockKind::horizontal2:
        return {"blocks_480_240.png", {0.4F, -0.66F}};
    case BlockKind::horizontal3:
        return {"blocks_720_240.png", {0.434F, -0.66F}};
    case BlockKind::vertical2:
        return {"blocks_240_480.png", {0.3F, -0.08F}};
    case BlockKind::vertical3:
        return {"blocks_240_720.png", {0.3F, 0.113F}};
    case BlockKind::keyBlock:
        return {"release_480_240.png", {0.4F, -0.66F}};
    }
    return {};
}

} // namespace

std::unique_ptr<engine::Sprite> blockSprite(BlockKind kind, Position position) {
    const auto [file, anchor] = lookOf(kind);
    auto sprite = std::make_unique<engine::Sprite>(file);
    sprite->anchor = anchor;
    // onScreen only turns whole units into floats, so the anchor alone carries the offset between
    // board and screen.
    sprite->position = onScreen(position);
    return sprite;
}

} // namespace gangway
