/*
 * Fills the popup for one item in three parts: its name, the numbers the next step changes, and
 * the price. The step is read once, in the constructor, and the rows index their tables with it. A
 * complete item takes a different branch in each of the picture, value and price code, because it
 * has no next step to look up.
 */
#include "kitchen/UpgradeItemPopup.h"

namespace {

constexpr float ValuesY = 500;  // of the row that shows what changes

}  // namespace

UpgradeItemPopup::UpgradeItemPopup(const UpgradeItem& item, float nameSize)
    : UpgradePopup("SF_Upgrade_Popup.png",
                   item.complete() ? "SF_upgrade_GreatpopupBtn.png" : "SF_upgrade_popupBtn.png", 302),
      item_(item),
      step_(item.step()) {
  addName(item.name, nameSize);
  addValues();
  addPrice();
}

void UpgradeItemPopup::addValues() {
  // Only the first entry of `also` can get a row. Any further entries change with the purchase
  // too, but aren't shown.
  if (item_.also.empty() || item_.also.front().icon.empty()) {
    addValue(item_.value, ValuesY);
    return;
  }
  // If there are two rows, the time is in the upper one.
  const UpgradeValue* upper = &item_.also.front();
  const UpgradeValue* lower = &item_.value;
  // Swapping the pointers is enough, as `also.front()` is in the upper row already if it is the
  // one with the clock.
  if (lower->icon == UpgradeIcon::Clock) std::swap(upper, lower);
  addValue(*lower, ValuesY - 30);
  addValue(*upper, ValuesY + 40);
}

void UpgradeItemPopup::addValue(const UpgradeValue& value, float y) {
  const Vec2 middle{MiddleX, y};
  const TextStyle style{.size = 35, .color = Orange};
  const std::string unit = value.icon == UpgradeIcon::Clock ? "s" : "";
  const std::string now = std::to_string(value.steps[step_]) + unit;
  // For a complete item, step_ equals the number of prices and so selects the last entry of
  // `steps`. Reading step_ + 1 below would run past the end.
  if (item_.complete()) {
    lineUp({content().add<Sprite>(value.icon), addText(now, {}, style)}, middle);
    return;
  }
  addText(now, middle - Vec2{136, 0}, style);
  content().add<Sprite>(value.icon, middle - Vec2{79, 0});
  content().add<Sprite>("SF_Upgrade_Popup_Arrow.png", middle);
  addText(std::to_string(value.steps[step_ + 1]) + unit, middle + Vec2{67, 0}, style);
  content().add<Sprite>(value.icon, middle + Vec2{119, 0});
}

void UpgradeItemPopup::addPrice() {
  // This has to come before price(), which indexes `prices` with the step and has no entry for a
  // complete item.
  if (item_.complete()) {
    addText("Fully Upgraded", {MiddleX, 378}, TextStyle{.size = 26, .color = Orange});
    return;
  }
  // diamonds() divides the missing coins by 20 and rounds down. With 490 coins and a price of 500
  // it is 0, so the price stands alone at 368. With 400 coins it is 5, so the price moves up to
  // 393 to make room for the row "400 + 5".
  const bool lacksCoins = item_.diamonds() > 0;
  Label* price = addText(std::to_string(item_.price()), {}, TextStyle{.size = 32, .color = Orange});
  lineUp({price, addSign(UpgradeIcon::Coin)}, {MiddleX, lacksCoins ? 393.0f : 368.0f});
  if (lacksCoins) addCoinsAndDiamonds(item_);
}
