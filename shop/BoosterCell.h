#pragma once

#include <functional>

#include "app/Boosters.h"
#include "engine/Button.h"
#include "engine/Label.h"

/// One booster in the shop's list, with its name, a price button, a question mark that explains it, and the player's
/// stock. The list decides what the buttons do.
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
  /// Restores the normal price button once the gift has been taken.
  void showPrice();
  /// Acknowledges a tap by changing the width of the price button for a moment, then calls `then`.
  void nudge(float width, std::function<void()> then = [] {});

 private:
  Button* priceButton_;
  Label* price_;
  Label* count_;
};
