#pragma once

#include "engine/Sprite.h"

/// A dark veil over the whole window with one bright round spot, which shows what matters now.
class Spotlight : public Sprite {
 public:
  Spotlight();

  /// Lights a place up. At size 1 the spot is 150 units wide.
  void shineAt(Vec2 place, float size);
  /// The place that is lit.
  Vec2 place() const;
  /// Leaves no spot at all.
  void darkenAll();

 private:
  void keepRound();

  float size_ = 1;
};
