#pragma once

#include "engine/Sprite.h"

/// A dark veil over the whole window with a round hole that draws attention to one spot.
class Spotlight : public Sprite {
 public:
  Spotlight();

  /// Shows the veil with its hole at `place`. At `size` 1 the hole is 150 units wide.
  void shineAt(Vec2 place, float size);
  /// Returns the center of the hole in stage space.
  Vec2 place() const;
  /// Shows the veil without a hole.
  void darkenAll();

 private:
  void keepRound();

  float size_ = 1;
};
