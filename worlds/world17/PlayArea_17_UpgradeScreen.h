#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 17.
class PlayArea_17_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_17_UpgradeScreen();
};
