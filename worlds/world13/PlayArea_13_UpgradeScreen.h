#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 13.
class PlayArea_13_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_13_UpgradeScreen();
};
