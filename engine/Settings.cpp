/*
 * Keeps whole numbers by name in memory and stores them in a text file, one pair to a line. The
 * constructor reads the file, get and set work on memory alone, and flush writes everything if
 * something has changed. A damaged file is set aside before a new one takes its name.
 */
#include "engine/Settings.hpp"

#include "engine/Platform.hpp"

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

// Owns an open file and closes it at the end of its scope. It can't be copied, since two owners
// would close the same number twice.
class Descriptor {
public:
    Descriptor(const std::filesystem::path& path, int flags)
        : number{check(open(path.c_str(), flags | O_CLOEXEC, 0644))} {}
    Descriptor(const Descriptor&) = delete;
    Descriptor& operator=(const Descriptor&) = delete;
    ~Descriptor() { close(number); }

    void write(std::string_view text) const {
        // The system may take fewer bytes than offered, so the rest is offered again until none is
        // left.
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

// The file holds either its old text or the new one, whenever the power fails.
void replaceText(const std::filesystem::path& file, std::string_view text) {
    std::filesystem::path draft = file;
    draft += ".new";
    const Descriptor output{draft, O_WRONLY | O_CREAT | O_TRUNC};
    output.write(text);
    // The order matters: the text reaches the disk before the draft takes the file's name, and the
    // folder is synced last so that the new name lasts too.
    output.sync();
    std::filesystem::rename(draft, file);
    Descriptor{file.parent_path(), O_RDONLY | O_DIRECTORY}.sync();
}

} // namespace

Settings::Settings(std::filesystem::path path) : file{std::move(path)} {
    load();
    if (damaged) {
        // Nothing was set yet, and flush would return at once without this.
        changed = true;
        flush();
    }
}

int Settings::get(const std::string& key) const {
    const auto value = values.find(key);
    return value == values.end() ? 0 : value->second;
}

void Settings::set(const std::string& key, int value) {
    // An unknown key reads as 0, so setting it to 0 is no change. Keys must be free of white
    // space, which separates them from their values in the file.
    changed |= get(key) != value;
    values[key] = value;
}

void Settings::flush() {
    if (!changed) {
        return;
    }
    std::ostringstream text;
    for (const auto& [key, value] : values) {
        text << key << ' ' << value << '\n';
    }
    text << lastLine << '\n';
    try {
        keepDamagedFile();
        replaceText(file, text.str());
        // Reached only if nothing was thrown; after a failure the next flush tries again.
        changed = false;
    } catch (const std::system_error& error) {
        log("settings", file.string() + " not stored: " + error.what());
    }
}

void Settings::load() {
    std::error_code unreadable;
    // A missing file is no damage, just an empty start.
    if (!std::filesystem::exists(file, unreadable)) {
        return;
    }
    std::ifstream input{file};
    std::string line;
    while (std::getline(input, line) && line != lastLine) {
        std::istringstream fields{line};
        std::string key;
        int value = 0;
        // The number must end the line: "level 7" is taken, "level 7x" and a bare "level" count as
        // damage.
        if (fields >> key >> value && fields.eof()) {
            values[key] = value;
        } else {
            damaged = true;
        }
    }
    // Without the closing line the loop ends on something else, as it does for an empty file.
    damaged |= line != lastLine;
}

void Settings::keepDamagedFile() {
    if (!damaged) {
        return;
    }
    std::filesystem::path aside;
    // Looks for the first free name: ".damaged1", then ".damaged2" and so on.
    for (int number = 1; aside.empty() || std::filesystem::exists(aside); ++number) {
        aside = file;
        aside += ".damaged" + std::to_string(number);
    }
    // The link is a second name for the old content, which therefore survives when the draft
    // replaces the first. If linking fails it throws, and the old file is left in place.
    std::filesystem::create_hard_link(file, aside);
    log("settings",
        file.string() + " is damaged: kept as " + aside.string() + ", read as far as possible");
    damaged = false;
}

} // namespace engine
