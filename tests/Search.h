#pragma once

#include <string>

#include "engine/Sprite.h"

// For tests and automatic players who look at the screen.

/// The first node that fits and can be seen, or none.
template <class T>
T* search(Node& from, const auto& fits) {
  if (!from.shown()) return nullptr;
  if (T* node = dynamic_cast<T*>(&from); node && fits(*node)) return node;
  for (const auto& child : from.children()) {
    if (T* found = search<T>(*child, fits)) return found;
  }
  return nullptr;
}

inline Sprite* find(Node& from, const std::string& name) {
  return search<Sprite>(from, [wanted = picture(name)](Sprite& one) { return one.picture() == wanted; });
}
