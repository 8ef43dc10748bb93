/*
 * Measures and draws its line through the font functions.
 */
#include "engine/Label.hpp"

#include "engine/Drawing.hpp"
#include "engine/Font.hpp"

#include <utility>

namespace engine {

Label::Label(std::string text, std::string font, float fontSize)
    : text{std::move(text)}, font{std::move(font)}, fontSize{fontSize} {}

// Measured at each call and not stored here, so a changed text takes effect by itself.
Size Label::size() const { return textSize({text, font, fontSize}); }

void Label::drawSelf(Drawing& drawing, const Transform& place) const {
    drawing.add({Text{text, font, fontSize}, place, size(), opacity});
}

} // namespace engine
