#pragma once

#include "app/LoggedButton.h"
#include "engine/Label.h"

/// The sign of the booster shop on the first two worlds' maps. Its bubble shows the booster that opens next; a
/// tap turns that into the level at which it opens, and back.
class BoosterSign : public LoggedButton {
 public:
  explicit BoosterSign(std::function<void()> tapped);

 private:
  void flip();

  Button* bubble_ = nullptr;  // none once all boosters are open
  Sprite* icon_ = nullptr;
  Label* level_ = nullptr;
};
