/*
 * Advances the actions of the whole tree from a list gathered beforehand, so one that starts
 * during a frame first advances in the next. A touch goes down the tree to one taker, which is
 * remembered by finger for the moves and the end. Actions and handlers may rest the scene or
 * remove its listeners, hence the flags are checked again after calling them.
 */
#include "engine/scene/Scene.hpp"

#include <utility>

namespace engine {

void Scene::advance(float seconds) {
    std::vector<Running*> running;
    collectActions(*this, running);
    for (Running* each : running) {
        if (resting) {
            return;
        }
        // An action earlier in the list may have stopped this one.
        if (!each->done && each->action->advance(seconds)) {
            each->done = true;
        }
    }
}

void Scene::fingerDown(int finger, Vec2 point) {
    if (resting) {
        return;
    }
    if (const auto lost = takers.extract(finger)) { // nobody has told that it was lifted
        lost.mapped()->touchCancelled();
    }
    Node* taker = takerOf(*this, point);
    // touchBegan may itself have replaced the scene or removed the listeners, and then the taker
    // isn't kept.
    if (taker != nullptr && !taker->deaf && !resting) {
        std::erase_if(takers, [taker](const auto& each) { return each.second == taker; });
        takers[finger] = taker;
    }
}

void Scene::fingerMoved(int finger, Vec2 point) {
    if (const auto taker = takers.find(finger); taker != takers.end()) {
        taker->second->touchMoved(taker->second->fromScreen(point));
    }
}

void Scene::fingerUp(int finger) {
    // Taken out before the call, which may change the map itself.
    if (const auto taker = takers.extract(finger)) {
        taker.mapped()->touchEnded();
    }
}

void Scene::loseFingers() {
    for (const auto& [finger, node] : std::exchange(takers, {})) {
        node->touchCancelled();
    }
}

void Scene::removeTouchListeners() {
    deafen(*this);
    takers.clear();
}

void Scene::rest() {
    resting = true;
    takers.clear();
}

void Scene::collectActions(Node& node, std::vector<Running*>& running) {
    // Done actions are freed here, before the pointers are gathered, so one that stops itself
    // isn't destroyed under its own call.
    std::erase_if(node.actions, [](const auto& each) { return each->done; });
    for (const auto& each : node.actions) {
        running.push_back(each.get());
    }
    for (const Child& kid : node.kids) {
        collectActions(*kid.node, running);
    }
}

Node* Scene::takerOf(Node& node, Vec2 point) {
    if (!node.visible) {
        return nullptr;
    }
    const Vec2 here = node.placement().inverse()(point);
    // Backwards, as the last child is drawn in front; the node itself is asked after its children.
    for (std::size_t i = node.kids.size(); i-- > 0;) {
        if (Node* taker = takerOf(*node.kids[i].node, here)) {
            return taker;
        }
    }
    return !node.deaf && node.touchBegan(here) ? &node : nullptr;
}

void Scene::deafen(Node& node) {
    node.deaf = true;
    for (const Child& kid : node.kids) {
        deafen(*kid.node);
    }
}

} // namespace engine
