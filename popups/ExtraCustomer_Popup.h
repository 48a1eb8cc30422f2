#pragma once

#include "popups/KitchenBelow.h"
#include "popups/RescuePopup.h"

/// Offers the last customers once more, when all have gone and the goal is missed.
class ExtraCustomer_Popup : public RescuePopup {
 public:
  explicit ExtraCustomer_Popup(KitchenBelow& kitchen) : RescuePopup(kitchen, Offer) {}

 private:
  static constexpr Rescue Offer{
      .booster = Booster::AddCustomer,
      .text = "Add 3 customers to this level!",
      .emptyTitle = "Out of Customers",
      .emptyText = "Buy +3 Customers",
      .goOn = &KitchenBelow::AddCustomerMethod,
  };
};
