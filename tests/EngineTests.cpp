/*
 * Tests the engine through a bare program whose scenes each test builds for itself. Time passes
 * only when a test calls the director's frame, and fingers act only when it passes them in, so
 * results depend on the listed seconds and points. What happened is read from node fields, from
 * counters filled by callbacks, or from the drawing the director returns.
 */
#include "engine/scene/ImageButton.hpp"
#include "engine/scene/Layer.hpp"
#include "tests/Player.hpp"

#include <cmath>
#include <vector>

using namespace engine;

namespace {

// A program whose screens the tests build themselves.
class Stage : public Application {
public:
    // With the frame as large as the design, a point differs between the two only in the direction
    // of y.
    Stage() : Application{"Stage"} { director.designSize = director.frameSize = largeFrame; }
    void start() override {}

    // The reference is taken before the pointer moves into the director, which owns the scene from
    // then on. Use it only until another scene takes its place.
    Scene& show(ScenePtr scene = std::make_unique<Scene>()) {
        Scene& shown = *scene;
        director.replaceScene(std::move(scene));
        director.frame(0);
        return shown;
    }
    void tap(Vec2 point) {
        // Fingers are given with y going down from the top of the frame, nodes with y going up.
        // The centre is its own mirror image, which is why some tests pass it to fingerDown as it
        // is.
        const Vec2 inFrame{point.x, largeFrame.height - point.y};
        director.fingerDown(0, inFrame);
        director.fingerUp(0);
    }
};

ImageButton& addButton(Node& parent, Vec2 position, std::function<void()> action, int order = 0) {
    ImageButton& button = parent.add(std::make_unique<ImageButton>("play.png"), order);
    button.position = position;
    button.action = std::move(action);
    return button;
}

constexpr Vec2 centre{768, 1024};

} // namespace

class Engine : public GameTest {
protected:
    Stage stage;
};

TEST_F(Engine, countsLongFramesAsShortOnesAndTheBackgroundAsNothing) {
    std::vector<float> times;
    stage.show().run(everyFrame([&](float seconds) { times.push_back(seconds); }));
    times.clear();
    // 0.2 still counts in full, while 0.21 and 60 shrink to a sixtieth; a negative time and a NaN
    // count as 0. The nine frames leave eight times: of the first two after enterBackground, one
    // is not reported and the other counts 0, and only 0.05 counts in full again.
    for (const float seconds : {0.1F, 0.2F, 0.21F, 60.F, -1000.F, std::nanf("")}) {
        stage.director.frame(seconds);
    }
    stage.enterBackground();
    stage.director.frame(0.1F);
    stage.enterForeground();
    stage.director.frame(0.15F);
    stage.director.frame(0.05F);
    EXPECT_EQ(times, (std::vector{0.1F, 0.2F, 1.F / 60, 1.F / 60, 0.F, 0.F, 0.F, 0.05F}));
}

TEST_F(Engine, drawsByOrderAndTouchesTheFrontmostFirst) {
    std::string acted;
    Scene& scene = stage.show();
    // Both menus have order 1, so the one added later lies in front. Inside the high menu the
    // order decides instead, and puts the button added first in front.
    Menu& low = scene.add(std::make_unique<Menu>(), 1);
    addButton(low, centre, [&] { acted += "low "; });
    Menu& high = scene.add(std::make_unique<Menu>(), 1);
    ImageButton& front = addButton(
        high, centre, [&] { acted += "front "; }, 1);
    ImageButton& back = addButton(high, centre, [&] { acted += "back "; });
    // Marks this button in the drawing: only a turned picture has an x axis with a y part.
    front.rotation = 10;
    const Drawing drawing = stage.director.drawing();
    ASSERT_EQ(drawing.shown().size(), 3U);
    EXPECT_NE(drawing.shown().back().place.xAxis.y, 0)
        << "the button of the higher order is drawn last";

    // Each tap reaches one button. A disabled or hidden button lets it through to the one behind,
    // and a hidden menu takes its buttons along, so the fourth tap adds nothing.
    stage.tap(centre);
    front.enabled = false;
    stage.tap(centre);
    back.visible = false;
    stage.tap(centre);
    low.visible = false;
    stage.tap(centre);
    EXPECT_EQ(acted, "front back low ");
}

TEST_F(Engine, buttonsActUnlessTheFingerLeavesThem) {
    int acted = 0;
    ImageButton& button = addButton(stage.show(), centre, [&] { ++acted; });
    stage.director.fingerDown(0, centre);
    // Only a movement of the finger can cancel the press; the second half shows that a button
    // moving off under a still finger acts all the same.
    stage.director.fingerMoved(0, {0, 0});
    stage.director.fingerUp(0);
    EXPECT_EQ(acted, 0);

    stage.director.fingerDown(0, centre);
    button.position = {0, 0}; // it slides away under the finger
    stage.director.fingerUp(0);
    EXPECT_EQ(acted, 1);
}

TEST_F(Engine, menusScaleAboutTheirCentre) {
    Menu menu;
    menu.scale = {1.09F, 1};
    menu.position = {500, 300};
    // Scaling by 1.09 about x 768 pushes the left edge out by 0.09 * 768 = 69.12, so the menu's x
    // 0 appears at 500 - 69.12.
    EXPECT_NEAR(menu.fromScreen({500 - 69.12F, 300}).x, 0, 1e-3);
    menu.position = {};
    EXPECT_NEAR(menu.fromScreen({768, 300}).x, 768, 1e-3);
    EXPECT_NEAR(menu.fromScreen({768, 300}).y, 300, 1e-3);
}

