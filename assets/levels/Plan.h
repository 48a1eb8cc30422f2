#pragma once

#include <array>
#include <filesystem>
#include <string>
#include <vector>

/// A dish as the level plan lists it.
struct PlannedDish {
  int id = 0;
  int from = 0;        // the first level that may order it
  std::string method;  // how its station makes it: "cooks", "fills" or "hands"
  std::string station;
  int taps = 0;
  std::string name;

  bool operator==(const PlannedDish&) const = default;
};

/// What players reach on a tier: the number of coins, dishes and thumbs, in this order.
struct Reached {
  std::array<int, 3> beginner{};
  std::array<int, 3> steady{};
};

struct PlannedWorld {
  int number = 0;
  int firstLevel = 0;
  int levels = 0;
  std::vector<PlannedDish> dishes;
  std::vector<std::array<Reached, 3>> reached;  // for each level and tier
};

/// Reads the plan of all worlds. Throws an error that names the line if one can't be parsed.
std::vector<PlannedWorld> readPlan(const std::filesystem::path& file);
/// Adds what players reach on each tier, as measured by ./test levels.
void readReached(const std::filesystem::path& file, std::vector<PlannedWorld>& worlds);
