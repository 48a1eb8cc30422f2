#pragma once

#include "popups/Popup.h"

/// Tells the player what opens a locked world of the second set: caps, of which it counts those found so far.
/// The find button leads to where the next ones are.
class FindKey_Popup : public Popup {
 public:
  /// The tile is a locked one of the second chooser, from 2 to 10.
  FindKey_Popup(int tile, std::function<void()> find);
};
