#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 9.
class PlayArea_9_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea_9_UpgradeScreen();
};
