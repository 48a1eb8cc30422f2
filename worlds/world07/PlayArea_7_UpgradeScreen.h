#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 7.
class PlayArea_7_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_7_UpgradeScreen();
};
