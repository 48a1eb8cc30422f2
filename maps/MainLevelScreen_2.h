#pragma once

#include "maps/LevelMap.h"

/// The level map of worlds 11 to 20. All boosters are unlocked here, and newly opened levels pop in.
class MainLevelScreen_2 final : public LevelMap {
 public:
  MainLevelScreen_2();

 private:
  void AfterUnLockLevel();
};
