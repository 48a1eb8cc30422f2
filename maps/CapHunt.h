#pragma once

#include <optional>

#include "app/WorldSet.h"

/// A level and one of its tiers, or tier 0 if all of them are won.
struct LevelTier {
  int level = 0;
  int tier = 0;
};

/// Returns the tier that awards the level's cap.
int capTier(int level);

/// Returns the next tier to play for a missing cap in the open level's block of ten, or nothing if all caps of the
/// block are won or the set is finished.
std::optional<LevelTier> huntCap(const WorldSet& set);
