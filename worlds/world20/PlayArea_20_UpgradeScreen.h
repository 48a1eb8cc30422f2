#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 20.
class PlayArea_20_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_20_UpgradeScreen();
};
