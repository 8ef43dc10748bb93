#pragma once

#include "engine/scene/Node.hpp"

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

namespace pugi {
class xml_document;
class xml_node;
} // namespace pugi

namespace engine {

// A map made in the Tiled editor: it shows its tile layers and knows where its objects lie.
class TileMap final : public Node {
public:
    // Nothing for a file that can't be read, which is logged.
    static std::unique_ptr<TileMap> load(const std::string& file);
    ~TileMap() override;

    [[nodiscard]] int columns() const { return width; }
    [[nodiscard]] Size size() const override;

    // Whole units, upward from the map's lower edge.
    struct Place {
        int x = 0;
        int y = 0;
    };
    [[nodiscard]] bool hasObjects(const std::string& group) const;
    // What is missing or no number counts as 0, which is logged.
    [[nodiscard]] Place placeOf(const std::string& group, const std::string& object) const;

protected:
    void drawSelf(Drawing& drawing, const Transform& place) const override;

private:
    struct Tileset {
        std::string picture;
        std::uint32_t firstTile;
        std::uint32_t columns;
        std::uint32_t rows;
    };
    struct Tile {
        std::string picture;
        Rect part;
        Vec2 corner;
    };

    TileMap(std::string name, std::unique_ptr<pugi::xml_document> text);
    void readTileset(const pugi::xml_node& tileset);
    void readLayer(const pugi::xml_node& layer);
    void addTile(std::uint32_t number, int column, int row);
    [[nodiscard]] pugi::xml_node groupNamed(const std::string& name) const;

    std::string file;
    std::unique_ptr<pugi::xml_document> document;
    int width;
    int height;
    Size tile;
    std::vector<Tileset> tilesets;
    std::vector<Tile> tiles;
};

} // namespace engine
