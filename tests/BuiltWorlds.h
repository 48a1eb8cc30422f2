#pragma once

#include <vector>

#include "kitchen/Kitchen.h"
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

/// Whoever comes to a level has played those before it, and has what they brought.
inline void giveWhatCameBefore(Kitchen& kitchen, int level) {
  for (const Unlock& unlock : kitchen.table().unlocks) {
    if (unlock.level < level) settings().setBool(unlock.key, true);
  }
  kitchen.stations().UnLockItem();
}
