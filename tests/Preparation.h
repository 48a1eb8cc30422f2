#pragma once

#include <string>
#include <vector>

#include "kitchen/KitchenTable.h"

// Works out how dishes are made, from nothing but the kitchen's table.

/// How to make a food on its station: the parts to put on an empty place, in order.
struct Preparation {
  const Station* station = nullptr;
  std::vector<const Food*> foods;  // from the empty place to the food itself
  std::vector<std::string> parts;  // parts[i] turns foods[i] into foods[i + 1]; none if the station is automatic
};

/// Returns the shortest way to make a food. Its station is null if there is none.
Preparation preparationOf(const Station& station, const std::string& food);
/// The same for a dish that customers order.
Preparation preparationOf(const KitchenTable& table, int dish);

/// Returns the station that makes `part` for the station `to`, or null if there is none, as with parts from a source.
const Station* supplierOf(const KitchenTable& table, const std::string& part, const Station& to);

/// What it takes to make a dish, and the first level in which that is possible.
struct Effort {
  int from = 0;  // a level; 0 for always
  int taps = 0;
  bool cooks = false;  // part of it has to be cooked
  bool fills = false;  // a machine does some of the work
  bool possible = true;
};
Effort effortOf(const KitchenTable& table, const Preparation& preparation);
