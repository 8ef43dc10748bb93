#pragma once

#include "engine/scene/ImageButton.hpp"
#include "engine/scene/Layer.hpp"
#include "engine/scene/Scene.hpp"

#include <string>

namespace gangway {

// The way into the levels: nine to a page, all pages side by side in one menu that slides.
class SelectLevel : public engine::Layer {
public:
    static engine::ScenePtr scene() { return engine::sceneOf<SelectLevel>(); }
    SelectLevel();

private:
    void addArrows();
    void addLevel(int level);
    void addStarBadges(int level, engine::Vec2 position);

    bool touchBegan(engine::Vec2 point) override;
    void touchMoved(engine::Vec2 point) override;
    void turnPages(int pages);

    engine::Menu* levelMenu = nullptr;
    engine::Vec2 touchStart;
    int currentpage = 0;
    bool sliding = false;
};

} // namespace gangway
