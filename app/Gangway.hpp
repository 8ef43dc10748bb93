/*
 * Resets the shared game state when constructed and opens the splash screen when started.
 */
#pragma once

#include "engine/scene/Application.hpp"

namespace gangway {

class Gangway : public engine::Application {
public:
    Gangway();
    void start() override;
};

} // namespace gangway
