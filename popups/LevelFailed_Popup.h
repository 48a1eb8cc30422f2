#pragma once

#include "popups/Popup.h"

/// Shown when a level is lost. It displays how close the player came to the goal and leads to the level map, which
/// offers the level again. A rescue popup opens it on top of itself when the player declines.
class LevelFailed_Popup : public Popup {
 public:
  LevelFailed_Popup();

 private:
  void addProgress();
  void ContinueMethod();

  Button* again_;
};
