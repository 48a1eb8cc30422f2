#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 10.
class PlayArea_10_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_10_UpgradeScreen();
};
