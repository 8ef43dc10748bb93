/*
 * Reads a Tiled map from XML into a flat list of placed tiles and a table of object positions,
 * after which the XML is no longer needed. Tilesets are read before layers, because each tile
 * number is looked up in them as it is added. The file counts y downward from the top and the
 * engine upward from the bottom, so tiles, picture parts and objects are all flipped on the way
 * in. Drawing just walks the list, in the order of the layers in the file.
 */
#include "engine/TileMap.hpp"

#include "engine/Drawing.hpp"
#include "engine/Platform.hpp"

#include <pugixml.hpp>

#include <algorithm>
#include <charconv>
#include <cmath>
#include <cstdlib>
#include <optional>
#include <sstream>
#include <string_view>

namespace engine {
namespace {

// The whole text must be a number: "12px" and an empty text give nothing. The bound also turns
// away infinity and NaN, so the callers' casts to int stay in range.
std::optional<double> numberIn(std::string_view text) {
    double number = 0;
    const auto [end, error] = std::from_chars(text.begin(), text.end(), number);
    constexpr double farOff = 1e6;
    const bool whole = error == std::errc{} && end == text.end();
    return whole && std::abs(number) < farOff ? std::optional{number} : std::nullopt;
}

} // namespace

std::unique_ptr<TileMap> TileMap::load(const std::string& file) {
    pugi::xml_document document;
    const pugi::xml_parse_result result = document.load_file(assetPath(file).c_str());
    const pugi::xml_node map = document.child("map");
    if (!result || !map) {
        log("map", file + ": " + (result ? "no map in it" : result.description()));
        return nullptr;
    }
    return std::unique_ptr<TileMap>{new TileMap{file, map}};
}

Size TileMap::size() const {
    return {static_cast<float>(width) * tile.width, static_cast<float>(height) * tile.height};
}

// The group must exist, or at() throws; hasObjects tells beforehand. Only a missing object or
// property falls back to 0.
int TileMap::objectValue(const std::string& group, const std::string& object,
                         const std::string& property) const {
    const auto& objects = groups.at(group);
    if (const auto found = objects.find(object); found != objects.end()) {
        if (const auto value = found->second.find(property); value != found->second.end()) {
            return value->second;
        }
    }
    log("map", file + ": " + object + " has no number " + property + ", taken as 0");
    return 0;
}

void TileMap::drawSelf(Drawing& drawing, const Transform& place) const {
    for (const Tile& each : tiles) {
        drawing.add({Picture{each.picture}, place * Transform{.origin = each.corner}, tile, opacity,
                     each.part});
    }
}

TileMap::TileMap(std::string name, const pugi::xml_node& map)
    : file{std::move(name)}, width{map.attribute("width").as_int()},
      height{map.attribute("height").as_int()}, tile{map.attribute("tilewidth").as_float(),
                                                     map.attribute("tileheight").as_float()} {
    anchor = {0, 0};
    for (const pugi::xml_node& tileset : map.children("tileset")) {
        readTileset(tileset);
    }
    for (const pugi::xml_node& layer : map.children("layer")) {
        readLayer(layer);
    }
    for (const pugi::xml_node& group : map.children("objectgroup")) {
        readObjects(group);
    }
}

void TileMap::readTileset(const pugi::xml_node& tileset) {
    pugi::xml_document shared; // a tileset that several maps use stands in a file of its own
    // The first tile number always comes from the map's own element, since it differs from map to
    // map; the rest comes from the shared file if there is one.
    if (const pugi::xml_attribute source = tileset.attribute("source")) {
        if (!shared.load_file(assetPath(source.value()).c_str())) {
            log("map", file + ": no tileset " + source.value());
        }
    }
    const pugi::xml_node described = shared.empty() ? tileset : shared.child("tileset");
    // At least one column and row, as both are divided by later. 12 tiles in 4 columns make 3
    // rows.
    const int columns = std::max(1, described.attribute("columns").as_int());
    const int rows = std::max(1, described.attribute("tilecount").as_int() / columns);
    tilesets.push_back({tileset.attribute("firstgid").as_int(), columns, rows,
                        described.child("image").attribute("source").value()});
}

// Expects the numbers separated by commas, row by row from the top. In a map 3 wide, the fifth
// number has index 4 and lands in column 1, row 1. Without a width nothing is read, which also
// avoids dividing by 0.
void TileMap::readLayer(const pugi::xml_node& layer) {
    std::istringstream numbers{layer.child_value("data")};
    std::string number;
    for (int index = 0; width > 0 && std::getline(numbers, number, ','); ++index) {
        addTile(std::atoi(number.c_str()), index % width, index / width);
    }
}

void TileMap::readObjects(const pugi::xml_node& group) {
    // This creates the group even if it holds no objects, so hasObjects is true for an empty one.
    // Objects of the same name share one entry, where the later numbers win.
    auto& objects = groups[group.attribute("name").value()];
    for (const pugi::xml_node& each : group.children("object")) {
        Object& object = objects[each.attribute("name").value()];
        if (const auto x = numberIn(each.attribute("x").value())) {
            object["x"] = static_cast<int>(*x);
        }
        if (const auto y = numberIn(each.attribute("y").value())) {
            // The file gives the upper edge, this stores the lower one: in a map 160 high, y 32
            // and height 16 give 112.
            object["y"] =
                static_cast<int>(size().height - *y - each.attribute("height").as_double());
        }
    }
}

// A number outside every tileset, such as 0 where the first tile is 1, adds nothing. With first
// tile 1, 4 columns and 3 rows, number 6 has index 5: across 1, up 1, so its part starts at a
// quarter of the picture's width and a third of its height.
void TileMap::addTile(int number, int column, int row) {
    for (const Tileset& set : tilesets) {
        const int index = number - set.firstTile;
        if (index < 0 || index >= set.columns * set.rows) {
            continue;
        }
        const Size share{1 / static_cast<float>(set.columns), 1 / static_cast<float>(set.rows)};
        const int across = index % set.columns;
        const int up = set.rows - 1 - index / set.columns;
        const Vec2 corner{static_cast<float>(column) * tile.width,
                          size().height - static_cast<float>(row + 1) * tile.height};
        tiles.push_back(
            {set.picture,
             {{static_cast<float>(across) * share.width, static_cast<float>(up) * share.height},
              share},
             corner});
    }
}

} // namespace engine
