#pragma once

#include "kitchen/UpgradePopup.h"
#include "kitchen/UpgradeTable.h"

/// Offers an item for all of the player's coins and some diamonds, because the coins alone aren't enough.
class UpgradeOfferPopup : public UpgradePopup {
 public:
  UpgradeOfferPopup(const UpgradeItem& item, float nameSize);
};
