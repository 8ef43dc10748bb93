/*
 * Asks fontconfig for the font file nearest to a name; empty if there is none.
 */
#include "engine/device/InstalledFonts.hpp"

#include <fontconfig/fontconfig.h>

#include <memory>

namespace engine {

std::string fontFile(const std::string& name) {
    // The last word is the style: "Arial Bold" becomes "Arial:style=Bold".
    const std::size_t space = name.rfind(' ');
    const std::string pattern = name.substr(0, space) + ":style=" + name.substr(space + 1);
    const std::unique_ptr<FcPattern, decltype(&FcPatternDestroy)> wanted{
        FcNameParse(reinterpret_cast<const FcChar8*>(pattern.c_str())), FcPatternDestroy};
    // Matching needs both substitutions done first.
    FcConfigSubstitute(nullptr, wanted.get(), FcMatchPattern);
    FcDefaultSubstitute(wanted.get());
    FcResult result{};
    const std::unique_ptr<FcPattern, decltype(&FcPatternDestroy)> found{
        FcFontMatch(nullptr, wanted.get(), &result), FcPatternDestroy};
    FcChar8* file = nullptr;
    if (found == nullptr || FcPatternGetString(found.get(), FC_FILE, 0, &file) != FcResultMatch) {
        return {};
    }
    // The path belongs to the found pattern, so it is copied before that is destroyed.
    return reinterpret_cast<const char*>(file);
}

} // namespace engine
