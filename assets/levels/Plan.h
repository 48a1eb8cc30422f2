#pragma once

#include <array>
#include <filesystem>
#include <string>
#include <vector>

/// A dish as the level plan lists it.
struct PlannedDish {
  int id = 0;
  int from = 0;  // the first level that may order it
  std::string way;  // how its station makes it: "cooks", "fills" or "hands"
  std::string station;
  int taps = 0;
  std::string name;

  bool operator==(const PlannedDish&) const = default;
};

/// What people reach on a tier. Each number is a count of coins, dishes or thumbs, in this order.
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

/// Reads the plan of all worlds. Throws a sentence that names the line if it can't be understood.
std::vector<PlannedWorld> readPlan(const std::filesystem::path& file);
/// Adds what players reach. ./test levels measures it.
void readReached(const std::filesystem::path& file, std::vector<PlannedWorld>& worlds);
