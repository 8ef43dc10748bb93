/*
 * Adds the buttons of a won level, keeps them disabled and lights as many gold stars as game.stars
 * says. The stars and the enabling of the buttons are separate timed actions started in the
 * constructor, kept in step only by timeOf.
 */
#include "level/WinPanel.hpp"

#include "app/AdBridge.hpp"
#include "app/GameState.hpp"
#include "app/Interface.hpp"
#include "app/Screens.hpp"
#include "app/StartScene.hpp"
#include "engine/device/Sound.hpp"
#include "engine/scene/Application.hpp"

namespace gangway {
namespace {

void starsound() { engine::playEffect("star_sound.mp3"); }

void newlevel() {
    showAdmobJNI();
    // After the last level there is no next number: levelScene would return nullptr for 201.
    const bool isLast = game.num == levelCount;
    engine::director().replaceScene(
        isLast ? StartScene::scene() : levelScene(game.num + 1, Hints::off), 2);
}

// Seconds from the panel's appearance to the first star, and so on.
float timeOf(int star) { return 1 + 0.4F * static_cast<float>(star); }

} // namespace

WinPanel::WinPanel()
    : EndPanel{"complete.png"}, items{&addHomeItem(), &addReplayItem(Place::middle),
                                      &addItem(Place::right, "nextLevel.png", newlevel)} {
    for (engine::ImageButton* item : items) {
        item->enabled = false;
    }
    for (int star = 0; star < game.stars; ++star) {
        light(star);
    }
    // For three stars the last one starts at 1.8 seconds and the buttons act at 2.5, when it has
    // faded in and grown but is still shrinking back.
    run(engine::sequence(engine::wait(timeOf(game.stars - 1) + 0.7F),
                         engine::call([this] { menuactive(); })));
}

void WinPanel::light(int star) {
    using namespace engine;
    Sprite& gold = addStar(star, "star.png");
    gold.opacity = 0;
    // The star's own scale is read while the sequence is built, before the animation changes it.
    gold.run(sequence(wait(timeOf(star)), call(starsound), fadeIn(0.3F), scaleBy(1.7F, 0.3F),
                      scaleTo({0.7F, 0.7F}, 0.3F), scaleTo(gold.scale, 0.3F)));
}

void WinPanel::menuactive() {
    for (engine::ImageButton* item : items) {
        item->enabled = true;
    }
}

} // namespace gangway
