#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 7.
class PlayArea_7_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_7_UpgradeScreen();
};
