#pragma once

#include "app/Sound.h"
#include "popups/Popup.h"

/// A board with a switch for the music, a switch for the sound effects and a close button: all of the settings
/// popup, and the upper half of the pause popup.
class SoundPopup : public Popup {
 public:
  void onKeyReleased() override { CloseMethod(); }

 protected:
  struct Board {
    const char* picture;
    float y;
    float closeY;  // of the close button
  };

  SoundPopup(const Look& look, const Board& board);

  virtual void CloseMethod() = 0;

 private:
  void addSwitch(Sound sound, float y, Pop pop);
};
