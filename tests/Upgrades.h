#pragma once

#include "app/Doors.h"
#include "kitchen/UpgradeScreen.h"

/// Returns the upgrade table of a world, with the kitchen's table in it. Both outlive the screen made to find them.
inline const UpgradeTable& upgradeTableOf(int world) {
  return dynamic_cast<UpgradeScreen&>(*doors().upgradeScreens[world]()).table();
}

/// Unlocks everything that the levels of a world bring, and buys all of its upgrades.
inline void equip(int world) {
  const UpgradeTable& upgrades = upgradeTableOf(world);
  for (const Unlock& unlock : upgrades.kitchen.unlocks) settings().setBool(unlock.key, true);
  for (const UpgradeItem& item : upgrades.items) {
    while (!item.complete()) item.upgrade();
  }
}
