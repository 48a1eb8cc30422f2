#pragma once

#include "engine/Sprite.h"

/// A picture of which only a percentage is visible, for progress bars and timers. progressFromTo() animates it.
class Progress : public Sprite {
 public:
  enum class Kind {
    Bar,     // fills from the left
    Column,  // fills from the bottom
    Ring,    // fills counterclockwise from the top
  };

  Progress(const std::string& name, Vec2 place, Kind kind = Kind::Bar) : Sprite(name, place), kind_(kind) {}

  float percent() const { return percent_; }
  void setPercent(float percent);

 protected:
  void draw(Canvas& canvas) override;

 private:
  void drawRing(Canvas& canvas) const;

  Kind kind_;
  float percent_ = 0;
};
