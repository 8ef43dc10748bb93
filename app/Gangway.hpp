#pragma once

#include "engine/Application.hpp"

namespace gangway {

class Gangway : public engine::Application {
public:
    Gangway();
    void start() override;
    void enterBackground() override { director.stopFrames(); }
    void enterForeground() override { director.startFrames(); }
};

} // namespace gangway
