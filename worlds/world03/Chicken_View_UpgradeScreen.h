#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 3.
class Chicken_View_UpgradeScreen : public UpgradeScreen {
 public:
  Chicken_View_UpgradeScreen();
};
