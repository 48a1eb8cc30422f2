#include "kitchen/UpgradeOfferPopup.h"

#include "app/GameState.h"

UpgradeOfferPopup::UpgradeOfferPopup(const UpgradeItem& item, float nameSize)
    : UpgradePopup("SF_Upgrade_Popup.png", "SF_upgrade_popupBtn.png", 302) {
  addName(item.name, nameSize);
  const std::string coins = std::to_string(game().TotalCoin);
  const TextStyle red{.size = 30, .color = {255, 0, 0}};
  const TextStyle green{.size = 25, .color = {51, 119, 29}};
  lineUp({addText(coins + "/" + std::to_string(item.price()), {}, red), addSign(UpgradeIcon::Coin)}, {MiddleX, 550});
  addText("Buy upgrade with \n coins and diamonds?", {MiddleX, 480}, green);
  lineUp({addText(coins, {}, green), addSign(UpgradeIcon::Coin),
          addText("+ " + std::to_string(item.diamonds()), {}, green), addSign("SF_Upgrade_Popup_Ruby.png")},
         {MiddleX, 360});
}
