#pragma once

#include "app/Boosters.h"
#include "popups/Popup.h"

class KitchenHost;

/// Offers to continue a level that is about to be lost, in exchange for a matching booster or, if the player has none,
/// for diamonds. Declining opens the level-failed popup on top of this one. Kitchens open one of the subclasses:
/// ExtraCustomer_Popup, ExtraTime_Popup and SecondChance_Popup.
class RescuePopup : public Popup {
 protected:
  /// What a subclass offers. `text` appears under the booster's name; players without that booster see the other two
  /// texts instead, with the price.
  struct Rescue {
    Booster booster;
    const char* text;
    const char* emptyTitle;
    const char* emptyText;
    void (KitchenHost::*resume)();
  };

  RescuePopup(KitchenHost& kitchen, const Rescue& rescue);

 private:
  void ContinueMethod();
  void CloseMethod();
  bool pay();

  KitchenHost& kitchen_;
  const Rescue& rescue_;
};
