#pragma once

#include <algorithm>

namespace engine {

// A point or a distance in design units; x grows to the right, y upward.
struct Vec2 {
    float x = 0;
    float y = 0;

    friend constexpr bool operator==(Vec2 a, Vec2 b) = default;
    friend constexpr Vec2 operator+(Vec2 a, Vec2 b) { return {a.x + b.x, a.y + b.y}; }
    friend constexpr Vec2 operator-(Vec2 a, Vec2 b) { return {a.x - b.x, a.y - b.y}; }
    friend constexpr Vec2 operator*(Vec2 a, float factor) { return {a.x * factor, a.y * factor}; }
};

struct Size {
    float width = 0;
    float height = 0;

    friend constexpr bool operator==(Size a, Size b) = default;
};

// The area from its lower left corner on, edges included.
struct Rect {
    Vec2 corner;
    Size size;

    friend constexpr bool operator==(const Rect& a, const Rect& b) = default;
    [[nodiscard]] constexpr bool contains(Vec2 point) const {
        const Vec2 inside = point - corner;
        return inside.x >= 0 && inside.x <= size.width && inside.y >= 0 && inside.y <= size.height;
    }
};

// Where a node's own coordinates lie in those of somebody else: its two axes and its origin.
struct Transform {
    Vec2 xAxis{1, 0};
    Vec2 yAxis{0, 1};
    Vec2 origin{};

    friend constexpr bool operator==(const Transform& a, const Transform& b) = default;
    [[nodiscard]] constexpr Vec2 turn(Vec2 distance) const {
        return xAxis * distance.x + yAxis * distance.y;
    }
    [[nodiscard]] constexpr Vec2 operator()(Vec2 point) const { return turn(point) + origin; }
    [[nodiscard]] constexpr Transform operator*(const Transform& inner) const {
        return {turn(inner.xAxis), turn(inner.yAxis), (*this)(inner.origin)};
    }
    // The upright rectangle around a node of this size.
    [[nodiscard]] constexpr Rect boxAround(Size size) const {
        const Vec2 right = xAxis * size.width;
        const Vec2 top = yAxis * size.height;
        const Vec2 least{std::min(right.x, 0.F) + std::min(top.x, 0.F),
                         std::min(right.y, 0.F) + std::min(top.y, 0.F)};
        const Vec2 most{std::max(right.x, 0.F) + std::max(top.x, 0.F),
                        std::max(right.y, 0.F) + std::max(top.y, 0.F)};
        return {origin + least, {most.x - least.x, most.y - least.y}};
    }
    [[nodiscard]] constexpr Transform inverse() const {
        const float area = xAxis.x * yAxis.y - xAxis.y * yAxis.x;
        const Transform back{Vec2{yAxis.y, -xAxis.y} * (1 / area),
                             Vec2{-yAxis.x, xAxis.x} * (1 / area)};
        return {back.xAxis, back.yAxis, back.turn(origin) * -1};
    }
};

} // namespace engine
