#pragma once

#include "popups/Popup.h"

/// Tells the player that a kitchen can't be entered yet. Any tap closes it.
class NotYetOpen_Popup : public Popup {
 public:
  NotYetOpen_Popup();
};
