#pragma once

#include "app/Boosters.h"
#include "popups/Popup.h"

class KitchenBelow;

/// Offers to go on with a level that is about to be lost, for a booster of the fitting kind or, with none left,
/// for diamonds. Declining leads to the level-failed popup, which then stands on this one. Kitchens open one of
/// its three forms: ExtraCustomer_Popup, ExtraTime_Popup and SecondChance_Popup.
class RescuePopup : public Popup {
 protected:
  /// What a form offers under the booster's name. Players without one read the other two texts, with the price.
  struct Rescue {
    Booster booster;
    const char* text;
    const char* emptyTitle;
    const char* emptyText;
    void (KitchenBelow::*goOn)();
  };

  RescuePopup(KitchenBelow& kitchen, const Rescue& rescue);

 private:
  void ContinueMethod();
  void CloseMethod();
  bool pay();

  KitchenBelow& kitchen_;
  const Rescue& rescue_;
};
