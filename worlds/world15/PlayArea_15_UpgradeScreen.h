#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 15.
class PlayArea_15_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_15_UpgradeScreen();
};
