#pragma once

#include "popups/SoundPopup.h"

/// The settings, opened from the world choosers and the level maps.
class Setting_Popup : public SoundPopup {
 public:
  Setting_Popup();

 private:
  void CloseMethod() override;
};
