/*
 * Turns numbered picture names into what a sprite shows. A name may hold two numbers: the
 * constructor fills in the last one, and play() the one that is left.
 */
#include "kitchen/Film.h"

std::string numbered(const std::string& pattern, int number) {
  std::string name = pattern;
  const size_t place = name.find("%d");
  if (place != std::string::npos) name.replace(place, 2, std::to_string(number));
  return name;
}

std::string numbered(const std::string& pattern, int first, int second) {
  // The inner call uses up the first "%d", so "A_%d_%d" with 2 and 5 becomes "A_2_5".
  return numbered(numbered(pattern, first), second);
}

Film::Film(const char* series, int first, int last, float pictureTime, bool loops)
    : pictureTime(pictureTime), loops(loops) {
  const std::string pattern = series;
  // The series must contain "%d", because replace() throws if nothing was found.
  const size_t place = pattern.rfind("%d");
  for (int number = first; number <= last; ++number) {
    pictures.push_back(std::string(pattern).replace(place, 2, std::to_string(number)));
  }
}

void play(const Film& film, int place, Sprite& sprite, float time) {
  sprite.stopActions();
  sprite.visible = !film.empty();
  if (film.empty()) return;
  sprite.setPicture(numbered(film.pictures.front(), place));
  if (film.pictures.size() < 2) return;
  std::vector<std::string> pictures;
  for (const std::string& name : film.pictures) pictures.push_back(numbered(name, place));
  // Without a picture time, 4 pictures over 2 seconds get 0.5 seconds each.
  const float each = film.pictureTime > 0 ? film.pictureTime : time / static_cast<float>(pictures.size());
  ActionPtr run = frames(std::move(pictures), each);
  sprite.run(film.loops ? forever(std::move(run)) : std::move(run));
}
