#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 8.
class PlayArea_8_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_8_UpgradeScreen();
};
