#pragma once

#include "kitchen/Kitchen.h"

/// Unlocks what the levels before `level` bring, for tests that start in the middle of the game.
inline void unlockEarlierLevels(Kitchen& kitchen, int level) {
  for (const Unlock& unlock : kitchen.table().unlocks) {
    if (unlock.level < level) settings().setBool(unlock.key, true);
  }
  kitchen.stations().UnLockItem();
}
