#pragma once

#include "popups/KitchenHost.h"
#include "popups/RescuePopup.h"

/// Offers more time when the clock has run out and the goal hasn't been reached.
class ExtraTime_Popup : public RescuePopup {
 public:
  explicit ExtraTime_Popup(KitchenHost& kitchen) : RescuePopup(kitchen, Offer) {}

 private:
  static constexpr Rescue Offer{
      .booster = Booster::AddTime,
      .text = "Add 30 more seconds!",
      .emptyTitle = "Out of Time",
      .emptyText = "Buy +30 Seconds",
      .resume = &KitchenHost::AfterAddTimePopup,
  };
};
