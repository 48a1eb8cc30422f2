#pragma once

#include "popups/Popup.h"

class MainScreen;

/// Tells the player on the title screen that there is no internet connection. The game can be played without one.
class Check_Internet_Connection : public Popup {
 public:
  explicit Check_Internet_Connection(MainScreen& title);

 private:
  void OKAction();

  MainScreen& title_;
};
