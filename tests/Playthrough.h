#pragma once

#include <array>
#include <vector>

#include "tests/ClumsyPlayer.h"

/// How an automatic player did on one tier of a level.
struct PlayResult {
  int level = 0;
  int tier = 0;
  bool onMainPath = false;  // the map leads every player there
  bool won = false;
  bool whole = true;            // not cut short by a broken rule
  bool stuck = false;           // customers stopped leaving, but the level didn't end
  std::array<int, 3> counts{};  // of coins, dishes and thumbs
  float reached = 0;            // share of the goal; 1 is just enough
  float seconds = 0;            // of game time
};

/// Plays one tier of a level in its kitchen until it is won or lost, as fast as the machine can.
PlayResult playLevel(int level, int tier, const Skill& skill, std::span<const Mistake> mistakes = {});

/// Plays all tiers of a world in the order in which the level map leads through them. The coins from the tiers on the
/// main path pay for upgrades: after each tier the player buys the cheapest ones.
std::vector<PlayResult> playWorld(int world, const Skill& skill, std::span<const Mistake> mistakes = {});
