#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 2.
class Vadapau_UpgradeScreen : public UpgradeScreen {
 public:
  Vadapau_UpgradeScreen();
};
