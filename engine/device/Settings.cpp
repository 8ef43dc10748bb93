/*
 * Keeps integers in memory and stores them as lines of key and value, closed by a last line that
 * proves the file complete. Loading sorts the file into sound, damaged or unreadable, and that
 * state decides whether flush may write and whether the old file is set aside first. Storing goes
 * through a synced draft that is renamed over the file. Changes made by set reach the disk only
 * with flush.
 */
#include "engine/device/Settings.hpp"

#include "engine/device/Log.hpp"

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>
#include <fstream>
#include <sstream>
#include <system_error>
#include <utility>

namespace engine {
namespace {

constexpr auto lastLine = "end"; // a file without it was cut short

// Owns an open file and turns each failed call but close into an exception, which flush catches.
// If opening fails the constructor throws, so the destructor never sees a bad number.
class Descriptor {
public:
    Descriptor(const std::filesystem::path& path, int flags)
        : number{check(open(path.c_str(), flags | O_CLOEXEC, 0644))} {}
    Descriptor(const Descriptor&) = delete;
    Descriptor& operator=(const Descriptor&) = delete;
    ~Descriptor() { close(number); }

    // The system may take fewer bytes than offered, so the rest is offered again.
    void write(std::string_view text) const {
        while (!text.empty()) {
            text.remove_prefix(
                static_cast<std::size_t>(check(::write(number, text.data(), text.size()))));
        }
    }
    void sync() const { check(fsync(number)); }

private:
    template <class Result>
    static Result check(Result result) {
        if (result < 0) {
            throw std::system_error{errno, std::generic_category()};
        }
        return result;
    }

    int number;
};

std::filesystem::path writeDraft(std::filesystem::path file, std::string_view text) {
    // The name is changed in place, so what is returned is the draft's path. A draft left by an
    // earlier run is overwritten.
    const Descriptor output{file += ".new", O_WRONLY | O_CREAT | O_TRUNC};
    output.write(text);
    // Without this the rename could reach the disk before the text does, and a power cut would
    // leave an empty file.
    output.sync();
    return file;
}

// The file holds either its old text or the draft's, whenever the power fails.
void replaceBy(const std::filesystem::path& file, const std::filesystem::path& draft) {
    std::filesystem::rename(draft, file);
    // The rename is a change to the folder, so the folder has to be synced too.
    Descriptor{file.parent_path(), O_RDONLY | O_DIRECTORY}.sync();
}

// Never throws: keeping the old must not hinder storing the new.
void setAside(const std::filesystem::path& file) {
    std::error_code failure;
    std::filesystem::path aside;
    // Takes the first free number, so that earlier damaged files aren't overwritten.
    for (int number = 1; aside.empty() || exists(aside, failure); ++number) {
        aside = file.string() + ".damaged" + std::to_string(number);
    }
    // A copy leaves no moment without the file; a new name needs no room.
    if (!copy_file(file, aside, failure)) {
        rename(file, aside, failure);
    }
    log("settings", file.string() + (failure ? " can't be kept: " + failure.message()
                                             : " is kept as " + aside.string()));
}

} // namespace

Settings::Settings(std::filesystem::path path) : file{std::move(path)} {
    state = load();
    if (state == State::damaged) {
        log("settings", file.string() + " is damaged, and was read as far as possible");
        changed = true;
        flush();
    }
}

int Settings::get(const std::string& key) const {
    const auto value = values.find(key);
    return value == values.end() ? 0 : value->second;
}

void Settings::set(const std::string& key, int value) {
    // A missing key reads as 0, so setting a new key to 0 doesn't cause a write by itself.
    changed |= get(key) != value;
    values[key] = value;
}

void Settings::flush() {
    if (!changed || state == State::unreadable) {
        return;
    }
    std::ostringstream text;
    for (const auto& [key, value] : values) {
        text << key << ' ' << value << '\n';
    }
    text << lastLine << '\n';
    try {
        // The draft comes first: if it fails, the old file is untouched and still counts as
        // damaged.
        const std::filesystem::path draft = writeDraft(file, text.str());
        // The state changes before the file is set aside, so a later flush doesn't keep it a
        // second time.
        if (std::exchange(state, State::sound) == State::damaged) {
            setAside(file);
        }
        replaceBy(file, draft);
        changed = false;
    } catch (const std::system_error& error) {
        log("settings", file.string() + " not stored: " + error.what());
    }
}

Settings::State Settings::load() {
    std::error_code failure;
    const std::filesystem::file_status found = status(file, failure);
    // No file yet is the normal first run.
    if (found.type() == std::filesystem::file_type::not_found) {
        return State::sound;
    }
    // Not opened at all, because reading a pipe might never end.
    if (!failure && !is_regular_file(found)) {
        return State::damaged;
    }
    std::ifstream input{file};
    const bool isWhole = read(input);
    if (!input.is_open() || input.bad()) {
        log("settings", file.string() + " can't be read, so this run stores nothing: " +
                            std::generic_category().message(errno));
        return State::unreadable;
    }
    return isWhole ? State::sound : State::damaged;
}

// Lines that make sense are kept even if others don't. "level 3" counts; "level", "level 3x" and a
// number too large for an int don't. Reading stops at the last line, and a file without it isn't
// whole.
bool Settings::read(std::istream& input) {
    bool isWhole = true;
    std::string line;
    while (std::getline(input, line) && line != lastLine) {
        std::istringstream fields{line};
        std::string key;
        int value = 0;
        if (fields >> key >> value && fields.eof()) {
            values[key] = value;
        } else {
            isWhole = false;
        }
    }
    return isWhole && line == lastLine;
}

} // namespace engine
