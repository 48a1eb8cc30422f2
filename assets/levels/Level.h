#pragma once

#include <vector>

#include "assets/levels/Plan.h"

/// One tier of one level, as written to the level file.
struct Level {
  enum class Goal { Coins, Dishes, Thumbs };
  enum class Twist { None, NoBurning, NoDustbin, NoLostCustomer, Clock };

  int level = 0;
  int tier = 0;
  Goal goal = Goal::Coins;
  Twist twist = Twist::None;
  int target = 0;
  int seconds = 0;  // on the clock
  bool hasCap = false;
  std::vector<std::vector<int>> orders;  // the numbers of the dishes that each customer orders
};

/// Designs all tiers of all levels from the plan: their customers, their rules, and the goals that win them.
std::vector<Level> designLevels(const std::vector<PlannedWorld>& worlds);
