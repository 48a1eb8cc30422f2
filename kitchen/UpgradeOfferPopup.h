#pragma once

#include "kitchen/UpgradePopup.h"
#include "kitchen/UpgradeTable.h"

/// Asks whether to buy an item with all coins and some diamonds, since the coins alone don't reach.
class UpgradeOfferPopup : public UpgradePopup {
 public:
  UpgradeOfferPopup(const UpgradeItem& item, float nameSize);
};
