#pragma once

#include "engine/scene/Label.hpp"
#include "engine/scene/Node.hpp"

#include <string>

namespace gangway {

// What surrounds every level: background, frame and top panel with the level's number, the moves
// and the buttons that lead to other screens. It shows the level that the game state names when it
// is made.
class MenuItems : public engine::Node {
public:
    MenuItems();

private:
    void addButtons();
    void addItem(const std::string& file, engine::Vec2 position, float xOnSmallScreen,
                 void (*action)());
    void displaymove();

    engine::Label* movesLabel = nullptr;
};

} // namespace gangway
