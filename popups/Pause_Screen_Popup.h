#pragma once

#include "popups/SoundPopup.h"

class KitchenHost;

/// The menu of a paused kitchen. The player can continue, or give up the level and return to the level map.
class Pause_Screen_Popup : public SoundPopup {
 public:
  explicit Pause_Screen_Popup(KitchenHost& kitchen);

 private:
  void CloseMethod() override;
  void BacktoMapMethod();

  KitchenHost& kitchen_;
  Button* back_;
};
