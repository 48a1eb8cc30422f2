#pragma once

#include "engine/Label.h"
#include "engine/Sprite.h"
#include "kitchen/UpgradeTable.h"

/// An item on the shelf of the upgrade screen, with the price of its next step under it.
class UpgradeCard : public Sprite {
 public:
  UpgradeCard(const UpgradeTable& table, size_t index);

  const UpgradeItem& item;
  const bool locked;

  /// Whether a point of the stage lies on the card or on its price.
  bool isAt(Vec2 point) const;

  /// Shows the price of the next step, or three stars once there is none.
  void showPrice();
  /// Blackens the price button if the coins don't reach the price on it.
  void checkPrice(int coins);

 private:
  const UpgradeSkin& skin_;
  Sprite* button_;
  Sprite* coin_;
  Label* label_;
  int price_ = 0;  // as it stands on the button; 0 for none
};
