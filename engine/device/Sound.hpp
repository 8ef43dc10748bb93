#pragma once

#include <string>

namespace engine {

// Without a sound device, or before this is called, the program plays silently.
void openSound();

// Plays a sound file once, as it is.
void playEffect(const std::string& file);

} // namespace engine
