/*
 * Plays an opening sound over the shared sound board, and closes with the matching closing sound.
 */
#include "popups/Setting_Popup.h"

#include "engine/Audio.h"

Setting_Popup::Setting_Popup()
    : SoundPopup({.size = 1.4f, .shift = {-15, 0}}, {.picture = "Setting_Popup.png", .y = 420, .closeY = 545}) {
  audio().playEffect("PopupOpenSound.wav");
}

void Setting_Popup::CloseMethod() { leaveWithSound(0.5f); }
