#pragma once

#include <string>
#include <vector>

#include "engine/Sprite.h"

/// Replaces the first "%d" in a picture's name with a number, as in "PA_Hand_%d.png". Other names stay the same.
std::string numbered(const std::string& pattern, int number);
std::string numbered(const std::string& pattern, int first, int second);

/// A single picture or an animation.
struct Film {
  Film() = default;
  Film(const char* picture) : pictures{picture} {}
  /// Makes an animation from the pictures `first` to `last` of a series such as "Dough_%d.png". If the name has more
  /// than one "%d", the last one is the picture's number.
  Film(const char* series, int first, int last, float pictureTime = 0, bool loops = false);

  std::vector<std::string> pictures;
  float pictureTime = 0;  // seconds for each picture; 0 spreads them over the time that the food takes
  bool loops = false;

  bool empty() const { return pictures.empty(); }
  /// Returns the length in seconds; 0 for a single picture, a loop, or an animation spread over the food's time.
  float length() const { return loops || pictures.size() < 2 ? 0 : pictureTime * static_cast<float>(pictures.size()); }
};

/// Plays a film on `sprite`, or hides `sprite` if the film is empty. In the pictures' names, `place` replaces "%d".
/// `time` is how long the food takes, in seconds.
void play(const Film& film, int place, Sprite& sprite, float time = 0);
