#pragma once

#include "engine/Sprite.h"

/// A hand that taps in the air and so shows what to tap.
class PointingHand : public Sprite {
 public:
  enum class From { Above, Beside };

  explicit PointingHand(float size);

  /// Puts the tip of the finger on a place.
  void pointAt(Vec2 place, From from);
  /// Where that is on the stage.
  Vec2 tip() const;

 private:
  void keepShape();

  float size_;
};
