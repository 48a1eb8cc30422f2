#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 10.
class PlayArea_10_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_10_UpgradeScreen();
};
