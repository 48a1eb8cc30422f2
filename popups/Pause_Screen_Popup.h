#pragma once

#include "popups/SoundPopup.h"

class KitchenBelow;

/// The menu of a paused kitchen. The player can continue, or give up the level and return to the level map.
class Pause_Screen_Popup : public SoundPopup {
 public:
  explicit Pause_Screen_Popup(KitchenBelow& kitchen);

 private:
  void CloseMethod() override;
  void BacktoMapMethod();

  KitchenBelow& kitchen_;
  Button* back_;
};
