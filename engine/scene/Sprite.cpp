/*
 * Looks up the picture's size once; picture is declared before natural, so it is already set when
 * pictureSize reads it.
 */
#include "engine/scene/Sprite.hpp"

#include "engine/painting/Drawing.hpp"
#include "engine/painting/PictureFile.hpp"

#include <utility>

namespace engine {

Sprite::Sprite(std::string file) : picture{std::move(file)}, natural{pictureSize(picture)} {}

void Sprite::drawSelf(Drawing& drawing, const Transform& place) const {
    drawing.add({Picture{picture}, place, natural, opacity});
}

} // namespace engine
