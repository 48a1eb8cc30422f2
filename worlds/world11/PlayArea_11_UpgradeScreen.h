#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 11.
class PlayArea_11_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_11_UpgradeScreen();
};
