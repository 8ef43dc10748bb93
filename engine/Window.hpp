#pragma once

namespace engine {

class Application;

// Starts the application in a window of its own and plays it until that is closed. Says whether
// there was a display for it.
bool playInWindow(Application& application);

} // namespace engine
