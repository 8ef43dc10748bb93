/*
 * Builds what both end panels share and gives the derived constructors methods to fill the button
 * places. The home and replay actions replace the running scene. Gold stars go to the same spots
 * as the gray ones.
 */
#include "level/EndPanel.hpp"

#include "app/AdBridge.hpp"
#include "app/GameState.hpp"
#include "app/Interface.hpp"
#include "app/Screens.hpp"
#include "app/StartScene.hpp"
#include "engine/scene/Application.hpp"

#include <array>
#include <utility>

namespace gangway {
namespace {

void home() { engine::director().replaceScene(StartScene::scene(), 2); }

void restart() {
    showAdmobJNI();
    engine::director().replaceScene(levelScene(game.num, Hints::off), 2);
}

} // namespace

std::vector<std::string> EndPanel::pictures(Mode mode) {
    std::vector<std::string> files{"complete.png",   "star_gray.png", "star.png",
                                   "homebutton.png", "replay.png",    "nextLevel.png"};
    // Only challenge mode has a move budget to run out of, so the fail panel's pictures are needed
    // there alone.
    if (mode == Mode::challenge) {
        files.insert(files.end(), {"fail.png", "hint.png", "hint_hover.png"});
    }
    return files;
}

EndPanel::EndPanel(const std::string& picture) {
    addPicture(*this, picture, {768, 999.0244F});
    // The label is written once, so game.min and game.sec have to be final before a panel is
    // built; LevelScene stops its clock first.
    addLabel(*this, " Total Time   :    " + twoDigits(game.min) + " : " + twoDigits(game.sec), 80,
             {768, 848});
    for (int star = 0; star < 3; ++star) {
        addStar(star, "star_gray.png");
    }
}

engine::Menu& EndPanel::addMenuAt(Place place) {
    constexpr std::array<ButtonPlace, 3> row{
        {{{436, 618}, 486}, {{736, 618}, 836}, {{1086, 618}, 1186}}};
    // Place indexes the row, so the order of its enumerators has to match. The qualifier is needed
    // because this method hides the free function of the same name.
    return gangway::addMenuAt(*this, row.at(static_cast<std::size_t>(place)));
}

engine::ImageButton& EndPanel::addItem(Place place, const std::string& file,
                                       std::function<void()> action) {
    engine::ImageButton& item = addButton(addMenuAt(place), file, {});
    item.action = std::move(action);
    return item;
}

engine::ImageButton& EndPanel::addHomeItem() {
    return addItem(Place::left, "homebutton.png", home);
}

engine::ImageButton& EndPanel::addReplayItem(Place place) {
    return addItem(place, "replay.png", restart);
}

engine::Sprite& EndPanel::addStar(int star, const std::string& file) {
    constexpr std::array<engine::Vec2, 3> arch{{{536, 1148}, {786, 1348}, {1036, 1148}}};
    engine::Sprite& sprite = addPicture(*this, file, arch.at(static_cast<std::size_t>(star)), 1);
    widenOnSmallScreen(sprite);
    return sprite;
}

} // namespace gangway
