#pragma once

#include "popups/KitchenHost.h"
#include "popups/RescuePopup.h"

/// Offers to continue after a rule of the level has been broken.
class SecondChance_Popup : public RescuePopup {
 public:
  explicit SecondChance_Popup(KitchenHost& kitchen) : RescuePopup(kitchen, Offer) {}

 private:
  static constexpr Rescue Offer{
      .booster = Booster::SecondChance,
      .text = "Second chance to\ncomplete your goal!",
      .emptyTitle = "Second Chance",
      .emptyText = "Buy Second Chance",
      .resume = &KitchenHost::ResumeView,
  };
};
