#pragma once

#include <string>
#include <vector>

#include "engine/Sprite.h"

/// Puts a number into a picture's name, as in "PA_Hand_%d.png". A name without "%d" stays as it is.
std::string numbered(const std::string& pattern, int number);
std::string numbered(const std::string& pattern, int first, int second);

/// A picture, or some that follow each other.
struct Film {
  Film() = default;
  Film(const char* picture) : pictures{picture} {}
  /// The pictures of a series such as "Dough_%d.png", from the first number to the last. It is the last "%d" that
  /// counts them.
  Film(const char* series, int first, int last, float each = 0, bool again = false);

  std::vector<std::string> pictures;
  float each = 0;      // seconds; 0 spreads them over the time that the food takes
  bool again = false;  // round and round

  bool empty() const { return pictures.empty(); }
  /// How long it runs; 0 if it never ends or stands still.
  float length() const { return again || pictures.size() < 2 ? 0 : each * static_cast<float>(pictures.size()); }
};

/// Shows a film on a sprite; nothing of an empty one. In its names "%d" stands for the number of the place. `time` is
/// how long the food takes.
void play(const Film& film, int place, Sprite& screen, float time = 0);
