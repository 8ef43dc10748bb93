#pragma once

#include "app/Gangway.hpp"

#include <gtest/gtest.h>

#include <filesystem>
#include <map>
#include <optional>
#include <string>
#include <vector>

constexpr engine::Size largeFrame{1536, 2048};
constexpr engine::Size smallFrame{640, 960};

// Somebody who plays the real game, without a window and without waiting. He knows what the screen
// shows and nothing else. Points are in design units.
class Player {
public:
    explicit Player(engine::Size frame = largeFrame);

    void wait(float seconds);

    void touch(engine::Vec2 point, int finger = 0);
    void slide(engine::Vec2 point, int finger = 0);
    void lift(int finger = 0);
    void tap(engine::Vec2 point);
    void tap(const std::string& picture);
    void drag(engine::Vec2 from, engine::Vec2 distance);

    struct Sight {
        std::string picture;
        engine::Vec2 centre;
        engine::Vec2 heading; // where its right side points
        float opacity;
    };
    // All pictures that can be seen, from back to front.
    [[nodiscard]] std::vector<Sight> look() const;
    // The middle of a picture, the frontmost if there are several.
    [[nodiscard]] std::optional<engine::Vec2> find(const std::string& picture) const;
    [[nodiscard]] int count(const std::string& picture) const;
    [[nodiscard]] bool sees(const std::string& picture) const { return count(picture) > 0; }
    [[nodiscard]] bool reads(const std::string& text) const;

    // From the start to the level select, through the mode menu.
    void goToLevels(const std::string& modeButton);

private:
    [[nodiscard]] engine::Vec2 inFrame(engine::Vec2 point) const;

    gangway::Gangway game;
};

// Every test has a home of its own, with nothing stored in it.
class GameTest : public testing::Test {
protected:
    GameTest();
    ~GameTest() override;

    void store(const std::map<std::string, int>& entries) const;
    [[nodiscard]] int stored(const std::string& key) const;

    std::filesystem::path home;
};
