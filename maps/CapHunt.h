#pragma once

#include <optional>

#include "app/WorldSet.h"

/// A tier of a level that could be played next.
struct LevelTier {
  int level = 0;
  int tier = 0;
};

/// The tier whose win brings the level's cap.
int capTier(int level);

/// The first tier to win in the open level's block of ten on the way to a missing cap. None if the block has
/// given all its caps, or if the set is done.
std::optional<LevelTier> huntCap(const WorldSet& set);
