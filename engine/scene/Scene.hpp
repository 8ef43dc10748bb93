#pragma once

#include "engine/scene/Node.hpp"

#include <map>
#include <utility>

namespace engine {

// A whole screen: it advances what runs on its nodes and hands out the touches.
class Scene : public Node {
public:
    void advance(float seconds);

    // Points in design units.
    void fingerDown(int finger, Vec2 point);
    void fingerMoved(int finger, Vec2 point);
    void fingerUp(int finger);
    void loseFingers();

    // No node that stands on the scene now hears of a touch again; those added later do.
    void removeTouchListeners();

    // From now on the scene is only drawn: no action, timer or touch reaches its nodes any more.
    void rest();

private:
    static void collectActions(Node& node, std::vector<Running*>& running);
    static Node* takerOf(Node& node, Vec2 point);
    static void deafen(Node& node);

    std::map<int, Node*> takers; // by finger
    bool resting = false;
};

using ScenePtr = std::unique_ptr<Scene>;

// A scene that shows one layer.
template <class Layer, class... Arguments>
ScenePtr sceneOf(Arguments&&... arguments) {
    auto scene = std::make_unique<Scene>();
    scene->add(std::make_unique<Layer>(std::forward<Arguments>(arguments)...));
    return scene;
}

} // namespace engine
