/*
 * Checks the Painter by the pixels it leaves on a hidden software screen of 640 by 960. The
 * fixture sets up SDL, paint turns a node into a Drawing and hands it to the painter, and
 * brightness reads a pixel back at a place in design units. The tests cover places, turning,
 * repainting, shrinking and files that can't be read.
 */
#include "engine/device/Assets.hpp"
#include "engine/painting/Painter.hpp"
#include "engine/scene/Label.hpp"
#include "engine/scene/Sprite.hpp"
#include "level/LevelMap.hpp"
#include "tests/Player.hpp"

#include <png.h>
#include <sys/stat.h>
#include <zlib.h>

#include <algorithm>
#include <array>
#include <bit>
#include <cstring>
#include <fstream>
#include <map>
#include <span>

using namespace engine;

// Paints on a screen that nobody sees.
class Painting : public GameTest {
protected:
    static constexpr int width = 640;
    static constexpr int height = 960;

    // The hint must come before SDL_Init, which chooses the driver. With the dummy driver and the
    // software renderer no display is needed, and pixels can still be read.
    Painting() {
        SDL_SetHint(SDL_HINT_VIDEODRIVER, "dummy");
        SDL_Init(SDL_INIT_VIDEO);
        window.reset(SDL_CreateWindow("", 0, 0, width, height, 0));
        renderer.reset(SDL_CreateRenderer(window.get(), -1, SDL_RENDERER_SOFTWARE));
        painter = std::make_unique<Painter>(*renderer);
    }

    // Passes on the answer of show, which is false when the screen already has this drawing.
    bool paint(const Node& node) const {
        Drawing drawing{largeFrame};
        node.draw(drawing, {});
        return painter->show(drawing, largeFrame, smallFrame);
    }

    // The brightness at a point in design units.
    [[nodiscard]] int brightness(Vec2 point) const {
        const SDL_Rect pixel{
            static_cast<int>(point.x * width / largeFrame.width),
            static_cast<int>((largeFrame.height - point.y) * height / largeFrame.height), 1, 1};
        std::array<Uint8, 4> colour{};
        SDL_RenderReadPixels(renderer.get(), &pixel, SDL_PIXELFORMAT_RGBA32, colour.data(), 4);
        return colour[0] + colour[1] + colour[2];
    }

    // Members are destroyed in reverse order, so the painter goes before the renderer it refers
    // to, and the renderer before its window.
    std::unique_ptr<SDL_Window, decltype(&SDL_DestroyWindow)> window{nullptr, SDL_DestroyWindow};
    std::unique_ptr<SDL_Renderer, decltype(&SDL_DestroyRenderer)> renderer{nullptr,
                                                                           SDL_DestroyRenderer};
    std::unique_ptr<Painter> painter;
};

TEST_F(Painting, showsEveryCellOfTheBoard) {
    const std::unique_ptr<TileMap> map = gangway::loadMap("Tile1.tmx");
    map->position = {48, 277.8833F};
    paint(*map);
    // The middles of the 6 by 6 cells: the corner of the board at 48 plus half a cell gives 168,
    // and 277.88 plus 120 gives about 398.
    for (float x = 168; x < 1488; x += 240) {
        for (float y = 398; y < 1718; y += 240) {
            EXPECT_GT(brightness({x, y}), 20) << "at " << x << ", " << y;
        }
    }
    EXPECT_EQ(brightness({20, 1000}), 0) << "beside the board";
}

// Angles turn clockwise, so 90 points the tip down. The map sorts them from -180 to 90, and the
// spot that must be dark at 0 is where the tip was at -90, so a picture left over from the last
// turn would be noticed.
TEST_F(Painting, turnsPictures) {
    Sprite arrow{"arrow.png"};
    for (const auto& [angle, tip] :
         std::map<float, Vec2>{{0, {80, 0}}, {90, {0, -80}}, {-90, {0, 80}}, {-180, {-80, 0}}}) {
        arrow.rotation = angle;
        arrow.position = {768, 1024};
        paint(arrow);
        EXPECT_GT(brightness(arrow.position + tip), 300) << angle;
        EXPECT_EQ(brightness(arrow.position + Vec2{tip.y, tip.x}), 0) << angle;
    }
}

