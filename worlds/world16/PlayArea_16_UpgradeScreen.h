#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 16.
class PlayArea_16_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_16_UpgradeScreen();
};
