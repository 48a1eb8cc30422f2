#include "kitchen/UpgradeOfferPopup.h"

#include "app/GameState.h"

UpgradeOfferPopup::UpgradeOfferPopup(const UpgradeItem& item, float nameSize)
    : UpgradePopup("SF_Upgrade_Popup.png", "SF_upgrade_popupBtn.png", {512, 302}) {
  const std::string coins = std::to_string(game().TotalCoin);
  const TextStyle plain{.size = 25, .outline = {51, 119, 29}, .outlineWidth = 1};

  const Label* missing = addText(coins + "/" + std::to_string(item.price()), {501, 550}, {.size = 30, .color = {255, 0, 0}});
  content().add<Sprite>("SF_Upgrade_CoinIcon.png", Vec2{521 + missing->size.width, 550});
  addText("Buy upgrade with \n coins and Diamond?", {521, 480}, plain);
  addText(coins, {451, 360}, plain);
  content().add<Sprite>("SF_Upgrade_CoinIcon.png", Vec2{551, 360});
  addText("+ " + std::to_string(item.diamonds()), {551, 360}, plain);
  content().add<Sprite>("LCS_Diamound.png", Vec2{591, 360})->scale = {0.5f, 0.5f};
  addName(item.offerName.empty() ? item.name() : item.offerName, nameSize);
}
