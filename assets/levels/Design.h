#pragma once

#include "assets/levels/Level.h"

// How the levels differ from each other. What is on the menu stands in plan.txt, and Level.cpp makes a level of both.

/// Neighbouring levels ask for different things, and other people visit them.
struct Character {
  Level::Goal goals[3];  // by tier, where there is enough of it to be had
  double appetite = 0;   // how much larger orders are than usual
  Level::Twist twist = Level::Twist::None;
  int twistFrom = 1;     // the first tier that has it
};
const Character& characterOf(int level);

/// How hard a tier is meant to be, from 0 to 1. It rises and falls with the place of its level in the world.
double heatOf(int world, int place, int tier);
/// How much is enough to win. Nobody may get stuck on the way through the game, so there it is a share of what a
/// beginner reaches. Beside it steady players find something to do.
double toWin(Level::Goal goal, double heat, const Reached& reached, bool onTheWay);

/// The tier of a level whose win brings the cap.
int tierWithCap(int level);
/// Whether the map leads everybody to a tier. It does up to the cap and, before it looks for missing caps, through all
/// tiers of the last of ten levels.
bool onTheWay(int level, int tier);

/// What the first customers order where a lesson or a hint counts on it, on tier 1; nothing elsewhere.
std::vector<std::vector<int>> lessonOrders(int level);

/// This level asks to lose nobody, to make the player think of the booster that cooks at once.
constexpr int CustomerLessonLevel = 19;
/// This level asks for many coins, to make the player think of the booster that doubles them.
constexpr int CoinLessonLevel = 23;
constexpr double CoinLessonHeat = 0.8;
