#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 9.
class PlayArea_9_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_9_UpgradeScreen();
};
