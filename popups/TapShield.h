#pragma once

#include "engine/Node.h"

/// Takes the taps of a finger that goes on tapping at a place where something else has just come to lie. They were
/// meant for what has gone, and might cost something now. It is added, over everything else, to the screen on which
/// a button pays or opens what can be paid, and goes once the finger has rested or taps elsewhere.
class TapShield : public Node {
 public:
  /// How long it stands at least, in seconds. Quicker taps on a new popup aren't an answer to it; after a payment even
  /// a slow hand doesn't pay for what lies below.
  static constexpr float AfterOpening = 0.6f;
  static constexpr float AfterPaying = 1.1f;

  /// Covers the place of a button, as it stands now.
  TapShield(const Node& button, float least);
  /// Covers a place on the stage.
  TapShield(const Rect& place, float least);

  bool onPress(Vec2 point) override;

 private:
  void count();

  const Rect place_;
  const float least_;
  float age_ = 0;
  float rested_ = 0;
};
