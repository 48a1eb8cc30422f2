#pragma once

#include <string>
#include <vector>

#include "app/Doors.h"
#include "kitchen/KitchenTable.h"

// What a world sells on its upgrade screen is a table. Each item is a card that can be made better a few times;
// every purchase is a step, and with it some numbers in the settings store change that the world's kitchen reads.

/// The pictures that stand for what an item changes.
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
  std::string icon;        // beside it in the item's popup; without one it isn't shown
};

struct UpgradeItem {
  std::string name;
  std::vector<int> prices;         // of each purchase, in coins
  UpgradeValue value;              // tells how many steps the player has bought
  std::vector<std::string> locks;  // keys of what the kitchen must have got before
  std::vector<UpgradeValue> also;  // what changes along with it
  int rebate = 0;                  // what the last purchase costs less than it says

  // How the player has it now.
  size_t step() const;
  bool complete() const { return step() == prices.size(); }
  bool locked() const;

  // The next purchase.
  int price() const { return prices[step()]; }
  int cost() const { return price() - (step() + 1 == prices.size() ? rebate : 0); }
  /// The diamonds that make up for the coins that the player lacks.
  int diamonds() const;
  /// Writes what it brings; that reaches the disk with the next flush.
  void raise() const;
};

/// Where an item stands on the shelf.
struct UpgradePlace {
  Vec2 card;
  Vec2 button;      // with its price
  int picture = 0;  // the number of its card's picture, if it isn't its own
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
  const KitchenTable& kitchen;  // what all this is for
  std::string cards;            // the cards' pictures, without their numbers and endings
  std::vector<UpgradeItem> items;
  std::vector<UpgradePlace> places;
  Doors::Maker Doors::*map = &Doors::MainLevelScreen;  // where the back button leads
  UpgradeSkin skin;
  std::string panel = "SF_Upgrade_Panel.png";
  Vec2 back{31, 729};
  Vec2 backIfWide{-41, 729};
  Color priceOutline{0, 86, 128};
  float nameSize = 30;

  /// The level in which the kitchen gets all that an item waits for.
  int levelOf(const UpgradeItem& item) const;
};
