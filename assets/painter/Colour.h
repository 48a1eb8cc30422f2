#pragma once

#include <optional>
#include <string>

struct Colour {
  double red = 0, green = 0, blue = 0, alpha = 1;
};

/// Returns the palette color with this name, or parses "#rrggbb" or "#rrggbbaa". Returns nothing for any other word.
std::optional<Colour> findColour(const std::string& word);

/// Like `findColour`, but fails if there is no such color.
Colour colourNamed(const std::string& word);

Colour mix(Colour one, Colour other, double share);
inline Colour lighter(Colour colour, double share) { return mix(colour, {1, 1, 0.94, colour.alpha}, share); }
inline Colour darker(Colour colour, double share) { return mix(colour, {0.22, 0.08, 0.06, colour.alpha}, share); }
inline Colour faded(Colour colour, double alpha) {
  return {colour.red, colour.green, colour.blue, colour.alpha * alpha};
}
