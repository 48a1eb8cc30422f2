#pragma once

#include "popups/Popup.h"

/// Ends a lost level: shows how far the player came, and leads to the level map, which offers the level again.
/// A rescue popup opens it on itself when the player declines.
class LevelFailed_Popup : public Popup {
 public:
  LevelFailed_Popup();

 private:
  void addProgress();
  void ContinueMethod();

  Button* again_;
};
