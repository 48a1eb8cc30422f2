/*
 * Draws one booster's entry according to its offer and forwards taps to callbacks that the owner
 * assigns. The offer picks the board and the price button and decides whether the price and the
 * pack size are visible. The owner calls showCount() and showPrice() when the stock or the offer
 * has changed.
 */
#include "shop/BoosterCell.h"

#include "app/LoggedButton.h"
#include "popups/Popup.h"
#include "shop/Catalog.h"

namespace {

constexpr const char* PriceButton = "SS_Booster_PriceButton.png";

std::string boardOf(Booster booster, BoosterCell::Offer offer) {
  if (offer == BoosterCell::Offer::Locked) return "SS_Booster_Icon_9Lock.png";
  // The enum's number is part of the file name, so renumbering the boosters would mix up their
  // pictures.
  return "SS_Booster_Icon_" + std::to_string(static_cast<int>(booster)) + ".png";
}

const char* priceButtonOf(BoosterCell::Offer offer) {
  switch (offer) {
    case BoosterCell::Offer::Locked: return "SS_Booster_PriceButtonFreeDiable.png";
    case BoosterCell::Offer::Free: return "SS_Booster_PriceButtonFree.png";
    default: return PriceButton;
  }
}

}  // namespace

BoosterCell::BoosterCell(Booster booster, Offer offer)
    : Button(boardOf(booster, offer)), booster(booster), offer(offer) {
  add<Label>(nameOf(booster), Vec2{160, 125}, TextStyle{.size = 22});
  // Looks up onPrice at the tap, so it can be assigned after construction, but it must be set
  // before the first tap.
  priceButton_ = add<LoggedButton>(priceButtonOf(offer), Vec2{210, 23}, [this] { onPrice(); });
  price_ = priceButton_->add<Label>(std::to_string(shopItemOf(booster).price), Vec2{61, 26}, TextStyle{.size = 25});
  // The label is created even when hidden, so that showPrice() has something to reveal.
  price_->visible = offer == Offer::ForSale;
  add<LoggedButton>("SS_Booster_Que_Icon.png", Vec2{262, 65}, [this] { onQuestion(); });
  add<Label>("Buy " + std::to_string(PackSize), Vec2{199, 66}, TextStyle{.size = 30, .color = Orange})->visible =
      offer != Offer::Locked;
  auto* stock = add<LoggedButton>("SS_Booster_Icon.png", Vec2{14, 122}, [] {});
  count_ = stock->add<Label>("", stock->size.middle(), TextStyle{.size = 20});
  showCount();
}

void BoosterCell::showCount() { count_->setText(std::to_string(boosterCount(booster))); }

void BoosterCell::showPrice() {
  price_->visible = true;
  priceButton_->setPicture(PriceButton);
}

void BoosterCell::nudge(float width, std::function<void()> then) {
  priceButton_->run(sequence(scaleTo(0.1f, {width, 1}), scaleTo(0.1f, 1), call(std::move(then))));
}
