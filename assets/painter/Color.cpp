/*
 * Turns the color words of recipes into `Color` values with channels from 0 to 1, and blends
 * colors. A word is either a hex code or a name from the shared palette, and both take the same
 * path through `findColor`. That function reports an unknown word by returning nothing, for
 * callers that have to tell colors from other words, while `colorNamed` fails with a message.
 */
#include "Color.h"

#include <cstdlib>
#include <unordered_map>

#include "engine/Fail.h"

namespace {

// The palette that all pictures share, so that they match.
const std::unordered_map<std::string, unsigned> Palette = {
    // plain colors
    {"white", 0xfffdf6},     {"cream", 0xfff0cf},     {"yellow", 0xffd13b},    {"gold", 0xffb91f},
    {"orange", 0xff9430},    {"red", 0xe8432e},       {"pink", 0xff8fa8},      {"purple", 0xa060d8},
    {"blue", 0x3fa4ef},      {"navy", 0x2c4a86},      {"teal", 0x2fb8a8},      {"green", 0x63bf3a},
    {"darkgreen", 0x2f7d3a}, {"lime", 0xb0dd48},      {"sky", 0x9fdcff},       {"brown", 0x96552c},
    {"darkbrown", 0x5b3220}, {"tan", 0xd9a566},       {"gray", 0xa9a49c},      {"darkgray", 0x5f5b58},
    {"black", 0x2e2624},     {"maroon", 0x8e2f2a},    {"rose", 0xf2577a},      {"lilac", 0xcfa8f0},
    // materials
    {"steel", 0xc9d3da},     {"iron", 0x4c4a50},      {"brass", 0xe0a93a},     {"copper", 0xd0713a},
    {"clay", 0xc4683c},      {"wood", 0xc98a4b},      {"darkwood", 0x8a5230},  {"palewood", 0xe7bd84},
    {"leaf", 0x7aa83a},      {"glass", 0xd6f0fa},     {"brick", 0xc6603f},     {"stone", 0xb8ad9d},
    // food
    {"dough", 0xf6dfae},     {"golden", 0xe9a23b},    {"baked", 0xcf7f2e},     {"toast", 0xb5652a},
    {"burnt", 0x33241f},     {"rice", 0xfffaea},      {"egg", 0xffc53a},       {"butter", 0xffe27a},
    {"ketchup", 0xd92c1c},   {"mustard", 0xf2b81c},   {"chutney", 0x6fae2c},   {"curry", 0xe38a1e},
    {"gravy", 0x9a4f22},     {"chocolate", 0x5e3420}, {"honey", 0xf3a51c},     {"tea", 0xc8793a},
    {"coffee", 0x6b4028},    {"cola", 0x4a2218},      {"meat", 0xa8543a},      {"rawmeat", 0xf08a86},
    {"salmon", 0xff8f62},    {"beet", 0xe85a9a},      {"pumpkin", 0xf5952a},   {"salad", 0x8fc93e},
    {"tomato", 0xe63c28},    {"carrot", 0xf58a2a},    {"onion", 0xe9a6c8},     {"chilli", 0x4f9a2a},
    {"berry", 0x7b2f6b},     {"mango", 0xffb52e},     {"cheese", 0xffd257},    {"cocoa", 0x7a4a2e},
};

/// Returns whether the word reads "#rrggbb" or "#rrggbbaa".
bool isHexColor(const std::string& word) {
  // Reading `word[0]` is fine even for an empty word, as a `std::string` ends with a null
  // character; the result is then false.
  return word[0] == '#' && (word.size() == 7 || word.size() == 9) &&
         word.find_first_not_of("0123456789abcdefABCDEF", 1) == std::string::npos;
}

}  // namespace

std::optional<Color> findColor(const std::string& word) {
  unsigned bits = 0;
  double alpha = 1;
  if (isHexColor(word)) {
    // The first six digits are cut out, since `strtoul` would otherwise read the alpha digits as
    // well. "#ff800080" gives 0xff8000 here and an alpha of 128 / 255, about 0.5.
    bits = static_cast<unsigned>(std::strtoul(word.substr(1, 6).c_str(), nullptr, 16));
    if (word.size() == 9) alpha = static_cast<double>(std::strtoul(word.c_str() + 7, nullptr, 16)) / 255;
  } else if (const auto found = Palette.find(word); found != Palette.end()) {
    bits = found->second;
  } else {
    // Malformed hex codes such as "#12" end up here too, as the palette has no such name. Names
    // must match in case, unlike hex digits.
    return std::nullopt;
  }
  // Red is in the highest byte. Palette colors have no alpha of their own and stay opaque.
  return Color{(bits >> 16 & 255) / 255.0, (bits >> 8 & 255) / 255.0, (bits & 255) / 255.0, alpha};
}

Color colorNamed(const std::string& word) {
  const std::optional<Color> color = findColor(word);
  if (!color) fail("There is no color \"" + word + "\".");
  // Reading the value relies on `fail` not returning.
  return *color;
}

// A share of 0 gives `one` and 1 gives `other`; 0.2 and 0.6 with a share of 0.25 give 0.3. Alpha
// is blended too. The share isn't clamped, so values outside 0 to 1 go past the two colors.
Color mix(Color one, Color other, double share) {
  const auto between = [share](double a, double b) { return a + (b - a) * share; };
  return {between(one.red, other.red), between(one.green, other.green), between(one.blue, other.blue),
          between(one.alpha, other.alpha)};
}
