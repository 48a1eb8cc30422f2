#pragma once

#include "popups/KitchenBelow.h"
#include "popups/RescuePopup.h"

/// Offers to go on although a rule of the level was broken.
class SecondChance_Popup : public RescuePopup {
 public:
  explicit SecondChance_Popup(KitchenBelow& kitchen) : RescuePopup(kitchen, Offer) {}

 private:
  static constexpr Rescue Offer{
      .booster = Booster::SecondChance,
      .text = "Second chance to\ncomplete your goal!",
      .emptyTitle = "Second Chance",
      .emptyText = "Buy Second Chance",
      .goOn = &KitchenBelow::ResumeView,
  };
};
