#pragma once

#include "maps/LevelMap.h"

/// The level map of worlds 11 to 20. All boosters are open here, and a new block of levels pops in.
class MainLevelScreen_2 final : public LevelMap {
 public:
  MainLevelScreen_2();

 private:
  void AfterUnLockLevel();
};
