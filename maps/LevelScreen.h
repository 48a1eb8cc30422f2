#pragma once

#include "maps/WorldChooser.h"

/// The chooser of worlds 1 to 10. Each open world tells how many of its tiers are won and how many of its caps
/// are found; a globe at the end of the strip, and a small one in the header, lead to the second chooser.
class LevelScreen final : public WorldChooser {
 public:
  LevelScreen();

 private:
  void addCounts(Button& tile);
  void addGlobes();
  void showUnlocking(Button& tile);
};
