#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 13.
class PlayArea_13_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_13_UpgradeScreen();
};
