#pragma once

#include "popups/SoundPopup.h"

class KitchenBelow;

/// The menu of a paused kitchen. It lets the player go on, or give the level up for the level map.
class Pause_Screen_Popup : public SoundPopup {
 public:
  explicit Pause_Screen_Popup(KitchenBelow& kitchen);

 private:
  void CloseMethod() override;
  void BacktoMapMethod();

  KitchenBelow& kitchen_;
  Button* back_;
};
