#pragma once

#include "popups/Popup.h"

/// Asks whether to quit the game. Opened by the back key in a world chooser.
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
