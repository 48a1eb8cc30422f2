/*
 * Finds the next level and tier to play for a cap, using the player's won tiers and the level
 * data.
 */
#include "maps/CapHunt.h"

#include "app/LevelData.h"
#include "engine/Settings.h"

int capTier(int level) {
  int tier = 1;
  while (tier < Tiers && !levelEntry(level, tier).isKeyAvailble) ++tier;
  // If no earlier tier is marked, this is the last one.
  return tier;
}

std::optional<LevelTier> huntCap(const WorldSet& set) {
  const int openLevel = settings().getInt(set.openLevel);
  if (!set.holds(openLevel)) return std::nullopt;
  // Integer division finds the block's first level: 21 for both 21 and 30.
  const int first = (openLevel - 1) / LevelsInBlock * LevelsInBlock + 1;
  for (int level = first; level < first + LevelsInBlock; ++level) {
    // A first unwon tier above the cap's tier means that the cap is already won.
    const int tier = firstUnwonTier(level);
    if (tier != 0 && tier <= capTier(level)) return LevelTier{level, tier};
  }
  return std::nullopt;
}
