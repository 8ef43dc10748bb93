/*
 * Turns what a person does into calls on the game's director, and what the director would draw
 * into things a test can ask for. Touches are converted from design units to pixels, and time is
 * fed in as frames, so nothing waits for a real clock. Looking asks for a fresh drawing and
 * changes nothing. GameTest gives the game a folder of its own for its data, which must be in
 * place before a Player is made.
 */
#include "tests/Player.hpp"

#include <algorithm>
#include <cstdlib>
#include <ranges>

using engine::Drawn;
using engine::Picture;
using engine::Text;
using engine::Vec2;

// The frame size is set before the start, so that the first screen is laid out for it.
Player::Player(engine::Size frame) {
    game.director.frameSize = frame;
    game.start();
    wait(0);
}

// Begins with a frame of no length, so wait(0) still runs one. The time is then cut into frames of
// at most 0.1 seconds: 0.25 becomes 0.1, 0.1 and 0.05.
void Player::wait(float seconds) {
    constexpr float longestFrame = 0.1F;
    game.director.frame(0);
    while (seconds > 0) {
        game.director.frame(std::min(seconds, longestFrame));
        seconds -= longestFrame;
    }
}

void Player::touch(Vec2 point, int finger) { game.director.fingerDown(finger, inFrame(point)); }
void Player::slide(Vec2 point, int finger) { game.director.fingerMoved(finger, inFrame(point)); }
void Player::lift(int finger) { game.director.fingerUp(finger); }

void Player::tap(Vec2 point) {
    touch(point);
    lift();
}

void Player::tap(const std::string& picture) {
    const std::optional<Vec2> place = find(picture);
    // A failed ASSERT leaves this method but not the test that called it, which goes on.
    ASSERT_TRUE(place) << "there is no " << picture << " to tap on";
    tap(*place);
}

void Player::drag(Vec2 from, Vec2 distance) {
    touch(from);
    slide(from + distance);
    lift();
}

std::vector<Player::Sight> Player::look() const {
    std::vector<Sight> sights;
    const engine::Drawing drawing = game.director.drawing();
    for (const Drawn& drawn : drawing.shown()) {
        if (const Picture* picture = std::get_if<Picture>(&drawn.content)) {
            const Vec2 centre = drawn.place({drawn.size.width / 2, drawn.size.height / 2});
            sights.push_back({picture->file, centre, drawn.place.xAxis, drawn.opacity});
        }
    }
    return sights;
}

std::optional<Vec2> Player::find(const std::string& picture) const {
    std::optional<Vec2> place;
    for (const Sight& sight : look()) {
        if (sight.picture == picture) {
            // Sights come from back to front, so the last match is the frontmost.
            place = sight.centre;
        }
    }
    return place;
}

int Player::count(const std::string& picture) const {
    return static_cast<int>(std::ranges::count(look(), picture, &Sight::picture));
}

bool Player::reads(const std::string& text) const {
    const engine::Drawing drawing = game.director.drawing();
    return std::ranges::any_of(drawing.shown(), [&](const Drawn& drawn) {
        const Text* shown = std::get_if<Text>(&drawn.content);
        return shown != nullptr && shown->line.find(text) != std::string::npos;
    });
}

void Player::goToLevels(const std::string& modeButton) {
    // The splash needs about 1.5 seconds to go, and the later waits outlast the changes of screen.
    wait(1.6F);
    tap("play.png");
    wait(3);
    tap(modeButton);
    wait(1.5F);
}

// Pixels count from the top, so y is turned over: the upper edge of the design becomes 0.
Vec2 Player::inFrame(Vec2 point) const {
    const engine::Size frame = game.director.frameSize;
    const engine::Size design = game.director.designSize;
    return {point.x * frame.width / design.width,
            frame.height - point.y * frame.height / design.height};
}

GameTest::GameTest() {
    // mkdtemp writes the folder's final name over the X's, so it needs a string that can be
    // changed.
    std::string folder = std::filesystem::temp_directory_path() / "gangway-XXXXXX";
    home = mkdtemp(folder.data());
    setenv("XDG_DATA_HOME", home.c_str(), 1);
}

GameTest::~GameTest() { std::filesystem::remove_all(home); }

void GameTest::store(const std::map<std::string, int>& entries) const {
    std::filesystem::create_directories(home / "Gangway");
    engine::Settings settings{home / "Gangway" / "settings"};
    for (const auto& [key, value] : entries) {
        settings.set(key, value);
    }
    settings.flush();
}

// Reads the file anew, so it sees what the game has written and not what it merely remembers.
int GameTest::stored(const std::string& key) const {
    return engine::Settings{home / "Gangway" / "settings"}.get(key);
}
