#pragma once

#include <functional>

#include "app/Boosters.h"
#include "engine/Button.h"
#include "engine/Label.h"

/// One booster in the shop's list: its name, its price button, a question mark that explains it, and how many
/// the player has. What the taps do is up to the list.
class BoosterCell : public Button {
 public:
  enum class Offer { ForSale, Locked, Free };

  BoosterCell(Booster booster, Offer offer);

  const Booster booster;
  const Offer offer;
  std::function<void()> onPrice;
  std::function<void()> onQuestion;

  const Button& priceButton() const { return *priceButton_; }
  void showCount();
  /// The gift is taken, and the price button looks as always.
  void showPrice();
  /// The price button answers by changing its width for a moment; then something may follow.
  void nudge(float width, std::function<void()> then = [] {});

 private:
  Button* priceButton_;
  Label* price_;
  Label* count_;
};
