#pragma once

/// The fixed division of the game's 570 levels: world 1 has ten, world 2 twenty, every further one thirty.
constexpr int WorldCount = 20;
constexpr int Tiers = 3;           // of each level
constexpr int LevelsInBlock = 10;  // the next block opens for the caps of the last one, on the level map

constexpr int lastLevelOf(int world) { return world == 1 ? 10 : 30 * (world - 1); }
constexpr int firstLevelOf(int world) { return world == 1 ? 1 : lastLevelOf(world - 1) + 1; }
constexpr int LevelCount = lastLevelOf(WorldCount);

/// The world that a level belongs to. Whatever lies below the first level counts as world 1; above the last
/// one there is none, which is 0.
constexpr int worldOf(int level) {
  for (int world = 1; world <= WorldCount; ++world) {
    if (level <= lastLevelOf(world)) return world;
  }
  return 0;
}
