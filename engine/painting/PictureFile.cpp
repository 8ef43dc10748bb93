/*
 * Reads PNG files with libpng's simplified interface. A reader opens a file and its header at
 * once, which is enough for the size; decoding goes on from the same state and fills a surface.
 * Sizes are remembered in a map without a lock, while decoding shares no state here and so can run
 * on several threads.
 */
#include "engine/painting/PictureFile.hpp"

#include "engine/device/Assets.hpp"
#include "engine/device/Log.hpp"

#include <png.h>

#include <cstdint>
#include <map>
#include <utility>

namespace engine {
namespace {

// The system may promise memory that it hasn't got, and kill whoever takes it.
constexpr std::uint64_t mostPixels = 1 << 26;

// Owns what libpng allocates between the two steps of reading, so it can't be copied: two readers
// would free the same memory.
class PngReader {
public:
    explicit PngReader(std::string name) : file{std::move(name)} {
        image.version = PNG_IMAGE_VERSION;
        const std::optional<std::string> path = findAsset(file);
        isOpen = path && check(png_image_begin_read_from_file(&image, path->c_str()));
    }
    PngReader(const PngReader&) = delete;
    PngReader& operator=(const PngReader&) = delete;
    ~PngReader() { png_image_free(&image); }

    [[nodiscard]] Size size() const {
        return isOpen ? Size{static_cast<float>(image.width), static_cast<float>(image.height)}
                      : Size{};
    }

    Surface decode() {
        if (!isOpen) {
            return nullptr;
        }
        // Widened to 64 bits before multiplying, or a huge header could overflow and look small.
        // 8192 by 8192 is just allowed.
        const bool isSane = std::uint64_t{image.width} * image.height <= mostPixels;
        Surface surface =
            isSane ? blank(static_cast<int>(image.width), static_cast<int>(image.height)) : nullptr;
        if (surface == nullptr) {
            log("picture", file + ": too large for the memory");
            return nullptr;
        }
        // Has to be set between the beginning and the end of reading; it matches the byte order of
        // a blank surface.
        image.format = PNG_FORMAT_RGBA;
        const int result =
            png_image_finish_read(&image, nullptr, surface->pixels, surface->pitch, nullptr);
        return check(result) ? std::move(surface) : nullptr;
    }

private:
    [[nodiscard]] bool check(int result) const {
        if (result == 0) {
            log("picture", file + ": " + image.message);
        }
        return result != 0;
    }

    std::string file;
    png_image image{};
    bool isOpen = false;
};

} // namespace

Size pictureSize(const std::string& file) {
    static std::map<std::string, Size> known;
    const auto found = known.find(file);
    // A file that can't be read is remembered with an empty size, so it isn't opened again for
    // this question.
    return found != known.end() ? found->second : known[file] = PngReader{file}.size();
}

Surface decodePicture(const std::string& file) { return PngReader{file}.decode(); }

} // namespace engine