TEST_F(Engine, actionsKeepTheirTime) {
    Scene& scene = stage.show();
    Node& arrow = scene.add(std::make_unique<Node>());
    arrow.opacity = 0;
    arrow.run(forever(
        sequence(wait(0.1F), fadeIn(0.1F), moveTo({100, 0}, 0.5F), fadeOut(0.1F), moveTo({}, 0))));
    const auto after = [&](float seconds) {
        stage.director.frame(seconds);
        return std::pair{arrow.position.x, arrow.opacity};
    };
    EXPECT_EQ(after(0.1F), (std::pair{0.F, 0.F}));
    EXPECT_NEAR(after(0.05F).second, 0.5F, 1e-5);
    // A round lasts 0.1 + 0.1 + 0.5 + 0.1 = 0.8 s, just four of these frames. After 50 rounds the
    // action must again be 0.15 s in, which holds only if time left over from one step carries
    // into the next. Then 0.05 s completes the fade, and 0.1 s more is a fifth of the move: 20 of
    // 100.
    for (int round = 0; round < 50; ++round) {
        for (int quarter = 0; quarter < 4; ++quarter) {
            stage.director.frame(0.2F);
        }
    }
    EXPECT_NEAR(after(0.05F).second, 1, 1e-3) << "50 rounds of 0.8 s later";
    EXPECT_NEAR(after(0.1F).first, 20, 0.1F);
}

TEST_F(Engine, relativeMovesAddUpAndBlinksStopAsTheyAre) {
    Scene& scene = stage.show();
    // Moves that take no time and run side by side must each add their full distance, beside the
    // slower move, which is halfway, at 5, after 0.1 s.
    for (int page = 0; page < 22; ++page) {
        scene.run(moveBy({-1536, 0}, 0));
    }
    scene.run(moveBy({0, 10}, 0.2F));
    scene.run(forever(blink(0.9F)));
    stage.director.frame(0.1F);
    EXPECT_EQ(scene.position, (Vec2{-22 * 1536, 5}));
    EXPECT_FALSE(scene.visible);
    for (const float seconds : {0.2F, 0.2F}) {
        stage.director.frame(seconds);
    }
    EXPECT_TRUE(scene.visible);
    // The blink is hidden at 0.1 s and shown at 0.5 s. Stopping must leave the scene as it is now,
    // whatever time passes afterwards.
    scene.stopActions();
    stage.director.frame(0.2F);
    stage.director.frame(0.2F);
    EXPECT_TRUE(scene.visible);
    EXPECT_EQ(scene.position.y, 10);
}

// Whatever calls back may replace the scene it lives in. From then on nothing of that scene runs.
TEST_F(Engine, everyCallbackMayReplaceItsScene) {
    class Taker : public Layer {
    public:
        std::function<void()> began = [] {};
        std::function<void()> moved = [] {};
        // Returning true claims the touch, so that its movements come to this layer too.
        bool touchBegan(Vec2 /*point*/) override { return began(), true; }
        void touchMoved(Vec2 /*point*/) override { moved(); }
    };
    const std::vector<std::pair<std::string, std::function<void(Taker&, std::function<void()>)>>>
        callbacks{
            {"frame",
             [](Taker& layer, auto leave) { layer.run(everyFrame([=](float) { leave(); })); }},
            {"timer",
             [](Taker& layer, auto leave) { layer.run(sequence(wait(0.05F), call(leave))); }},
            {"button", [](Taker& layer, auto leave) { addButton(layer, centre, leave); }},
            {"touch", [](Taker& layer, auto leave) { layer.began = leave; }},
            {"movement", [](Taker& layer, auto leave) { layer.moved = leave; }},
        };
    for (const auto& [name, arrange] : callbacks) {
        SCOPED_TRACE(name);
        int left = 0;
        Taker& layer = stage.show().add(std::make_unique<Taker>());
        arrange(layer, [&] {
            ++left;
            stage.director.replaceScene(sceneOf<Sprite>("star.png"), 0.1F);
        });
        // A watcher in the old scene: if it runs even once after the scene was left, it adds 100.
        // A final count of 1 thus proves both that the callback ran once and that nothing ran
        // after it.
        layer.run(everyFrame([&](float) { left += left > 0 ? 100 : 0; }));
        // Every round offers all the triggers, a tap, a second finger that moves and a frame, so
        // each arrangement finds its own. The three frames also outlast the change of 0.1 s.
        for (int frame = 0; frame < 3; ++frame) {
            stage.tap(centre);
            stage.director.fingerDown(1, {10, 10});
            stage.director.fingerMoved(1, {20, 20});
            stage.director.frame(0.1F);
        }
        EXPECT_EQ(left, 1);
        EXPECT_EQ(stage.director.drawing().shown().back().content, Content{Picture{"star.png"}});
    }
}

TEST_F(Engine, drawsNothingUnseenAndKnowsWhenNothingHasChanged) {
    Scene& scene = stage.show();
    Sprite& sprite = scene.add(std::make_unique<Sprite>("play.png"));
    sprite.position = {-400, 1000};
    Node& blind = scene.add(std::make_unique<Node>());
    // This node has no picture, so its movement must not make two drawings differ.
    blind.run(forever(sequence(moveBy({10, 0}, 1))));
    const Drawing before = stage.director.drawing();
    stage.director.frame(0.1F);
    EXPECT_EQ(before.shown(), stage.director.drawing().shown());
    EXPECT_TRUE(before.shown().empty());
    EXPECT_EQ(before.ahead().size(), 1U) << "what comes soon is made ready";
    sprite.position = centre;
    EXPECT_EQ(stage.director.drawing().shown().size(), 1U);
}
