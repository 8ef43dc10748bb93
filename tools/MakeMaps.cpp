/*
 * Rebuilds map files by searching a layout for each requested level and writing it as a Tiled map.
 * main turns the arguments into level numbers, and makeMap checks the number, runs the search,
 * writes the file and reports the two move counts. Errors travel as exceptions to main, which
 * stops at the first one; maps finished before it stay written.
 */
#include "tools/LayoutSearch.hpp"

#include <algorithm>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <iostream>
#include <iterator>
#include <numeric>
#include <stdexcept>
#include <string>
#include <vector>

// Makes the maps of all levels, or of those named after the folder, anew from their hint scripts.
namespace gangway {
namespace {

void writeBackground(std::ostream& map) {
    for (int tile = 1; tile <= Board::size * Board::size; ++tile) {
        const bool endsRow = tile % Board::size == 0;
        // No comma may follow the last number. With 36 tiles, 5 gives "5,", 6 gives "6," and a
        // line break, and 36 a line break alone.
        map << tile << (tile == Board::size * Board::size ? "\n" : endsRow ? ",\n" : ",");
    }
}

void writeObject(std::ostream& map, const Block& block, Position position) {
    // The map counts y downward from its top edge, the board upward from the bottom: on a board
    // 1440 high, 120 becomes 1320.
    map << "  <object id=\"" << block.number << "\" name=\"" << mapObject(block) << "\" x=\""
        << position.x << "\" y=\"" << Board::size * Board::tile - position.y
        << "\">\n   <point/>\n  </object>\n";
}

void writeMap(std::ostream& map, const LevelData& level, const Layout& layout) {
    // Size and tile size are plain text here, while the numbers below come from Board, so both
    // have to be changed together.
    map << R"(<?xml version="1.0" encoding="UTF-8"?>
<map version="1.8" orientation="orthogonal" renderorder="right-down" width="6" height="6" tilewidth="240" tileheight="240" infinite="0" nextlayerid="3" nextobjectid="15">
 <tileset firstgid="1" source="board.tsx"/>
 <layer id="1" name="Background" width="6" height="6">
  <data encoding="csv">
)";
    writeBackground(map);
    map << R"(</data>
 </layer>
 <objectgroup id="2" name="Objects">
)";
    // The two lists go by the same index, which works because best puts the layout into the
    // level's order.
    for (std::size_t i = 0; i < level.blocks.size(); ++i) {
        writeObject(map, level.blocks[i], layout.blocks[i].position);
    }
    map << " </objectgroup>\n</map>\n";
}

void makeMap(const std::filesystem::path& folder, int number) {
    if (number < 1 || number > levelCount) {
        throw std::runtime_error{"there is no level " + std::to_string(number)};
    }
    const LevelData& level = levelData(number);
    const std::optional<Layout> layout = LayoutSearch{level}.best();
    if (!layout) {
        throw std::runtime_error{"no layout fits the hints of level " + std::to_string(number)};
    }
    // Opened only after the search has succeeded, so a level without a layout keeps its old map.
    std::ofstream map{folder / mapFile(number)};
    writeMap(map, level, *layout);
    // Also catches a file that couldn't be opened, as the stream has been in a failed state since
    // then.
    if (!map.flush()) {
        throw std::runtime_error{"can't write to " + folder.string()};
    }
    std::cout << "level " << number << ": budget " << level.moveBudget << ", shortest solution "
              << layout->shortestSolution << std::endl;
}

} // namespace
} // namespace gangway

int main(int count, char** arguments) {
    const std::vector<std::string> given{arguments + 1, arguments + count};
    if (given.empty()) {
        std::cerr << "usage: make-maps FOLDER [LEVEL...]\n";
        return 1;
    }
    std::vector<int> levels;
    // A word that is no number becomes 0, which makeMap then rejects as a level that doesn't
    // exist.
    std::ranges::transform(given.begin() + 1, given.end(), std::back_inserter(levels),
                           [](const std::string& number) { return std::atoi(number.c_str()); });
    if (levels.empty()) {
        levels.resize(gangway::levelCount);
        std::iota(levels.begin(), levels.end(), 1);
    }
    try {
        for (const int level : levels) {
            gangway::makeMap(given.front(), level);
        }
    } catch (const std::exception& error) {
        std::cerr << error.what() << '\n';
        return 1;
    }
}
