#pragma once

#include <filesystem>
#include <iosfwd>
#include <map>
#include <string>

namespace engine {

// Integers by key, kept in one file.
class Settings {
public:
    explicit Settings(std::filesystem::path path);

    [[nodiscard]] int get(const std::string& key) const; // 0 where missing
    void set(const std::string& key, int value);

    // Once this returns, the values survive a kill and a power cut. If they can't be stored, that
    // is logged and the file stays as it was.
    void flush();

private:
    enum class State {
        sound,
        damaged,   // what it still tells is stored anew, and it is kept under another name
        unreadable // it may hold more than is known, so it is never written
    };
    State load();
    bool read(std::istream& input); // says whether all of it made sense

    std::filesystem::path file;
    std::map<std::string, int> values;
    bool changed = false;
    State state = State::sound; // of the file
};

} // namespace engine
