#pragma once

#include "app/Doors.h"
#include "kitchen/UpgradeScreen.h"

/// What a world sells, with its kitchen's table. Both outlive the screen that shows them.
inline const UpgradeTable& shelfOf(int world) {
  return dynamic_cast<UpgradeScreen&>(*doors().upgradeScreens[world]()).table();
}

/// Gives a kitchen all that its levels bring and its upgrade screen sells.
inline void equip(int world) {
  const UpgradeTable& shelf = shelfOf(world);
  for (const Unlock& unlock : shelf.kitchen.unlocks) settings().setBool(unlock.key, true);
  for (const UpgradeItem& item : shelf.items) {
    while (!item.complete()) item.raise();
  }
}
