#include "attic/Rate_us_Popup.h"

#include "app/Addresses.h"
#include "app/ObjClass.h"
#include "engine/Settings.h"

Rate_us_Popup::Rate_us_Popup() : Popup({.veil = 220}) {
  content().add<Sprite>("Rateus_Popup.png", Vec2{512, 404});
  content().add<Button>("Rateus_RateNow.png", Vec2{412, 330}, [this] { CallNow(); });
  content().add<Button>("Rateus_Later.png", Vec2{612, 330}, [this] { remove(); });
}

/// Stays open, for when the player comes back from the app store.
void Rate_us_Popup::CallNow() {
  settings().setBool("RateusClick", true);
  settings().flush();
  ObjClass::MoreGameLink(appStorePage());
}
