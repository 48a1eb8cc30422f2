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

  /// Returns true if a point on the stage is on the card or its price button.
  bool isAt(Vec2 point) const;

  /// Shows the price of the next step, or three stars once there is none.
  void showPrice();
  /// Turns the price button black if `coins` aren't enough.
  void checkPrice(int coins);

 private:
  const UpgradeSkin& skin_;
  Sprite* button_;
  Sprite* coin_;
  Label* label_;
  int price_ = 0;  // on the button; 0 if there is none
};
