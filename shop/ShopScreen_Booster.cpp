#include "shop/ShopScreen_Booster.h"

#include <algorithm>

#include "engine/ScrollView.h"
#include "popups/Popup.h"
#include "popups/TapShield.h"
#include "shop/Catalog.h"
#include "shop/Introduction.h"
#include "shop/ShopBox.h"

namespace {

constexpr int Rows = (Catalog.size() + 1) / 2 + 1;  // the last one stays empty

/// Returns the position of a cell. There are two columns, filled row by row.
Vec2 placeOf(int index, Size cell) {
  const int row = index / 2;
  return {23 + cell.width / 2 + index % 2 * (cell.width + 20), Rows * cell.height - 60 - row * (cell.height + 15)};
}

}  // namespace

ShopScreen_Booster::ShopScreen_Booster(const Introduction* introduction, std::function<void()> giftTaken)
    : introduction_(introduction), giftTaken_(std::move(giftTaken)) {
  ScrollView* list = addList();
  for (size_t i = 0; i < Catalog.size(); ++i) addCell(*list, static_cast<Booster>(i + 1));
}

ScrollView* ShopScreen_Booster::addList() {
  Layer* content = add<Layer>();
  content->keepsShape = true;
  Size inner{768, Rows * (picture("SS_Booster_Icon_1.png")->size.height + 5)};
  if (introduction_) inner.height -= introduction_->cutFromTop;
  auto* list = content->add<ScrollView>(Size{640, 395}, inner, ScrollView::Axis::Y);
  list->position = {249, 200};
  list->showBar({255, 89, 51}, 150);
  list->touchable = !introduction_;
  if (introduction_ && introduction_->atEnd) list->jumpTo(100);
  return list;
}

void ShopScreen_Booster::addCell(ScrollView& list, Booster booster) {
  const int index = static_cast<int>(cells_.size());
  auto* cell = list.inner->add<BoosterCell>(booster, offerOf(booster));
  cell->position = placeOf(index, cell->size);
  cell->onPrice = [this, cell] { onButtonClick(*cell); };
  cell->onQuestion = [this, cell] { add<ShopBox>(cell->booster); };
  cell->scale = {0, 0};
  cell->run(sequence(delay(0.2f + 0.05f * index), scaleThrough({1, 1}, {1.2f, 1})));
  cells_.push_back(cell);
}

BoosterCell::Offer ShopScreen_Booster::offerOf(Booster booster) const {
  if (introduction_ && introduction_->booster == booster) return BoosterCell::Offer::Free;
  return boosterUnlocked(booster) ? BoosterCell::Offer::ForSale : BoosterCell::Offer::Locked;
}

/// Shields the price button, because a box may open right over it. Another quick tap after closing the box must not buy
/// again.
void ShopScreen_Booster::onButtonClick(BoosterCell& cell) {
  add<TapShield>(cell.priceButton(), TapShield::AfterPaying);
  switch (cell.offer) {
    case BoosterCell::Offer::Free: return takeGift(cell);
    case BoosterCell::Offer::ForSale: return buy(cell);
    case BoosterCell::Offer::Locked:
      if (!introduction_) cell.nudge(0.9f);
  }
}

/// Raises the player's stock to the size of the gift, unless it is larger already. The booster is unlocked only now, so
/// that an introduction that the player abandons is repeated.
void ShopScreen_Booster::takeGift(BoosterCell& cell) {
  StoredInt& count = boosterCount(cell.booster);
  count = std::max<int>(count, introduction_->gift);
  unlockBooster(cell.booster);
  settings().flush();
  cell.showPrice();
  cell.nudge(0.9f);
  giftTaken_();
  CoinUpdate();
}

void ShopScreen_Booster::buy(BoosterCell& cell) {
  const int price = shopItemOf(cell.booster).price;
  if (game().TotalRuby < price) {
    if (!introduction_) cell.nudge(1.1f, [this] { NotEnoughScreen(); });
    return;
  }
  game().TotalRuby -= price;
  boosterCount(cell.booster) += PackSize;
  settings().flush();
  add<ShopBox>("+" + std::to_string(PackSize) + " " + nameOf(cell.booster));
  CoinUpdate();
}

void ShopScreen_Booster::NotEnoughScreen() { add<ShopBox>("You don't have enough diamonds to buy boosters"); }

void ShopScreen_Booster::CoinUpdate() {
  for (BoosterCell* cell : cells_) cell->showCount();
}
