/*
 * Writes each distinct line to standard error once per process; one lock guards both the memory of
 * lines and the output.
 */
#include "engine/device/Log.hpp"

#include <iostream>
#include <mutex>
#include <set>
#include <string>

namespace engine {

void log(std::string_view tag, std::string_view line) {
    static std::mutex oneAtATime;
    static std::set<std::string> said;
    const std::string whole = std::string{tag}.append(": ").append(line).append("\n");
    const std::lock_guard lock{oneAtATime};
    if (said.insert(whole).second) {
        std::cerr << whole;
    }
}

} // namespace engine
