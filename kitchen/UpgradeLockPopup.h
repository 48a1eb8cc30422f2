#pragma once

#include "kitchen/UpgradePopup.h"

/// Shows which level unlocks an item.
class UpgradeLockPopup : public UpgradePopup {
 public:
  explicit UpgradeLockPopup(int level);
};
