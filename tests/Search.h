#pragma once

#include <string>

#include "engine/Sprite.h"

// Helpers for tests and automatic players that look at the screen.

/// Returns the first visible T for which `fits` is true, or null. Searches `from` and everything in it.
template <class T>
T* search(Node& from, const auto& fits) {
  if (!from.shown()) return nullptr;
  if (T* node = dynamic_cast<T*>(&from); node && fits(*node)) return node;
  for (const auto& child : from.children()) {
    if (T* found = search<T>(*child, fits)) return found;
  }
  return nullptr;
}

/// Returns the first visible T, or null.
template <class T>
T* search(Node& from) {
  return search<T>(from, [](T&) { return true; });
}

inline Sprite* find(Node& from, const std::string& name) {
  return search<Sprite>(from, [wanted = picture(name)](Sprite& one) { return one.picture() == wanted; });
}
