#pragma once

#include <array>
#include <vector>

#include "tests/ErringPlayer.h"

/// How somebody did on one tier of a level.
struct Played {
  int level = 0;
  int tier = 0;
  bool onTheWay = false;  // the map leads everybody there
  bool won = false;
  bool whole = true;   // not cut short by a broken rule
  bool stuck = false;  // nobody left any more, and still it didn't end
  std::array<int, 3> counts{};  // of coins, dishes and thumbs
  float reached = 0;  // of the goal; 1 is just enough
  float seconds = 0;  // of play, as the player would count them
};

/// Opens the kitchen of a level and plays there until the level is won or lost, as fast as the machine can.
Played playLevel(int level, int tier, const Skill& skill, std::span<const Slip> slips = {});

/// Plays all tiers of a world in the order in which the level map leads through them. What those on the way bring goes
/// into the kitchen: after each level the player buys the cheapest upgrades.
std::vector<Played> playWorld(int world, const Skill& skill, std::span<const Slip> slips = {});
