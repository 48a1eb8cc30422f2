#pragma once

#include "popups/Popup.h"

/// Tells the player how many caps open a locked world of the second set, and how many have been found so far. The find
/// button leads to the map with the next ones.
class FindKey_Popup : public Popup {
 public:
  /// `tile` is the number of a locked world on the second chooser, from 2 to 10.
  FindKey_Popup(int tile, std::function<void()> find);

  void onKeyReleased() override { close(); }

 private:
  void close() { leave(0.5f); }
};
