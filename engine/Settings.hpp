#pragma once

#include <filesystem>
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
    void load();
    void keepDamagedFile();

    std::filesystem::path file;
    std::map<std::string, int> values;
    bool changed = false;
    bool damaged = false; // the file holds something that can't be read
};

} // namespace engine
