#pragma once

#include "level/EndPanel.hpp"

#include <array>

namespace gangway {

// Lights the stars earned one after the other; its buttons act once the last one shines.
class WinPanel : public EndPanel {
public:
    WinPanel();

private:
    void light(int star);
    void menuactive();

    std::array<engine::ImageButton*, 3> items;
};

} // namespace gangway
