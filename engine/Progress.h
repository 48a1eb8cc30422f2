#pragma once

#include "engine/Sprite.h"

/// A picture of which only a part shows, as much as the percentage says: a bar that fills along an axis, or a
/// ring that fills around its middle. The action progressFromTo moves it.
class Progress : public Sprite {
 public:
  enum class Kind { Bar, Ring };

  explicit Progress(const std::string& name, Kind kind = Kind::Bar) : Sprite(name), kind_(kind) {}

  float percent() const { return percent_; }
  void setPercent(float percent);

  Vec2 midpoint{0, 0.5f};  // a bar grows from here, from 0 to 1 of the picture
  Vec2 growth{1, 0};       // the axes along which it grows
  bool reversed = false;   // a ring that runs against the clock

 protected:
  void draw(Canvas& canvas) override;

 private:
  void drawRing(Canvas& canvas) const;

  Kind kind_;
  float percent_ = 0;
};
