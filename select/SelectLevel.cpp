/*
 * Builds one menu that holds every page of levels and shows a page at a time by shifting the menu
 * sideways. The constructor loads the progress first, then adds arrows and level buttons at places
 * fixed within the menu, and last moves the menu to the page of game.num. Arrows and swipes both
 * go through turnPages, which keeps currentpage and the menu's position in step and lets one slide
 * finish before the next begins.
 */
#include "select/SelectLevel.hpp"

#include "app/GameState.hpp"
#include "app/Interface.hpp"
#include "app/Progress.hpp"
#include "app/Screens.hpp"
#include "app/StartScene.hpp"
#include "engine/scene/Application.hpp"

#include <algorithm>
#include <array>
#include <cstdlib>

namespace gangway {
namespace {

using engine::director;
using engine::Vec2;

constexpr int columns = 3;
constexpr int levelsPerPage = 9;
// Pages count from 0 and levels from 1, hence the -1: nine levels would give last page 0, ten
// would give 1.
constexpr int lastPage = (levelCount - 1) / levelsPerPage;

constexpr int pageOf(int level) { return (level - 1) / levelsPerPage; }

Vec2 onPage(int page, Vec2 position) {
    return {static_cast<float>(page) * designSize.width + position.x, position.y};
}

// Fills a page from the top left, row by row. Level 12 has place 2 on page 1, so column 2 and row
// 0: one cell right of the middle and one above it, a design width further on.
Vec2 positionOf(int level) {
    constexpr Vec2 cell{0.75F * designSize.width / columns, 0.7F * designSize.height / columns};
    const int place = (level - 1) % levelsPerPage;
    const int column = place % columns;
    const int row = place / columns;
    return onPage(pageOf(level), {designSize.width / 2 + static_cast<float>(column - 1) * cell.x,
                                  designSize.height / 2 + static_cast<float>(1 - row) * cell.y});
}

} // namespace

engine::ScenePtr selectLevelScene() { return SelectLevel::scene(); }

SelectLevel::SelectLevel() {
    loadProgress();
    addBackground(*this);
    widenOnSmallScreen(addPicture(*this, "select.png", {856, 1848}));
    addLoneButton(*this, "homelevel.png", {316, 1868}).action = [] {
        director().replaceScene(StartScene::scene(), 1);
    };

    levelMenu = &addMenu(*this);
    addArrows();
    for (int level = 1; level <= levelCount; ++level) {
        addLevel(level);
    }
    currentpage = pageOf(std::max(game.num, 1));
    // The shift to the left cancels the offset that onPage gave to the buttons of this page.
    levelMenu->position = onPage(-currentpage, {});
}

void SelectLevel::addArrows() {
    for (int page = 0; page <= lastPage; ++page) {
        if (page > 0) {
            addButton(*levelMenu, "previous.png", onPage(page, {138.24F, 1024})).action = [this] {
                turnPages(-1);
            };
        }
        if (page < lastPage) {
            addButton(*levelMenu, "next.png", onPage(page, {1382.4F, 1024})).action = [this] {
                turnPages(1);
            };
        }
    }
}

void SelectLevel::addLevel(int level) {
    const bool isOpen = level <= game.level + 1;
    const std::string picture = std::to_string(isOpen ? level : 0) + ".png";
    engine::ImageButton& button = addButton(*levelMenu, picture, positionOf(level));
    widenOnSmallScreen(button);
    if (isOpen) {
        button.action = [level] { director().replaceScene(levelScene(level, game.hint), 1); };
    }
    if (level <= game.level) {
        addStarBadges(level, button.position);
    }
}

void SelectLevel::addStarBadges(int level, Vec2 position) {
    // All badges stand on the button's middle; their anchors lay them out in a row below it.
    constexpr std::array<Vec2, 3> anchors{{{1.6F, 2.2F}, {0.5F, 2.2F}, {-0.55F, 2.2F}}};
    const int stars = std::clamp(game.levelStars.at(static_cast<std::size_t>(level)), 0, 3);
    for (int star = 0; star < stars; ++star) {
        auto& badge = levelMenu->add(std::make_unique<engine::ImageButton>("star80.png"), 1);
        badge.position = position;
        badge.anchor = anchors.at(static_cast<std::size_t>(star));
        widenOnSmallScreen(badge);
    }
}

bool SelectLevel::touchBegan(Vec2 point) {
    touchStart = point;
    return true;
}

void SelectLevel::touchMoved(Vec2 point) {
    constexpr int enough = 6; // whole units
    // Measured from where the finger came down, and positive when it has gone left, which brings
    // the next page. The cast drops fractions, so 5.9 units do not turn a page yet.
    const int swipeDistance = static_cast<int>(touchStart.x - point.x);
    if (std::abs(swipeDistance) >= enough) {
        turnPages(swipeDistance > 0 ? 1 : -1);
    }
}

void SelectLevel::turnPages(int pages) {
    if (sliding || currentpage + pages < 0 || currentpage + pages > lastPage) {
        return;
    }
    // Set until the slide's last step clears it; otherwise the many movements of a single swipe
    // would each turn a page.
    sliding = true;
    currentpage += pages;
    levelMenu->run(engine::sequence(engine::moveBy(onPage(-pages, {}), 1),
                                    engine::call([this] { sliding = false; })));
}

} // namespace gangway
