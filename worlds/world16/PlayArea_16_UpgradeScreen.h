#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 16.
class PlayArea_16_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_16_UpgradeScreen();
};
