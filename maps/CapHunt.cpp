#include "maps/CapHunt.h"

#include "app/LevelData.h"
#include "engine/Settings.h"

int capTier(int level) {
  int tier = 1;
  while (tier < LevelData::Tiers && !levelEntry(level, tier).isKeyAvailble) ++tier;
  return tier;
}

std::optional<LevelTier> huntCap(const WorldSet& set) {
  const int openLevel = settings().getInt(set.openLevel);
  if (!set.holds(openLevel)) return std::nullopt;
  const int last = (openLevel + 9) / 10 * 10;
  for (int level = last - 9; level <= last; ++level) {
    const int tier = firstUnwonTier(level);
    if (tier != 0 && tier <= capTier(level)) return LevelTier{level, tier};
  }
  return std::nullopt;
}
