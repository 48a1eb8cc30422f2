#pragma once

#include "engine/Node.h"

/// Catches the taps of a player who keeps tapping a place where something else has just appeared. Those taps were meant
/// for what was there before and might now cost something. A shield is added on top of the screen when a button pays
/// for something or an offer opens. It removes itself once the player stops tapping or taps elsewhere.
class TapShield : public Node {
 public:
  /// Minimum lifetimes, in seconds. Taps that come sooner after a popup has opened aren't meant for it. The time after
  /// a payment is longer, so that even slow tapping doesn't pay for what is below.
  static constexpr float AfterOpening = 0.6f;
  static constexpr float AfterPaying = 1.1f;

  /// Covers the area where a button is now.
  TapShield(const Node& button, float minimumAge);
  /// Covers an area in stage space.
  TapShield(const Rect& place, float minimumAge);

  bool onPress(Vec2 point) override;

 private:
  void count();

  const Rect place_;
  const float minimumAge_;
  float age_ = 0;
  float rested_ = 0;
};
