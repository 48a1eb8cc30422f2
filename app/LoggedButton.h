#pragma once

#include "engine/Button.h"
#include "engine/Platform.h"

/// A button that logs when it is tapped. Used by the world choosers, the level maps and the booster shop.
class LoggedButton : public Button {
 public:
  using Button::Button;

  void onRelease(Vec2 point) override {
    if (covers(point)) platform().log("Button clicked ENDED");
    Button::onRelease(point);
  }
};
