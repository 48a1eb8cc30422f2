#pragma once

#include <vector>

#include "assets/levels/Plan.h"

/// One tier of one level, ready to be written.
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
  std::vector<std::vector<int>> orders;  // of dishes, one for each customer
};

/// Makes all tiers of all levels from the plan: what they ask for, who comes, and how much of what a usual player
/// reaches is enough to win.
std::vector<Level> designLevels(const std::vector<PlannedWorld>& worlds);
