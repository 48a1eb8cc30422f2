#pragma once

#include "app/LevelData.h"
#include "kitchen/KitchenTable.h"

class Customer;
class Hud;
class Node;

/// Counts what the player earns in a level: coins, served dishes and thumbs, with the bonuses for combos and tips.
class Till {
 public:
  /// How a dish is served. Some dishes have a different price when a booster serves them.
  enum class By { Hand, Booster };

  Till(const KitchenTable& table, const LevelEntry& level, Hud& hud, Node& floor);

  int coins() const { return coins_; }
  int dishes() const { return dishes_; }
  int thumbs() const { return thumbs_; }
  /// Returns the coins, dishes or thumbs, whichever the level counts.
  int progress() const;
  bool goalReached() const { return progress() >= level_.TotalGetCoin; }

  /// Adds the price of a dish to the coins, and the dish to the current combo.
  void sell(int dish, const Customer& customer, By by = By::Hand);
  /// Adds the tip and thumb of a customer whose whole order came in time.
  void AddTips(const Customer& customer);

 private:
  void ComboMethod(const Customer& customer);
  void ResetCombo();
  int priceOf(int dish, By by) const;
  /// Shows a bonus and makes it fly to the top. `extraDelay` is in seconds.
  void showGain(const std::string& text, Vec2 from, float extraDelay = 0);

  const KitchenTable& table_;
  const LevelEntry& level_;
  Hud& hud_;
  Node& floor_;
  int coins_ = 0;
  int dishes_ = 0;
  int thumbs_ = 0;
  int combo_ = 0;
};
