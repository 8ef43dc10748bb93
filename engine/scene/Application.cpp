/*
 * Remembers the application constructed last, through which director() and settings() reach its
 * members, so one must exist before either is called.
 */
#include "engine/scene/Application.hpp"

#include "engine/device/DataFolder.hpp"

#include <utility>

namespace engine {
namespace {

Application* running = nullptr;

}

Application::Application(std::string title)
    : name{std::move(title)}, settings{dataFolder(name) / "settings"} {
    running = this;
}

Application& Application::current() { return *running; }

} // namespace engine
