/*
 * Turns a Tiled map into a flat list of pictures to draw, and answers where its objects lie. The
 * constructor reads the measures, the tilesets and the layers in that order, since a tile needs
 * the earlier ones to find its picture and corner. Tiles are worked out once, while the document
 * is kept because objects are looked up in it on demand. Tiled counts y downward from the top and
 * the engine upward, so rows, picture parts and objects are flipped.
 */
#include "engine/scene/TileMap.hpp"

#include "engine/device/Assets.hpp"
#include "engine/device/Log.hpp"
#include "engine/painting/Drawing.hpp"

#include <pugixml.hpp>

#include <algorithm>
#include <charconv>
#include <cmath>
#include <optional>
#include <sstream>
#include <string_view>
#include <utility>

namespace engine {
namespace {

// Cuts towards zero: "12.7" gives 12 and "-3.9" gives -3. The text must be a number to its last
// character, so an empty one or "12px" gives nothing. The bound keeps the cast within int and also
// turns away infinity and NaN.
std::optional<int> wholeUnits(std::string_view text) {
    double number = 0;
    const auto [end, error] = std::from_chars(text.begin(), text.end(), number);
    constexpr double farOff = 1e6;
    const bool isNumber = error == std::errc{} && end == text.end() && std::abs(number) < farOff;
    return isNumber ? std::optional{static_cast<int>(number)} : std::nullopt;
}

std::unique_ptr<pugi::xml_document> parse(const std::string& file) {
    const std::optional<std::string> text = readAsset(file);
    if (!text) {
        return nullptr;
    }
    auto document = std::make_unique<pugi::xml_document>();
    const pugi::xml_parse_result result = document->load_string(text->c_str());
    if (!result) {
        log("map", file + ": " + result.description());
        return nullptr;
    }
    return document;
}

} // namespace

std::unique_ptr<TileMap> TileMap::load(const std::string& file) {
    std::unique_ptr<pugi::xml_document> document = parse(file);
    return std::unique_ptr<TileMap>{document == nullptr ? nullptr
                                                        : new TileMap{file, std::move(document)}};
}

// Defined here, where xml_document is complete, as the unique_ptr needs to delete it.
TileMap::~TileMap() = default;

Size TileMap::size() const {
    return {static_cast<float>(width) * tile.width, static_cast<float>(height) * tile.height};
}

bool TileMap::hasObjects(const std::string& group) const { return !groupNamed(group).empty(); }

TileMap::Place TileMap::placeOf(const std::string& group, const std::string& object) const {
    // pugixml answers a failed search with an empty node whose attributes read as empty text, so a
    // missing group or object ends up as missing numbers.
    const pugi::xml_node node =
        groupNamed(group).find_child_by_attribute("object", "name", object.c_str());
    const std::optional<int> x = wholeUnits(node.attribute("x").value());
    const std::optional<int> down = wholeUnits(node.attribute("y").value());
    if (!x || !down) {
        log("map", file + ": " + object + " has no place, what is missing is taken as 0");
    }
    const int objectHeight = wholeUnits(node.attribute("height").value()).value_or(0);
    const int mapHeight = static_cast<int>(size().height);
    // In a map 320 high, an object 100 down with a height of 32 gets y = 320 - 100 - 32 = 188, its
    // lower edge.
    return {x.value_or(0), down ? mapHeight - *down - objectHeight : 0};
}

void TileMap::drawSelf(Drawing& drawing, const Transform& place) const {
    for (const Tile& each : tiles) {
        drawing.add({Picture{each.picture}, place * Transform{.origin = each.corner}, tile, opacity,
                     each.part});
    }
}

TileMap::TileMap(std::string name, std::unique_ptr<pugi::xml_document> text)
    : file{std::move(name)}, document{std::move(text)} {
    const pugi::xml_node map = document->child("map");
    width = map.attribute("width").as_int();
    height = map.attribute("height").as_int();
    tile = {map.attribute("tilewidth").as_float(), map.attribute("tileheight").as_float()};
    anchor = {0, 0};
    for (const pugi::xml_node& tileset : map.children("tileset")) {
        readTileset(tileset);
    }
    for (const pugi::xml_node& layer : map.children("layer")) {
        readLayer(layer);
    }
}

// A tileset stands in the map, or in a file of its own for all maps that use it.
void TileMap::readTileset(const pugi::xml_node& tileset) {
    const pugi::xml_attribute source = tileset.attribute("source");
    const std::unique_ptr<pugi::xml_document> shared =
        source.empty() ? nullptr : parse(source.value());
    // A handle into the shared document, which must therefore live until the end of the method. If
    // that can't be read, the map's own element is used; without a tilecount it gets 0 rows and
    // matches no tile.
    const pugi::xml_node described = shared ? shared->child("tileset") : tileset;
    const std::uint32_t columns = std::max(1U, described.attribute("columns").as_uint());
    tilesets.push_back({described.child("image").attribute("source").value(),
                        tileset.attribute("firstgid").as_uint(), columns,
                        described.attribute("tilecount").as_uint() / columns});
}

void TileMap::readLayer(const pugi::xml_node& layer) {
    constexpr std::uint32_t turned = 0xE0000000; // tiles are shown as they are, however turned
    const pugi::xml_node data = layer.child("data");
    if (std::string_view{data.attribute("encoding").value()} != "csv" || data.text().empty()) {
        log("map", file + ": " + layer.attribute("name").value() + " isn't saved as plain CSV");
        return;
    }
    std::istringstream numbers{data.child_value()};
    std::uint32_t number = 0;
    // In a map 10 wide, index 23 is column 3 of row 2. Reading ends at the first thing that is no
    // number, and a width of 0 is kept from the division.
    for (int index = 0; width > 0 && numbers >> number; ++index) {
        addTile(number & ~turned, index % width, index / width);
        numbers.ignore(); // the comma
    }
}

void TileMap::addTile(std::uint32_t number, int column, int row) {
    // The first check keeps the unsigned subtraction from wrapping. Number 0, an empty cell in
    // Tiled, lies below a first tile of 1 and so finds no set.
    const auto set = std::ranges::find_if(tilesets, [number](const Tileset& each) {
        return number >= each.firstTile && number - each.firstTile < each.columns * each.rows;
    });
    if (set == tilesets.end()) {
        return;
    }
    const std::uint32_t index = number - set->firstTile;
    const std::uint32_t across = index % set->columns;
    // With 4 columns and 3 rows, index 2 lies in the top row: across is 2, up is 2, and its part
    // begins at (1/2, 2/3) of the picture.
    const std::uint32_t up = set->rows - 1 - index / set->columns;
    const Size share{1 / static_cast<float>(set->columns), 1 / static_cast<float>(set->rows)};
    // The corner is the lower left one: row 0 of a map 320 high with tiles of 32 stands at 288.
    tiles.push_back(
        {set->picture,
         {{static_cast<float>(across) * share.width, static_cast<float>(up) * share.height}, share},
         {static_cast<float>(column) * tile.width,
          size().height - static_cast<float>(row + 1) * tile.height}});
}

pugi::xml_node TileMap::groupNamed(const std::string& name) const {
    return document->child("map").find_child_by_attribute("objectgroup", "name", name.c_str());
}

} // namespace engine
