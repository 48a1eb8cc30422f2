#pragma once

#include "maps/LevelMap.h"

/// The level map of worlds 1 to 10.
class MainLevelScreen final : public LevelMap {
 public:
  MainLevelScreen();
};
