#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 2.
class Vadapau_UpgradeScreen : public UpgradeScreen {
 public:
  Vadapau_UpgradeScreen();
};
