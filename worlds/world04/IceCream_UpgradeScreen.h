#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 4. Its cards pop in with sparks.
class IceCream_UpgradeScreen : public UpgradeScreen {
 public:
  IceCream_UpgradeScreen();
};
