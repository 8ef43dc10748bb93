/*
 * Finds installed fonts through fontconfig, opens them with SDL_ttf, and measures and renders
 * lines of text. Files are remembered by font name and open fonts by name and pixel size, both
 * until the process ends. Measuring uses the size in design units, rendering the size in pixels of
 * the frame.
 */
#include "engine/Font.hpp"

#include "engine/Platform.hpp"

#include <SDL2/SDL_ttf.h>
#include <fontconfig/fontconfig.h>

#include <cmath>
#include <map>
#include <utility>

namespace engine {
namespace {

struct FontDeleter {
    void operator()(TTF_Font* font) const { TTF_CloseFont(font); }
};
using Font = std::unique_ptr<TTF_Font, FontDeleter>;

// The file of the installed font that comes nearest to a name like "Arial Bold".
std::string fontFile(const std::string& name) {
    // The last word is the style: "Times New Roman Italic" becomes "Times New Roman:style=Italic".
    // A name without a space serves as both family and style.
    const std::size_t space = name.rfind(' ');
    const std::string pattern = name.substr(0, space) + ":style=" + name.substr(space + 1);
    const std::unique_ptr<FcPattern, decltype(&FcPatternDestroy)> wanted{
        FcNameParse(reinterpret_cast<const FcChar8*>(pattern.c_str())), FcPatternDestroy};
    FcConfigSubstitute(nullptr, wanted.get(), FcMatchPattern);
    FcDefaultSubstitute(wanted.get());
    FcResult result{};
    const std::unique_ptr<FcPattern, decltype(&FcPatternDestroy)> found{
        FcFontMatch(nullptr, wanted.get(), &result), FcPatternDestroy};
    FcChar8* file = nullptr;
    if (found == nullptr || FcPatternGetString(found.get(), FC_FILE, 0, &file) != FcResultMatch) {
        return {};
    }
    // The text belongs to the found pattern, so it is copied before that is freed.
    return reinterpret_cast<const char*>(file);
}

Font openFont(const std::string& name, int pixels) {
    // The library is started once, at the first font; if that fails, no font is opened at all.
    static const bool ready = TTF_Init() == 0;
    static std::map<std::string, std::string> files;
    if (!files.contains(name)) {
        files[name] = fontFile(name);
    }
    Font font{ready ? TTF_OpenFont(files[name].c_str(), pixels) : nullptr};
    if (font == nullptr) {
        log("font", name + " (" + files[name] + "): " + TTF_GetError());
    } else {
        TTF_SetFontHinting(font.get(), TTF_HINTING_NONE);
    }
    return font;
}

// Null for a font that can't be had, which is logged once.
TTF_Font* fontOf(const std::string& name, int pixels) {
    static std::map<std::pair<std::string, int>, Font> fonts;
    // A new entry holds null until the font is open. After a failure the null stays, so the font
    // is not tried again.
    const auto [font, isNew] = fonts.try_emplace({name, pixels});
    if (isNew) {
        font->second = openFont(name, pixels);
    }
    return font->second.get();
}

} // namespace

Size textSize(const Text& text) {
    TTF_Font* font = fontOf(text.font, static_cast<int>(text.size));
    int width = 0;
    int height = 0;
    if (font == nullptr || TTF_SizeUTF8(font, text.line.c_str(), &width, &height) != 0) {
        return {};
    }
    return {static_cast<float>(width), static_cast<float>(height)};
}

Surface renderText(const Text& text, float pixelsPerUnit) {
    // Rounded up, so that the text is rather shrunk than stretched to its measured size: 60 units
    // at 0.51 pixels each are 30.6, opened as 31.
    TTF_Font* font = fontOf(text.font, static_cast<int>(std::ceil(text.size * pixelsPerUnit)));
    return Surface{font == nullptr
                       ? nullptr
                       : TTF_RenderUTF8_Blended(font, text.line.c_str(), {255, 255, 255, 255})};
}

} // namespace engine
