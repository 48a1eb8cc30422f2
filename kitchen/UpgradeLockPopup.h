#pragma once

#include "kitchen/UpgradePopup.h"

/// Tells when the player will get an item that is still locked.
class UpgradeLockPopup : public UpgradePopup {
 public:
  explicit UpgradeLockPopup(int level);
};
