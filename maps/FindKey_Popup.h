#pragma once

#include "popups/Popup.h"

/// Tells the player what the key to a locked world of the second set is: caps, of which it counts those found so far.
/// The find button leads to the map where the next ones are.
class FindKey_Popup : public Popup {
 public:
  /// The tile is a locked one of the second chooser, from 2 to 10.
  FindKey_Popup(int tile, std::function<void()> find);

  void onKeyReleased() override { close(); }

 private:
  void close() { leave(0.5f); }
};
