#pragma once

#include "engine/scene/ImageButton.hpp"
#include "engine/scene/Label.hpp"
#include "engine/scene/Layer.hpp"

#include <functional>
#include <string>

// What the screens have in common. All positions are centres, in units of the design area.
namespace gangway {

constexpr engine::Size designSize{1536, 2048};

// On a frame of at most 640 by 960 pixels, what a finger or an eye has to hit is a little wider.
void widenOnSmallScreen(engine::Node& node);

engine::Sprite& addPicture(engine::Node& screen, const std::string& file, engine::Vec2 position,
                           int order = 0);
void addBackground(engine::Node& screen);
engine::Label& addLabel(engine::Node& screen, const std::string& text, float size,
                        engine::Vec2 position);

engine::Menu& addMenu(engine::Node& screen);
engine::ImageButton& addButton(engine::Node& menu, const std::string& file, engine::Vec2 position);
// A button in a menu of its own, which is widened on a small screen.
engine::ImageButton& addLoneButton(engine::Node& screen, const std::string& file,
                                   engine::Vec2 position);

// A menu for one button, which stands on its lower left corner. On a small screen the menu is wider
// on all sides, so its place makes up for that.
struct ButtonPlace {
    engine::Vec2 position;
    float xOnSmallScreen = 0;
};
engine::Menu& addMenuAt(engine::Node& screen, ButtonPlace place);

// Lets the player see that he has hit the button, then acts.
void pressAndThen(engine::ImageButton& button, float shrink, std::function<void()> action);

// "07" for 7.
[[nodiscard]] std::string twoDigits(int number);

} // namespace gangway
