/*
 * Shows a line of text and keeps its measured size beside it, so that size() and drawing needn't
 * measure again; only a changed line is measured anew.
 */
#include "engine/scene/Label.hpp"

#include "engine/painting/Font.hpp"

#include <utility>

namespace engine {

Label::Label(const std::string& line, std::string font, float fontSize)
    : text{line, std::move(font), fontSize}, measured{textSize(text)} {}

void Label::setText(const std::string& line) {
    if (text.line != line) {
        text.line = line;
        measured = textSize(text);
    }
}

void Label::drawSelf(Drawing& drawing, const Transform& place) const {
    drawing.add({text, place, measured, opacity});
}

} // namespace engine
