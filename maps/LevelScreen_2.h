#pragma once

#include "maps/WorldChooser.h"

/// The world chooser for worlds 11 to 20, islands on a sea chart. A pin shows whether an island is open, the newest or
/// locked; tapping a locked one tells the player how to open it.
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
