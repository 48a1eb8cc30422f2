#pragma once

#include "assets/levels/Level.h"

// How the levels differ from each other. Their dishes are listed in plan.txt, and Level.cpp makes levels from both.

/// What gives a level its character, so that it plays differently from its neighbors.
struct Character {
  Level::Goal goals[3];  // the preferred goal of each tier
  double appetite = 0;   // added to the average number of dishes in an order
  Level::Twist twist = Level::Twist::None;
  int twistFrom = 1;     // the first tier that has it
};
const Character& characterOf(int level);

/// Returns how hard a tier is meant to be, from 0 to 1. `levelInWorld` counts from 1.
double difficultyOf(int world, int levelInWorld, int tier);
/// Returns how much of the goal wins a tier. On the main path, where no player may get stuck, it is a share of what
/// a beginner reaches. Elsewhere it is a share of what a steady player reaches.
double amountToWin(Level::Goal goal, double difficulty, const Reached& reached, bool onMainPath);

/// Returns the tier of a level that awards the cap.
int tierWithCap(int level);
/// Returns whether the map leads every player to a tier. It does so for the tiers up to the one with the cap, and for
/// all tiers of the last level in a block of ten, which it offers before it looks for missing caps.
bool onMainPath(int level, int tier);

/// Returns the orders of the first customers on tier 1 if a lesson or a hint depends on them, otherwise nothing.
std::vector<std::vector<int>> lessonOrders(int level);

/// The level whose rule, to lose no customer, introduces the booster that cooks instantly.
constexpr int CustomerLessonLevel = 19;
/// The level whose high coin goal introduces the booster that doubles coins.
constexpr int CoinLessonLevel = 23;
constexpr double CoinLessonDifficulty = 0.8;
