#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 17.
class PlayArea_17_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_17_UpgradeScreen();
};
