#pragma once

#include "engine/Label.h"
#include "engine/Progress.h"

/// A bar that fills by itself in some seconds, with the percentage written on it.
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
