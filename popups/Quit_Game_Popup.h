#pragma once

#include "popups/Popup.h"

/// Asks whether to leave the game. A world chooser opens it for the back key.
class Quit_Game_Popup : public Popup {
 public:
  Quit_Game_Popup();

  void onKeyReleased() override { NoAction(); }

 private:
  void YesAction();
  void NoAction();

  Button* yes_;
  Button* no_;
};