TEST_F(Painting, drawsOnlyWhatHasChanged) {
    Label label{"Level : 1", "Arial Bold", 400};
    label.position = {768, 1024};
    EXPECT_TRUE(paint(label));
    EXPECT_FALSE(paint(label));
    label.setText("Level : 2");
    EXPECT_TRUE(paint(label));
    // Once the painter has forgotten what it showed, even the same label is painted again.
    painter->forget();
    EXPECT_TRUE(paint(label));
}

TEST_F(Painting, turnsFinePatternsIntoTheirMean) {
    const Surface chequered{
        SDL_CreateRGBSurfaceWithFormat(0, 200, 200, 32, SDL_PIXELFORMAT_RGBA32)};
    for (int pixel = 0; pixel < 200 * 200; ++pixel) {
        const SDL_Rect place{pixel % 200, pixel / 200, 1, 1};
        const bool isWhite = (place.x + place.y) % 2 == 0;
        SDL_FillRect(chequered.get(), &place, isWhite ? 0xFFFFFFFF : 0xFF000000);
    }
    const std::string file = home / "chequered.png";
    png_image image{};
    image.version = PNG_IMAGE_VERSION;
    image.width = image.height = 200;
    image.format = PNG_FORMAT_RGBA;
    png_image_write_to_file(&image, file.c_str(), 0, chequered->pixels, 0, nullptr);
    // These are the scales from 1536 by 2048 to 640 by 960. The 200 columns shrink to 83, and
    // picking single pixels would give 0 or 255 instead of a mean near 127.
    const Surface small = pixelsOf(Picture{file}, {0.4167F, 0.4688F});
    // The first row alone, four bytes a pixel, of which the loop reads the red one.
    const std::span bytes{static_cast<const Uint8*>(small->pixels), std::size_t{4} * 83};
    for (std::size_t red = 0; red < bytes.size(); red += 4) {
        EXPECT_NEAR(bytes[red], 127, 45);
    }
}

TEST_F(Painting, goesOnWithoutWhatCantBeRead) {
    const std::string good = readAsset("play.png").value();
    // Puts a false size into the header of a good picture. Width and height are big-endian and
    // start at byte 16. The checksum at byte 29 covers the 17 bytes from 12 on and is made to fit,
    // so that the picture isn't refused for its checksum before its size matters.
    const auto claiming = [&](Uint32 columns, Uint32 rows) {
        std::string file = good;
        const std::array size{SDL_SwapBE32(columns), SDL_SwapBE32(rows)};
        std::memcpy(&file[16], size.data(), sizeof size);
        const auto sum = static_cast<Uint32>(crc32(0, reinterpret_cast<Bytef*>(&file[12]), 17));
        return file.replace(29, 4, std::bit_cast<std::array<char, 4>>(SDL_SwapBE32(sum)).data(), 4);
    };
    const std::map<std::string, std::string> broken{
        {"text.png", "This is no picture at all, only some text."},
        {"short.png", good.substr(0, 2000)},
        {"shorter.png", good.substr(0, 45)},
        {"flat.png", claiming(620, 0)},
        {"vast.png", claiming(1'000'000, 1'000'000)}};
    std::vector<std::string> files{"none.png", home / "pipe.png"};
    // Nobody writes to this pipe, so opening it like a file would wait forever.
    mkfifo(files.back().c_str(), 0600);
    for (const auto& [name, bytes] : broken) {
        std::ofstream{files.emplace_back(home / name)} << bytes;
    }

    for (const std::string& file : files) {
        testing::internal::CaptureStderr();
        Sprite sprite{file};
        sprite.position = {768, 1024};
        paint(sprite);
        // The new place makes the drawing differ, so the painter has to paint again. There must
        // still be one line of log, not one for each attempt.
        sprite.position = {800, 1024};
        paint(sprite);
        const std::string log = testing::internal::GetCapturedStderr();
        EXPECT_NE(log.find(file), std::string::npos) << log;
        EXPECT_EQ(std::ranges::count(log, '\n'), 1) << log;
    }
}
