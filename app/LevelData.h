#pragma once

#include <array>
#include <filesystem>
#include <memory>
#include <optional>
#include <string_view>
#include <vector>

#include "app/Levels.h"

/// What one customer wants: one to three dishes, given by their numbers in the level's world.
struct Order {
  std::array<int, 3> items{};
  int size = 0;
};

enum class Goal { Coins, Dishes, Thumbs };

/// One tier of one level, as the level file tells it.
struct LevelEntry {
  bool isKeyAvailble = false;  // winning this tier brings the level's cap
  bool TotalDishAvailable = false;
  bool SmileyAvailble = false;
  int TotalGetCoin = 0;  // how much of the goal wins, whatever it counts
  int TotalCustomer = 0;
  bool UseBurn = false;  // burning food loses; the next two alike
  bool UseDustbin = false;
  bool DontloseCustomer = false;
  bool TimeAvailable = false;
  int TotalTime = 0;  // seconds
  std::vector<Order> customers;

  Goal goal() const { return SmileyAvailble ? Goal::Thumbs : TotalDishAvailable ? Goal::Dishes : Goal::Coins; }
};

/// All levels of the game. The file is large, so it is read once, shared by all screens, and each entry is
/// understood when it is first asked for. Anything wrong in it stops the game with a sentence that names the
/// entry and the key.
class LevelData {
 public:
  explicit LevelData(std::filesystem::path file);

  const LevelEntry& entry(int level, int tier);

 private:
  struct Entry {
    std::string_view text;  // in the file, from its name on
    std::optional<LevelEntry> read;
  };

  std::string_view mapFile();

  std::filesystem::path file_;
  std::shared_ptr<const char> text_;
  std::vector<Entry> entries_;
};

/// A tier of a level from the game's own file, which is read when it is first asked for.
const LevelEntry& levelEntry(int level, int tier);
