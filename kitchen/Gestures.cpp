/*
 * Plays short scale animations that bring a node back to its resting size, and fills numbers into
 * picture names.
 */
#include "kitchen/Gestures.h"

namespace {

void replay(Node& node, float rest, ActionPtr action) {
  node.stopActions();
  // Without this, a call in the middle of a swell would start from the swollen size.
  node.scale = {rest, rest};
  node.run(std::move(action));
}

}  // namespace

void pop(Node& node, float rest) {
  // A rest of 0.7 goes to 0.84, 0.7, 0.735 and back to 0.7 within 0.3 seconds.
  replay(node, rest, sequence(scaleTo(0.1f, rest * 1.2f), scaleTo(0.1f, rest),
                              scaleTo(0.05f, rest * 1.05f), scaleTo(0.05f, rest)));
}

void wobble(Node& node, float rest) {
  replay(node, rest, sequence(scaleTo(0.05f, Vec2{rest * 1.2f, rest * 1.1f}), scaleTo(0.05f, rest)));
}

void squash(Node& node) { replay(node, 1, sequence(scaleTo(0.1f, Vec2{0.9f, 1}), scaleTo(0.1f, 1))); }

std::string numbered(const std::string& pattern, int number) {
  std::string name = pattern;
  const size_t place = name.find("%d");
  if (place != std::string::npos) name.replace(place, 2, std::to_string(number));
  return name;
}

std::string numbered(const std::string& pattern, int first, int second) {
  return numbered(numbered(pattern, first), second);
}
