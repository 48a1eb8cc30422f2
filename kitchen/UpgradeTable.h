#pragma once

#include <string>
#include <vector>

#include "app/Doors.h"
#include "kitchen/KitchenTable.h"

// A table defines what a world's upgrade screen sells. Each item is a card that can be upgraded a few times. Every
// purchase is a step, which changes some numbers in the settings store that the world's kitchen reads.

/// Icons for what an item changes.
namespace UpgradeIcon {
inline constexpr const char* Coin = "SF_Upgrade_Popup_Coin.png";
inline constexpr const char* Plate = "SF_Upgrade_Popup_Plate.png";
inline constexpr const char* Bowl = "SF_Upgrade_Popup_Bowl.png";
inline constexpr const char* Glass = "SF_Upgrade_Popup_Glass.png";
inline constexpr const char* Stove = "SF_Upgrade_Popup_stove.png";
inline constexpr const char* Clock = "SF_Upgrade_Popup_Clock.png";
}  // namespace UpgradeIcon

/// One number that an item changes.
struct UpgradeValue {
  std::string key;
  std::vector<int> steps;  // its value, for the new item and after each purchase
  std::string icon;        // shown beside it in the item's popup; if empty, the number isn't shown
};

struct UpgradeItem {
  std::string name;
  std::vector<int> prices;         // of each purchase, in coins
  UpgradeValue value;              // also determines how many steps the player has bought
  std::vector<std::string> locks;  // the item is locked until all of these keys are set
  std::vector<UpgradeValue> also;  // what changes along with it
  int discount = 0;                // in coins, on the last purchase; the shown price doesn't include it

  // The current state.
  size_t step() const;
  bool complete() const { return step() == prices.size(); }
  bool locked() const;

  // The next purchase.
  int price() const { return prices[step()]; }
  int cost() const { return price() - (step() + 1 == prices.size() ? discount : 0); }
  /// Returns how many diamonds cover the coins that the player lacks.
  int diamonds() const;
  /// Writes the new numbers to the store. They reach the disk with the next flush.
  void upgrade() const;
};

/// Where an item stands on the shelf.
struct UpgradePlace {
  Vec2 card;
  Vec2 button;      // with its price
  int picture = 0;  // number of the card's picture; if 0, the item's own number
};

/// The pictures of the cards. Worlds with many items have narrower ones.
struct UpgradeSkin {
  const char* blueButton = "SF_Upgrade_BlueBtn.png";
  const char* blackButton = "SF_Upgrade_BlackBtn.png";
  const char* coin = "SF_Upgrade_CoinIcon.png";
  const char* threeStars = "SF_Upgrade_ThreeStar.png";
  const char* lockBox = "DazadaDaro_UpgradeLockBox.png";
};
inline constexpr UpgradeSkin NarrowUpgradeSkin{
    .blueButton = "SF_Upgrade_BlueBtn2.png",
    .blackButton = "SF_Upgrade_BlackBtn2.png",
    .coin = "SF_Upgrade_CoinIcon2.png",
    .threeStars = "SF_Upgrade_ThreeStar2.png",
    .lockBox = "DazadaDaro_UpgradeLockBox2.png",
};

struct UpgradeTable {
  const KitchenTable& kitchen;  // the kitchen that the items are for
  std::string cards;            // names of the cards' pictures, without number and extension
  std::vector<UpgradeItem> items;
  std::vector<UpgradePlace> places;
  Doors::Maker Doors::*map = &Doors::MainLevelScreen;  // where the back button leads
  UpgradeSkin skin;
  std::string panel = "SF_Upgrade_Panel.png";
  Vec2 back{31, 729};
  Vec2 backIfWide{-41, 729};
  Color priceOutline{0, 86, 128};
  float nameSize = 30;

  /// Returns the level that unlocks an item.
  int levelOf(const UpgradeItem& item) const;
};
