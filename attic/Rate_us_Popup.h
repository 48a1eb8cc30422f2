#pragma once

#include "popups/Popup.h"

/// Asks the player to rate the game in the app store.
class Rate_us_Popup : public Popup {
 public:
  Rate_us_Popup();

 private:
  void CallNow();
};
