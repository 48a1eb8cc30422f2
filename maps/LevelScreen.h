#pragma once

#include "maps/WorldChooser.h"

/// The world chooser for worlds 1 to 10. Each open world shows how many of its tiers are won and how many of its caps
/// are found. The globes at the end of the strip and in the header lead to the second chooser.
class LevelScreen final : public WorldChooser {
 public:
  LevelScreen();

 private:
  void addCounts(Button& tile);
  void addGlobes();
  void showUnlocking(Button& tile);
};
