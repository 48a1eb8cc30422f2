#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 18.
class PlayArea_18_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_18_UpgradeScreen();
};
