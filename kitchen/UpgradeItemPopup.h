#pragma once

#include "kitchen/UpgradePopup.h"
#include "kitchen/UpgradeTable.h"

/// Shows what the next step of an item changes and costs, and how many diamonds, if any, would cover missing coins.
class UpgradeItemPopup : public UpgradePopup {
 public:
  UpgradeItemPopup(const UpgradeItem& item, float nameSize);

 private:
  void addValues();
  void addValue(const UpgradeValue& value, float y);
  void addPrice();

  const UpgradeItem& item_;
  const size_t step_;
};
