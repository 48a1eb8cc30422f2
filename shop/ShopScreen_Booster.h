#pragma once

#include <functional>
#include <vector>

#include "engine/Layer.h"
#include "shop/BoosterCell.h"

class ScrollView;
struct Introduction;

/// The list in the booster shop: eight boosters that the player can buy for diamonds, three at a time. Boosters that
/// haven't been introduced yet are locked. During an introduction, the introduced booster is free, and those that the
/// player can't buy don't respond to taps.
class ShopScreen_Booster : public Layer {
 public:
  ShopScreen_Booster() : ShopScreen_Booster(nullptr, {}) {}
  ShopScreen_Booster(const Introduction& introduction, std::function<void()> giftTaken)
      : ShopScreen_Booster(&introduction, std::move(giftTaken)) {}

 private:
  ShopScreen_Booster(const Introduction* introduction, std::function<void()> giftTaken);

  ScrollView* addList();
  void addCell(ScrollView& list, Booster booster);
  BoosterCell::Offer offerOf(Booster booster) const;

  void onButtonClick(BoosterCell& cell);
  void takeGift(BoosterCell& cell);
  void buy(BoosterCell& cell);
  void NotEnoughScreen();
  void CoinUpdate();

  const Introduction* introduction_;
  std::function<void()> giftTaken_;
  std::vector<BoosterCell*> cells_;
};
