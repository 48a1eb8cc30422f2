#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 12.
class PlayArea_12_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_12_UpgradeScreen();
};
