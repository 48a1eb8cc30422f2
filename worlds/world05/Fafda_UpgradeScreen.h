#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 5.
class Fafda_UpgradeScreen : public UpgradeScreen {
 public:
  Fafda_UpgradeScreen();
};
