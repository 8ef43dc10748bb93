#pragma once

#include <functional>

namespace engine {

// Plays the application in a window of its own until that is closed. Says whether it could: it
// creates none where there is no display for it.
bool playInWindow(const std::function<void()>& createApplication);

} // namespace engine
