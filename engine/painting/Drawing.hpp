#pragma once

#include "engine/painting/Geometry.hpp"

#include <compare>
#include <string>
#include <utility>
#include <variant>
#include <vector>

namespace engine {

// What can be shown: a picture by its file, a line of white text, or plain black.
struct Picture {
    std::string file;
    auto operator<=>(const Picture&) const = default;
};
struct Text {
    std::string line;
    std::string font;
    float size = 0;
    auto operator<=>(const Text&) const = default;
};
struct Black {
    auto operator<=>(const Black&) const = default;
};
using Content = std::variant<Picture, Text, Black>;

// A rectangle of a size of its own, filled with its content or with a part of it.
struct Drawn {
    Content content;
    Transform place;
    Size size;
    float opacity = 1;
    Rect part{{0, 0}, {1, 1}}; // in parts of the whole, from the lower left corner

    bool operator==(const Drawn&) const = default;
};

// All that one frame shows, from back to front. Two equal drawings look the same.
class Drawing {
public:
    explicit Drawing(Size area) : area{area} {}

    // Keeps what can be seen; what can't yet but lies near enough to come soon is noted as ahead.
    void add(Drawn drawn);
    void addAhead(const Drawing& other);
    void addAhead(Picture picture) { soon.emplace_back(std::move(picture)); }

    [[nodiscard]] const std::vector<Drawn>& shown() const { return visible; }
    [[nodiscard]] const std::vector<Content>& ahead() const { return soon; }

private:
    Size area;
    std::vector<Drawn> visible;
    std::vector<Content> soon;
};

} // namespace engine
