#pragma once

#include "assets/levels/Level.h"

// How the levels differ from each other. What is on the menu stands in plan.txt, and Level.cpp makes a level of both.

/// Neighbouring levels ask for different things, and other people visit them.
struct Character {
  Level::Goal goals[3];  // by tier
  double appetite = 0;   // how much larger orders are than usual
  Level::Twist twist = Level::Twist::None;
  int twistFrom = 1;     // the first tier that has it
};
const Character& characterOf(int level);

/// How much of what a steady player reaches is enough to win. ./test levels shows what that means for others.
double shareToWin(Level::Goal goal, int tier);

/// The tier of a level whose win brings the cap.
int tierWithCap(int level);

/// What the first customers order where a lesson or a hint counts on it, on tier 1; nothing elsewhere.
std::vector<std::vector<int>> lessonOrders(int level);

/// This level asks for many coins from tier 1 on, to make the player think of the booster that doubles them.
constexpr int CoinLessonLevel = 23;
