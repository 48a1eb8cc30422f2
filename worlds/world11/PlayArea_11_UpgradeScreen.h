#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 11.
class PlayArea_11_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_11_UpgradeScreen();
};
