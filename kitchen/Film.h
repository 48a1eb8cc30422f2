#pragma once

#include <string>
#include <vector>

#include "engine/Sprite.h"

/// A picture, or some that follow each other.
struct Film {
  Film() = default;
  Film(const char* picture) : pictures{picture} {}
  /// The pictures of a series such as "Dough_%d.png", from the first number to the last. It is the last "%d" that
  /// counts them.
  Film(const char* series, int first, int last, float each, bool again = false);

  std::vector<std::string> pictures;
  float each = 0;      // seconds
  bool again = false;  // round and round

  bool empty() const { return pictures.empty(); }
  /// How long it runs; 0 if it never ends or stands still.
  float length() const { return again || pictures.size() < 2 ? 0 : each * static_cast<float>(pictures.size()); }
};

/// Shows a film on a sprite; nothing of an empty one. In its names "%d" stands for the number of the place.
void play(const Film& film, int place, Sprite& screen);
