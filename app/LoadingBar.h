#pragma once

#include "engine/Label.h"
#include "engine/Progress.h"

/// A progress bar that fills by itself within `seconds` and shows the percentage.
class LoadingBar : public Sprite {
 public:
  LoadingBar(Vec2 place, float seconds);

  float percent() const { return bar_->percent(); }

 private:
  void fill();

  float seconds_;
  Progress* bar_;
  Label* text_;
};
