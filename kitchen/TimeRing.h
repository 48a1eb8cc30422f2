#pragma once

#include "engine/Progress.h"

/// A timer ring that shows how long food still has to cook and, in red, how soon it burns.
class TimeRing : public Sprite {
 public:
  explicit TimeRing(Vec2 place);

  enum class Means { Cooking, Burning };
  /// Shows the part of the time that is left, from 0 to 1.
  void show(Means means, float left);
  void hide() { visible = false; }

 private:
  Means means_ = Means::Cooking;
  Progress* ring_;
};
