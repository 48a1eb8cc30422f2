#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 15.
class PlayArea_15_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_15_UpgradeScreen();
};
