/*
 * Looks up progress by level and tier in the store.
 */
#include "app/WorldSet.h"

#include "app/GameState.h"

// Any value other than 1 selects the second set.
const WorldSet& selectedWorldSet() { return game().SelectedWorld == 1 ? FirstWorldSet : SecondWorldSet; }

// Level 12, tier 3 gives "SF_Level_12_3".
std::string tierKey(int level, int tier) {
  return "SF_Level_" + std::to_string(level) + "_" + std::to_string(tier);
}

bool isWon(int level, int tier) { return settings().getBool(tierKey(level, tier)); }

int firstUnwonTier(int level) {
  for (int tier = 1; tier <= Tiers; ++tier) {
    if (!isWon(level, tier)) return tier;
  }
  return 0;
}
