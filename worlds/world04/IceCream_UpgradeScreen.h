#pragma once

#include "kitchen/UpgradeScreen.h"

/// What can be bought for the kitchen of world 4. Its cards pop in, each with sparks.
class IceCream_UpgradeScreen : public UpgradeScreen {
 public:
  IceCream_UpgradeScreen();
};
