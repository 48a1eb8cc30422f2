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

/// The first of its kind.
template <class T>
T* search(Node& from) {
  return search<T>(from, [](T&) { return true; });
}

inline Sprite* find(Node& from, const std::string& name) {
  return search<Sprite>(from, [wanted = picture(name)](Sprite& one) { return one.picture() == wanted; });
}

/// Where on the screen somebody taps it.
inline Vec2 middleOf(const Node& node) { return node.toStage()(node.size.middle()); }
