#pragma once

#include <array>
#include <filesystem>
#include <memory>
#include <optional>
#include <string_view>
#include <vector>

#include "app/Levels.h"

/// What one customer orders: one to three dishes, identified by their numbers in the level's world.
struct Order {
  std::array<int, 3> items{};
  int size = 0;
};

enum class Goal { Coins, Dishes, Thumbs };

/// One tier of one level, as defined in the level file.
struct LevelEntry {
  bool isKeyAvailble = false;  // winning this tier earns the level's cap
  bool TotalDishAvailable = false;
  bool SmileyAvailble = false;
  int TotalGetCoin = 0;  // the amount to reach, whether the goal is coins, dishes or thumbs
  int TotalCustomer = 0;
  bool UseBurn = false;           // burning food loses the level,
  bool UseDustbin = false;        // as does throwing food away
  bool DontloseCustomer = false;  // or losing a customer
  bool TimeAvailable = false;
  int TotalTime = 0;  // seconds
  std::vector<Order> customers;

  Goal goal() const { return SmileyAvailble ? Goal::Thumbs : TotalDishAvailable ? Goal::Dishes : Goal::Coins; }
};

/// All levels of the game. The level file is large, so all screens share one instance, and an entry is parsed only when
/// it is first needed. An error in the file ends the game with a message that names the entry and the key.
class LevelData {
 public:
  explicit LevelData(std::filesystem::path file);

  const LevelEntry& entry(int level, int tier);

 private:
  struct Entry {
    std::string_view text;  // its part of the file, beginning with its name
    std::optional<LevelEntry> parsed;
  };

  std::string_view mapFile();

  std::filesystem::path file_;
  std::shared_ptr<const char> text_;
  std::vector<Entry> entries_;
};

/// Returns a tier of a level from the game's level file, which is opened by the first call.
const LevelEntry& levelEntry(int level, int tier);
