#pragma once

#include "engine/Button.h"
#include "engine/Platform.h"

/// A button of the world choosers, the level maps or the booster shop. The log tells when it is released.
class LoggedButton : public Button {
 public:
  using Button::Button;

  void onRelease(Vec2 point) override {
    if (covers(point)) platform().log("Button clicked ENDED");
    Button::onRelease(point);
  }
};
