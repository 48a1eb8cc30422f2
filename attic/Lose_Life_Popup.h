#pragma once

#include "popups/Popup.h"

/// Leaves the level that is being played for a list of levels. The kitchen under it runs on.
class Lose_Life_Popup : public Popup {
 public:
  Lose_Life_Popup();

 private:
  static void ReplaceLevel();
  void CloseMethod();
};
