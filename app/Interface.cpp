/*
 * Supplies the parts from which the screens are put together. A helper makes a node, moves it into
 * the given parent and hands back a reference for further setup, so the parent owns the node.
 * Menus are placed and widened when they are made, by the frame size of that moment.
 */
#include "app/Interface.hpp"

#include "engine/scene/Application.hpp"

#include <utility>

namespace gangway {

using engine::ImageButton;
using engine::Label;
using engine::Menu;
using engine::Node;
using engine::Sprite;
using engine::Vec2;

namespace {

// Both limits must hold: 640 by 960 counts as small, 640 by 1136 does not.
bool isSmallScreen() {
    const engine::Size frame = engine::director().frameSize;
    return frame.width <= 640 && frame.height <= 960;
}

} // namespace

void widenOnSmallScreen(Node& node) {
    if (isSmallScreen()) {
        node.scale = {1.09F, 1};
    }
}

Sprite& addPicture(Node& screen, const std::string& file, Vec2 position, int order) {
    Sprite& picture = screen.add(std::make_unique<Sprite>(file), order);
    picture.position = position;
    return picture;
}

void addBackground(Node& screen) {
    Sprite& background =
        addPicture(screen, "Blankbg.png", {designSize.width / 2, designSize.height});
    // Hung by the middle of its top edge, the picture meets the top of the design area whatever
    // its height.
    background.anchor = {0.5F, 1};
}

Label& addLabel(Node& screen, const std::string& text, float size, Vec2 position) {
    Label& label = screen.add(std::make_unique<Label>(text, "Arial Bold", size), 1);
    label.position = position;
    return label;
}

Menu& addMenu(Node& screen) { return screen.add(std::make_unique<Menu>(), 1); }

Menu& addMenuAt(Node& screen, ButtonPlace place) {
    Menu& menu = addMenu(screen);
    menu.position = {isSmallScreen() ? place.xOnSmallScreen : place.position.x, place.position.y};
    widenOnSmallScreen(menu);
    return menu;
}

ImageButton& addButton(Node& menu, const std::string& file, Vec2 position) {
    ImageButton& button = menu.add(std::make_unique<ImageButton>(file));
    button.position = position;
    return button;
}

ImageButton& addLoneButton(Node& screen, const std::string& file, Vec2 position) {
    Menu& menu = addMenu(screen);
    widenOnSmallScreen(menu);
    return addButton(menu, file, position);
}

void pressAndThen(ImageButton& button, float shrink, std::function<void()> action) {
    // The second scaling undoes the first: 0.8 times 1 / 0.8 is 1 again. The action follows after
    // 0.3 + 0.3 + 0.1 = 0.7 seconds.
    button.run(engine::sequence(engine::scaleBy(shrink, 0.3F), engine::scaleBy(1 / shrink, 0.3F),
                                engine::wait(0.1F), engine::call(std::move(action))));
}

std::string twoDigits(int number) {
    std::string digits = std::to_string(number);
    // Longer numbers stay whole: 123 gives "123".
    return digits.size() < 2 ? '0' + digits : digits;
}

} // namespace gangway
