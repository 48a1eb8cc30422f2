#pragma once

#include "popups/Popup.h"

/// Celebrates the end of the first world set, and leads to the second.
class PlayArea_Done_Popup : public Popup {
 public:
  PlayArea_Done_Popup();
};
