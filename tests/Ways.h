#pragma once

#include <string>
#include <vector>

#include "kitchen/KitchenTable.h"

// How dishes are made, worked out from a kitchen's table alone.

/// The way to a food on its station: what to put onto an empty place there, one part after the other.
struct Way {
  const Station* station = nullptr;
  std::vector<const Food*> foods;  // from the empty place to the food itself
  std::vector<std::string> parts;  // parts[i] makes foods[i + 1] of foods[i]; none in a machine that works alone
};

/// The shortest way to a food; without a station if there is none.
Way wayTo(const Station& station, const std::string& food);
/// The same for a dish that can be served.
Way wayTo(const KitchenTable& table, int dish);

/// The station that hands a part on to another one, if it doesn't come from a source.
const Station* giverOf(const KitchenTable& table, const std::string& part, const Station& to);

/// What a dish costs the player, and since when it can be had.
struct Effort {
  int from = 0;  // a level; 0 for always
  int taps = 0;
  bool cooks = false;  // something has to get ready on a fire
  bool fills = false;  // a machine does some of the work
  bool possible = true;
};
Effort effortOf(const KitchenTable& table, const Way& way);
