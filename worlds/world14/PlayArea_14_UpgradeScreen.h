#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 14.
class PlayArea_14_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_14_UpgradeScreen();
};
