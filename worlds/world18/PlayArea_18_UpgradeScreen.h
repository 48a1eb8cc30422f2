#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 18.
class PlayArea_18_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_18_UpgradeScreen();
};
