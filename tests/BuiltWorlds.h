#pragma once

#include <vector>

#include "worlds/Worlds.h"

/// The worlds that can be played so far.
inline std::vector<int> builtWorlds() {
  Doors doors;
  openWorlds(doors);
  std::vector<int> worlds;
  for (int world = 1; world <= WorldCount; ++world) {
    if (doors.kitchens[world]) worlds.push_back(world);
  }
  return worlds;
}
