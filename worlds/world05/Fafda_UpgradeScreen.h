#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 5.
class Fafda_UpgradeScreen : public UpgradeScreen {
 public:
  Fafda_UpgradeScreen();
};
