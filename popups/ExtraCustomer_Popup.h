#pragma once

#include "popups/KitchenHost.h"
#include "popups/RescuePopup.h"

/// Offers to bring back the last customers when all have left and the goal hasn't been reached.
class ExtraCustomer_Popup : public RescuePopup {
 public:
  explicit ExtraCustomer_Popup(KitchenHost& kitchen) : RescuePopup(kitchen, Offer) {}

 private:
  static constexpr Rescue Offer{
      .booster = Booster::AddCustomer,
      .text = "Add 3 customers to this level!",
      .emptyTitle = "Out of Customers",
      .emptyText = "Buy +3 Customers",
      .resume = &KitchenHost::AddCustomerMethod,
  };
};
