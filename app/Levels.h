#pragma once

/// How the game's 570 levels are divided into worlds: 10 in world 1, 20 in world 2 and 30 in each of the others.
constexpr int WorldCount = 20;
constexpr int Tiers = 3;           // of each level
constexpr int LevelsInBlock = 10;  // the caps of one block open the next one

constexpr int lastLevelOf(int world) { return world == 1 ? 10 : 30 * (world - 1); }
constexpr int firstLevelOf(int world) { return world == 1 ? 1 : lastLevelOf(world - 1) + 1; }
constexpr int LevelCount = lastLevelOf(WorldCount);

/// Returns the world that `level` belongs to, or 0 if it is past the last level. Numbers below 1 count as world 1.
constexpr int worldOf(int level) {
  for (int world = 1; world <= WorldCount; ++world) {
    if (level <= lastLevelOf(world)) return world;
  }
  return 0;
}
