#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 20.
class PlayArea_20_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_20_UpgradeScreen();
};
