#pragma once

#include "engine/Progress.h"

/// A timer ring that shows how long food still has to cook and, in red, how soon it burns.
class TimeRing : public Sprite {
 public:
  explicit TimeRing(Vec2 place);

  enum class Meaning { Cooking, Burning };
  /// Shows the part of the time that is left, from 0 to 1.
  void show(Meaning meaning, float left);
  void hide() { visible = false; }

 private:
  Meaning meaning_ = Meaning::Cooking;
  Progress* ring_;
};
