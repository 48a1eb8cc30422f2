/*
 * Looks up every tier of each level in world 7 on construction and drops the results.
 */
#include "attic/TestClass.h"

#include "app/LevelData.h"

TestClass::TestClass() {
  for (int level = firstLevelOf(7); level <= lastLevelOf(7); ++level) {
    for (int tier = 1; tier <= Tiers; ++tier) levelEntry(level, tier);
  }
}
