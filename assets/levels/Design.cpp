#include "assets/levels/Design.h"

#include <algorithm>
#include <cmath>
#include <map>

#include "app/Levels.h"

namespace {

using enum Level::Goal;
using enum Level::Twist;

/// By the last digit of the level. Later blocks of a world start further down the table; see characterOf().
constexpr Character Characters[] = {
    /* 0 */ {{Thumbs, Coins,  Coins},   0,   Clock, 2},
    /* 1 */ {{Coins,  Dishes, Thumbs},  0},
    /* 2 */ {{Dishes, Coins,  Dishes},  0.3},
    /* 3 */ {{Coins,  Dishes, Thumbs},  0},
    /* 4 */ {{Thumbs, Coins,  Dishes}, -0.3, NoBurning, 3},
    /* 5 */ {{Coins,  Dishes, Thumbs},  0,   Clock},
    /* 6 */ {{Dishes, Coins,  Dishes},  0,   NoBurning},
    /* 7 */ {{Thumbs, Dishes, Coins},  -0.3, Clock, 2},
    /* 8 */ {{Coins,  Coins,  Thumbs},  0,   NoDustbin, 2},
    /* 9 */ {{Dishes, Dishes, Dishes},  0,   NoLostCustomer},
};

/// How the difficulty rises and falls over ten levels.
constexpr double DifficultyWave[] = {-0.15, -0.1, -0.05, 0, 0.1, -0.05, 0.05, 0.1, 0, 0.15};

/// The share of a player's usual result that a tier asks for, at the lowest difficulty and at the highest.
struct Share {
  double easiest, hardest;
};

/// By goal, as a share of what a beginner reaches. At the highest difficulty, a beginner needs a few attempts.
constexpr Share MainPathShares[] = {
    /* coins  */ {0.70, 0.98},
    /* dishes */ {0.72, 0.98},
    /* thumbs */ {0.60, 0.90},
};
/// By goal, as a share of what a steady player reaches, who would sometimes miss a higher goal.
constexpr Share SidePathShares[] = {
    /* coins  */ {0.75, 0.92},
    /* dishes */ {0.75, 0.90},
    /* thumbs */ {0.45, 0.75},
};

// The tier on which each level has its cap, for thirty levels in a row.
constexpr char FirstCaps[] = "111112123312223223223122322322";     // 1 to 30
constexpr char IceCreamCaps[] = "212123232322332333221223323322";  // 61 to 90
constexpr char OtherCaps[] = "111221232312221312212222123232";     // all others
constexpr int OddLevel = 466;  // the one exception: its cap is on tier 2

const std::map<int, std::vector<std::vector<int>>> LessonOrders = {
    {1,   {{1}, {6}}},
    {3,   {{2}}},
    {5,   {{3}}},
    {7,   {{4}}},
    {8,   {{5}}},
    {11,  {{2}, {1}}},
    {12,  {{2}}},
    {13,  {{5}}},
    {14,  {{2, 5, 1}}},
    {15,  {{3}}},
    {17,  {{6}}},
    {20,  {{4, 6, 1}}},
    {241, {{1}, {6, 9}}},
    {331, {{1}, {5}}},
    {361, {{5}, {1, 9}}},
};

}  // namespace

const Character& characterOf(int level) {
  // Levels up to 30 keep the row of their last digit, because some of them introduce a booster that suits it.
  const int block = level > 30 ? (level - 1) % 30 / 10 : 0;
  return Characters[(level + 2 * block) % 10];
}

double difficultyOf(int world, int levelInWorld, int tier) {
  const double practice = std::min(1.0, (world - 1) / 7.0);  // players get better, up to world 8
  const double block = (levelInWorld - 1) / 10 - 1;
  const double wave = DifficultyWave[(levelInWorld - 1) % 10];
  return std::clamp(0.7 * practice + 0.05 * block + wave + 0.03 * (tier - 1), 0.0, 1.0);
}

double amountToWin(Level::Goal goal, double difficulty, const Reached& reached, bool onMainPath) {
  const auto index = static_cast<size_t>(goal);
  const auto& [easiest, hardest] = (onMainPath ? MainPathShares : SidePathShares)[index];
  return std::lerp(easiest, hardest, difficulty) * (onMainPath ? reached.beginner : reached.steady)[index];
}

int tierWithCap(int level) {
  if (level == OddLevel) return 2;
  const char* caps = level <= 30 ? FirstCaps : level > 60 && level <= 90 ? IceCreamCaps : OtherCaps;
  return caps[(level - 1) % 30] - '0';
}

bool onMainPath(int level, int tier) { return tier <= tierWithCap(level) || level % LevelsInBlock == 0; }

std::vector<std::vector<int>> lessonOrders(int level) {
  const auto lesson = LessonOrders.find(level);
  return lesson == LessonOrders.end() ? std::vector<std::vector<int>>{} : lesson->second;
}
