#pragma once

#include "maps/WorldChooser.h"

/// The chooser of worlds 11 to 20, islands on a sea chart. A pin on each tells whether it is open, the newest or
/// locked; a locked one says what opens it.
class LevelScreen_2 final : public WorldChooser {
 public:
  LevelScreen_2();

 private:
  void addPin(Button& tile);
  void lockedTapped(Button& tile) override;
  void FindKeyMethod();
  void showUnlocking(Button& tile);
  void AfterEffect(Button& tile);
};
