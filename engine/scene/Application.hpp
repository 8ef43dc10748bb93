#pragma once

#include "engine/device/Settings.hpp"
#include "engine/scene/Director.hpp"

#include <string>

namespace engine {

// The program itself. The one that was constructed last is the one that runs.
class Application {
public:
    // The title stands over the window and names the folder of the settings.
    explicit Application(std::string title);
    Application(const Application&) = delete;
    Application& operator=(const Application&) = delete;
    virtual ~Application() = default;

    virtual void start() = 0;
    void enterBackground() { director.stopFrames(); }
    void enterForeground() { director.startFrames(); }

    static Application& current();

    const std::string name;
    Director director;
    Settings settings;
};

inline Director& director() { return Application::current().director; }
inline Settings& settings() { return Application::current().settings; }

} // namespace engine
