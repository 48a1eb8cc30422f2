#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 6.
class PlayArea6_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea6_UpgradeScreen();
};
