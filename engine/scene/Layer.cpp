/*
 * Copies the design size once, then shifts the default centred placement by half of it, so that at
 * position 0 an unscaled layer fills the design area.
 */
#include "engine/scene/Layer.hpp"

#include "engine/scene/Application.hpp"

namespace engine {

Layer::Layer() : area{director().designSize} {}

Transform Layer::placement() const {
    Transform place = Node::placement();
    place.origin = place.origin + Vec2{area.width, area.height} * 0.5F;
    return place;
}

} // namespace engine
