#pragma once

#include "kitchen/Kitchen.h"

/// Whoever comes to a level has played those before it, and has what they brought.
inline void giveWhatCameBefore(Kitchen& kitchen, int level) {
  for (const Unlock& unlock : kitchen.table().unlocks) {
    if (unlock.level < level) settings().setBool(unlock.key, true);
  }
  kitchen.stations().UnLockItem();
}
