#pragma once

#include "popups/Popup.h"

/// Lets the player leave the current level for a level map. The kitchen keeps running underneath.
class Lose_Life_Popup : public Popup {
 public:
  Lose_Life_Popup();

 private:
  static void ReplaceLevel();
  void CloseMethod();
};
