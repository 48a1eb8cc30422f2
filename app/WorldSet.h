#pragma once

#include <string>

#include "app/Levels.h"

/// One of the two world sets, with the store keys of the player's progress in it.
struct WorldSet {
  int firstWorld;
  int lastWorld;
  const char* openLevel;  // the highest level that may be played
  const char* caps;       // collected toward the next block of ten levels
  const char* totalCaps;  // collected in total

  constexpr int worlds() const { return lastWorld - firstWorld + 1; }
  constexpr int firstLevel() const { return firstLevelOf(firstWorld); }
  constexpr int lastLevel() const { return lastLevelOf(lastWorld); }
  constexpr bool holds(int level) const { return level >= firstLevel() && level <= lastLevel(); }
};

inline constexpr WorldSet FirstWorldSet{1, 10, "SF_Level_Open", "KeyCollection", "TotalKeyCollection"};
inline constexpr WorldSet SecondWorldSet{11, WorldCount, "SF_Level_Open_2", "KeyCollection_2", "TotalKeyCollection2"};
constexpr int CapsForNextBlock = 10;

/// Returns the set that the player is in.
const WorldSet& selectedWorldSet();

/// Returns the store key that is set once a tier of a level is won.
std::string tierKey(int level, int tier);
bool isWon(int level, int tier);
/// Returns the first tier of `level` that isn't won yet, or 0 if all are.
int firstUnwonTier(int level);
