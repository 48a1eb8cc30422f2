#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 6.
class PlayArea6_UpgradeScreen : public UpgradeScreen {
 public:
  PlayArea6_UpgradeScreen();
};
