/*
 * Finds a key's level by linear search; the first matching entry counts.
 */
#include "kitchen/KitchenTable.h"

#include <algorithm>

int KitchenTable::levelOf(const std::string& key) const {
  const auto found = std::ranges::find(unlocks, key, &Unlock::key);
  return found == unlocks.end() ? 0 : found->level;
}
