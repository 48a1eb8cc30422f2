#pragma once

#include "engine/Sprite.h"

/// An animated hand that shows the player what to tap.
class PointingHand : public Sprite {
 public:
  enum class From { Above, Beside };

  explicit PointingHand(float size);

  /// Shows the hand with its fingertip at `place`.
  void pointAt(Vec2 place, From from);
  /// Returns the position of the fingertip in stage space.
  Vec2 tip() const;

 private:
  void keepShape();

  float size_;
};
