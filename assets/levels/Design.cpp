#include "assets/levels/Design.h"

#include <map>

namespace {

using enum Level::Goal;
using enum Level::Twist;

/// By the last digit of a level.
constexpr Character Characters[] = {
    /* 0 */ {{Thumbs, Coins,  Coins},   0,   Clock, 2},
    /* 1 */ {{Coins,  Dishes, Thumbs},  0},
    /* 2 */ {{Dishes, Coins,  Dishes},  0.3},
    /* 3 */ {{Coins,  Dishes, Thumbs},  0},
    /* 4 */ {{Thumbs, Coins,  Dishes}, -0.3, NoBurning, 3},
    /* 5 */ {{Coins,  Dishes, Thumbs},  0,   Clock},
    /* 6 */ {{Dishes, Coins,  Dishes},  0,   NoBurning},
    /* 7 */ {{Thumbs, Dishes, Coins},  -0.3, Clock},
    /* 8 */ {{Coins,  Coins,  Thumbs},  0,   NoDustbin, 2},
    /* 9 */ {{Dishes, Dishes, Dishes},  0,   NoLostCustomer},
};

/// By goal and tier.
constexpr double Shares[][3] = {
    /* coins  */ {0.56, 0.69, 0.80},
    /* dishes */ {0.60, 0.75, 0.86},
    /* thumbs */ {0.50, 0.62, 0.70},
};

// The tiers with the caps, thirty levels in a row.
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

const Character& characterOf(int level) { return Characters[level % 10]; }

double shareToWin(Level::Goal goal, int tier) { return Shares[static_cast<int>(goal)][tier - 1]; }

int tierWithCap(int level) {
  if (level == OddLevel) return 2;
  const char* caps = level <= 30 ? FirstCaps : level > 60 && level <= 90 ? IceCreamCaps : OtherCaps;
  return caps[(level - 1) % 30] - '0';
}

std::vector<std::vector<int>> lessonOrders(int level) {
  const auto lesson = LessonOrders.find(level);
  return lesson == LessonOrders.end() ? std::vector<std::vector<int>>{} : lesson->second;
}
