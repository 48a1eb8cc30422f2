#pragma once

#include "app/LoggedButton.h"
#include "engine/Label.h"

/// The booster shop's sign on the maps of worlds 1 and 2. Its bubble shows the next booster to be unlocked; a tap
/// switches between that booster and the level that unlocks it.
class BoosterSign : public LoggedButton {
 public:
  explicit BoosterSign(std::function<void()> tapped);

 private:
  void flip();

  Button* bubble_ = nullptr;  // null once all boosters are unlocked
  Sprite* icon_ = nullptr;
  Label* level_ = nullptr;
};
