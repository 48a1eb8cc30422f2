#pragma once

#include "app/LevelData.h"
#include "kitchen/KitchenTable.h"

class Customer;
class Hud;
class Node;

/// Counts what a level earns: coins, served dishes and thumbs, with the extra coins for quick serving and for
/// customers who are still in a good mood.
class Till {
 public:
  /// Who brings a dish. Some pay otherwise when a booster does.
  enum class By { Hand, Booster };

  Till(const KitchenTable& table, const LevelEntry& level, Hud& hud, Node& floor);

  int coins() const { return coins_; }
  int dishes() const { return dishes_; }
  int thumbs() const { return thumbs_; }
  /// Whatever the level counts.
  int reached() const;
  bool goalReached() const { return reached() >= level_.TotalGetCoin; }

  /// Takes the money for a dish and counts it into the running combo.
  void sell(int dish, const Customer& customer, By by = By::Hand);
  /// A customer whose whole order came in good time.
  void AddTips(const Customer& customer);

 private:
  void ComboMethod(const Customer& customer);
  void ResetCombo();
  int priceOf(int dish, By by) const;
  /// Shows a gain and lets it fly to the top.
  void showGain(const std::string& text, Vec2 from, float later = 0);

  const KitchenTable& table_;
  const LevelEntry& level_;
  Hud& hud_;
  Node& floor_;
  int coins_ = 0;
  int dishes_ = 0;
  int thumbs_ = 0;
  int combo_ = 0;
};
