#pragma once

#include <optional>
#include <string>

struct Color {
  double red = 0, green = 0, blue = 0, alpha = 1;
};

/// Returns the palette color with this name, or parses "#rrggbb" or "#rrggbbaa". Returns nothing for any other word.
std::optional<Color> findColor(const std::string& word);

/// Like `findColor`, but fails if there is no such color.
Color colorNamed(const std::string& word);

Color mix(Color one, Color other, double share);
inline Color lighter(Color color, double share) { return mix(color, {1, 1, 0.94, color.alpha}, share); }
inline Color darker(Color color, double share) { return mix(color, {0.22, 0.08, 0.06, color.alpha}, share); }
inline Color faded(Color color, double alpha) { return {color.red, color.green, color.blue, color.alpha * alpha}; }
