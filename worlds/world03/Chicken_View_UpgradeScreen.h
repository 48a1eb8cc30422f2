#pragma once

#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 3.
class Chicken_View_UpgradeScreen : public UpgradeScreen {
 public:
  Chicken_View_UpgradeScreen();
};
