#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 12.
class PlayArea_12_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_12_UpgradeScreen();
};
