/*
 * Measures and renders single lines of text with SDL_ttf. Measuring uses one font per name, kept
 * open at a fixed size, and scales the result, while rendering opens a font at the size wanted and
 * closes it again. Both go through the same opening function, whose static state has no lock, so
 * calls must not overlap on several threads.
 */
#include "engine/painting/Font.hpp"

#include "engine/device/InstalledFonts.hpp"
#include "engine/device/Log.hpp"

#include <SDL2/SDL_ttf.h>

#include <cmath>
#include <map>

namespace engine {
namespace {

struct FontDeleter {
    void operator()(TTF_Font* font) const { TTF_CloseFont(font); }
};
using Font = std::unique_ptr<TTF_Font, FontDeleter>;

constexpr int rulerSize = 100;

Font openFont(const std::string& name, int pixels) {
    // Runs once, at the first font. If it fails, every later request for a font gives null.
    static const bool ready = TTF_Init() == 0;
    static std::map<std::string, std::string> files;
    if (!files.contains(name)) {
        files[name] = fontFile(name);
    }
    Font font{ready ? TTF_OpenFont(files[name].c_str(), pixels) : nullptr};
    if (font != nullptr) {
        // Without it, a line grows evenly with its size.
        TTF_SetFontHinting(font.get(), TTF_HINTING_NONE);
    }
    return font;
}

// The font by which lines are measured. Null for one that can't be had, which is logged once.
TTF_Font* rulerOf(const std::string& name) {
    static std::map<std::string, Font> rulers;
    // The empty entry is made before the font is opened, so a font that failed is found as null
    // next time and neither tried nor logged again.
    const auto [ruler, isNew] = rulers.try_emplace(name);
    if (isNew) {
        ruler->second = openFont(name, rulerSize);
        if (ruler->second == nullptr) {
            log("font", name + ": " + TTF_GetError());
        }
    }
    return ruler->second.get();
}

} // namespace

Size textSize(const Text& text) {
    TTF_Font* ruler = rulerOf(text.font);
    int width = 0;
    int height = 0;
    if (ruler == nullptr || TTF_SizeUTF8(ruler, text.line.c_str(), &width, &height) != 0) {
        return {};
    }
    // A line measured 350 wide at size 100 is 140 wide at size 40.
    const float scale = text.size / rulerSize;
    return {static_cast<float>(width) * scale, static_cast<float>(height) * scale};
}

Surface renderText(const Text& text, float pixelsPerUnit) {
    // Rounded up, so that the letters don't come out smaller than asked: 20.2 pixels become 21.
    const Font font = openFont(text.font, static_cast<int>(std::ceil(text.size * pixelsPerUnit)));
    return Surface{font == nullptr ? nullptr
                                   : TTF_RenderUTF8_Blended(font.get(), text.line.c_str(),
                                                            {255, 255, 255, 255})};
}

} // namespace engine
