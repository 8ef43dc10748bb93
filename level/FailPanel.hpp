#pragma once

#include "level/EndPanel.hpp"

namespace gangway {

// Offers to play the level again, also with hints.
class FailPanel : public EndPanel {
public:
    FailPanel();

private:
    void addHintItem();
};

} // namespace gangway
