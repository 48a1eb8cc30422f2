/*
 * Parses two text files into one list of worlds. The first pass creates each world with its
 * dishes, and the second appends measured results to the same worlds. The second pass depends on
 * the level ranges that the first one set, and it expects its rows in exactly the order of worlds
 * and levels.
 */
#include "assets/levels/Plan.h"

#include <fstream>
#include <sstream>
#include <stdexcept>

#include "app/Levels.h"

std::vector<PlannedWorld> readPlan(const std::filesystem::path& file) {
  std::ifstream text(file);
  std::vector<PlannedWorld> worlds;
  std::string line;
  for (int number = 1; std::getline(text, line); ++number) {
    if (line.empty() || line[0] == '#') continue;
    std::istringstream words(line);
    if (line.starts_with("world")) {
      PlannedWorld world;
      words.ignore(5) >> world.number;
      world.firstLevel = firstLevelOf(world.number);
      // Both ends belong to the world, hence the + 1: levels 11 to 20 make 10.
      world.levels = lastLevelOf(world.number) - world.firstLevel + 1;
      worlds.push_back(world);
      continue;
    }
    PlannedDish dish;
    // `std::ws` skips the spaces before the name, which then takes the rest of the line, spaces
    // included. If an earlier field can't be parsed, the stream stays failed and the name stays
    // empty, so the check below catches that too.
    words >> dish.id >> dish.from >> dish.method >> dish.station >> dish.taps >> std::ws;
    std::getline(words, dish.name);
    if (dish.name.empty() || worlds.empty()) {
      throw std::runtime_error(file.string() + ":" + std::to_string(number) + ": this isn't a dish: " + line);
    }
    worlds.back().dishes.push_back(dish);
  }
  if (worlds.size() != WorldCount) {
    throw std::runtime_error(file.string() + " must list " + std::to_string(WorldCount) + " worlds.");
  }
  return worlds;
}

void readReached(const std::filesystem::path& file, std::vector<PlannedWorld>& worlds) {
  std::ifstream text(file);
  for (PlannedWorld& world : worlds) {
    for (int level = world.firstLevel; level < world.firstLevel + world.levels; ++level) {
      int number = 0;
      std::array<Reached, 3> tiers{};
      text >> number;
      for (Reached& tier : tiers) {
        for (int& count : tier.beginner) text >> count;
        for (int& count : tier.steady) text >> count;
      }
      if (number != level) {
        throw std::runtime_error(file.string() + " has nothing for level " + std::to_string(level) +
                                 ". Until ./test levels has played it, give it the numbers of another level.");
      }
      world.reached.push_back(tiers);
    }
  }
}
