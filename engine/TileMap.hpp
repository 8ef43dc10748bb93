#pragma once

#include "engine/Node.hpp"

#include <map>
#include <memory>
#include <string>
#include <utility>
#include <vector>

namespace pugi {
class xml_node;
}

namespace engine {

// A map made in the Tiled editor: it shows its tile layers and knows where its objects lie.
class TileMap final : public Node {
public:
    // Nothing for a file that can't be read, which is logged.
    static std::unique_ptr<TileMap> load(const std::string& file);

    [[nodiscard]] int columns() const { return width; }
    [[nodiscard]] int rows() const { return height; }
    [[nodiscard]] Size tileSize() const { return tile; }
    [[nodiscard]] Size size() const override;

    [[nodiscard]] bool hasObjects(const std::string& group) const { return groups.contains(group); }
    // An object's "x" or "y", upward from the map's lower edge. 0 where there is no such number,
    // which is logged.
    [[nodiscard]] int objectValue(const std::string& group, const std::string& object,
                                  const std::string& property) const;

protected:
    void drawSelf(Drawing& drawing, const Transform& place) const override;

private:
    using Object = std::map<std::string, int>;
    struct Tileset {
        int firstTile;
        int columns;
        int rows;
        std::string picture;
    };
    struct Tile {
        std::string picture;
        Rect part;
        Vec2 corner;
    };

    TileMap(std::string name, const pugi::xml_node& map);
    void readTileset(const pugi::xml_node& tileset);
    void readLayer(const pugi::xml_node& layer);
    void readObjects(const pugi::xml_node& group);
    void addTile(int number, int column, int row);

    std::string file;
    int width;
    int height;
    Size tile;
    std::vector<Tileset> tilesets;
    std::vector<Tile> tiles;
    std::map<std::string, std::map<std::string, Object>> groups;
};

} // namespace engine
