#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 8.
class PlayArea_8_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_8_UpgradeScreen();
};
