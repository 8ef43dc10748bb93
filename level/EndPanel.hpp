#pragma once

#include "app/GameState.hpp"
#include "engine/scene/ImageButton.hpp"
#include "engine/scene/Layer.hpp"

#include <functional>
#include <string>
#include <vector>

namespace gangway {

// What the panels over a won and a lost level have in common: the time taken, three empty stars and
// a row of three buttons.
class EndPanel : public engine::Node {
public:
    // All that the panels may show which a level can end with in that mode.
    static std::vector<std::string> pictures(Mode mode);

protected:
    explicit EndPanel(const std::string& picture);

    enum class Place { left, middle, right };
    engine::Menu& addMenuAt(Place place);
    engine::ImageButton& addItem(Place place, const std::string& file,
                                 std::function<void()> action);
    engine::ImageButton& addHomeItem();
    engine::ImageButton& addReplayItem(Place place);

    // From 0 on the left to 2 on the right.
    engine::Sprite& addStar(int star, const std::string& file);
};

} // namespace gangway
