/*
 * Compares the player's coins with the price, as in "400/500", and shows below it what would be
 * paid: all 400 coins and 5 diamonds. The purchase itself is attached through onBuy by whoever
 * opens the popup.
 */
#include "kitchen/UpgradeOfferPopup.h"

#include "app/GameState.h"

UpgradeOfferPopup::UpgradeOfferPopup(const UpgradeItem& item, float nameSize)
    : UpgradePopup("SF_Upgrade_Popup.png", "SF_upgrade_popupBtn.png", 302) {
  addName(item.name, nameSize);
  const std::string coins = std::to_string(game().TotalCoin) + "/" + std::to_string(item.price());
  const TextStyle red{.size = 30, .color = {255, 0, 0}};
  lineUp({addText(coins, {}, red), addSign(UpgradeIcon::Coin)}, {MiddleX, 550});
  addText("Buy it with coins\nand diamonds?", {MiddleX, 480}, {.size = 25, .color = {51, 119, 29}});
  addCoinsAndDiamonds(item);
}
