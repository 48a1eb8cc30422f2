#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 19.
class PlayArea_19_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_19_UpgradeScreen();
};
