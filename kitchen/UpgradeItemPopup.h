#pragma once

#include "kitchen/UpgradePopup.h"
#include "kitchen/UpgradeTable.h"

/// Shows what the next step of an item changes and what it costs. If the coins don't reach, it also tells how
/// many diamonds would make up the rest.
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
