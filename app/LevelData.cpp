#include "app/LevelData.h"

#include <charconv>
#include <cstdio>
#include <string>

#include "engine/Engine.h"
#include "engine/Fail.h"
#include "engine/PropertyList.h"

namespace {

using Map = PropertyList::Map;

constexpr int FirstTimedLevel = 31;  // earlier levels have no clock, whatever their entries say
constexpr int MostCustomers = 54;

struct Key {
  const char* name;
  bool LevelEntry::*flag = nullptr;
  int LevelEntry::*number = nullptr;
  bool ofClock = false;
};

constexpr Key Keys[] = {
    {.name = "isKeyAvailble", .flag = &LevelEntry::isKeyAvailble},
    {.name = "TotalDishAvailable", .flag = &LevelEntry::TotalDishAvailable},
    {.name = "SmileyAvailble", .flag = &LevelEntry::SmileyAvailble},
    {.name = "TotalGetCoin", .number = &LevelEntry::TotalGetCoin},
    {.name = "TotalCustomer", .number = &LevelEntry::TotalCustomer},
    {.name = "UseBurn", .flag = &LevelEntry::UseBurn},
    {.name = "UseDustbin", .flag = &LevelEntry::UseDustbin},
    {.name = "DontloseCustomer", .flag = &LevelEntry::DontloseCustomer},
    {.name = "TimeAvailable", .flag = &LevelEntry::TimeAvailable, .ofClock = true},
    {.name = "TotalTime", .number = &LevelEntry::TotalTime, .ofClock = true},
};

/// Something wrong in the entry that is being read.
struct Wrong {
  std::string key;
  std::string what;
};

/// The number behind a beginning, as in "Customer_12"; 0 if the key doesn't look like that.
int numberBehind(std::string_view beginning, std::string_view key) {
  int number = 0;
  if (key.starts_with(beginning)) std::from_chars(key.data() + beginning.size(), key.data() + key.size(), number);
  return number;
}

Order readOrder(const Map::Entry& customer) {
  Order order;
  for (const Map::Entry& item : customer.map()) {
    const int place = numberBehind("Item_", item.key);
    if (place < 1 || place > 3 || !item.isNumber()) throw Wrong{std::string(customer.key), "holds more than \"Item_1\" to \"Item_3\""};
    order.items[place - 1] = item.number();
    ++order.size;
  }
  for (int i = 0; i < order.size; ++i) {
    if (order.items[i] <= 0) throw Wrong{std::string(customer.key), "has a gap between its items"};
  }
  return order;
}

void readKey(const Map::Entry& entry, const Key& key, LevelEntry& level) {
  if (key.flag ? !entry.isFlag() : !entry.isNumber()) {
    throw Wrong{key.name, key.flag ? "is neither true nor false" : "is no whole number"};
  }
  if (key.flag) level.*key.flag = entry.flag();
  if (key.number) level.*key.number = entry.number();
}

/// Goes through the map once instead of looking up key by key, because the file has 1,710 of them.
LevelEntry readLevel(const Map& map, bool hasClock) {
  LevelEntry level;
  unsigned seen = 0;
  for (const Map::Entry& entry : map) {
    if (const int customer = numberBehind("Customer_", entry.key)) {
      if (customer < 1 || customer > MostCustomers) throw Wrong{std::string(entry.key), "is more than a kitchen holds"};
      if (customer > static_cast<int>(level.customers.size())) level.customers.resize(customer);
      level.customers[customer - 1] = readOrder(entry);
      continue;
    }
    for (const Key& key : Keys) {
      if (entry.key != key.name || (key.ofClock && !hasClock)) continue;
      readKey(entry, key, level);
      seen |= 1u << (&key - Keys);
    }
  }
  for (const Key& key : Keys) {
    if (!(seen >> (&key - Keys) & 1) && (hasClock || !key.ofClock)) throw Wrong{key.name, "is missing"};
  }
  if (level.TotalGetCoin < 1) throw Wrong{"TotalGetCoin", "is less than 1"};
  if (level.TotalCustomer < 1) throw Wrong{"TotalCustomer", "is less than 1"};
  level.customers.resize(level.TotalCustomer);
  for (int i = 0; i < level.TotalCustomer; ++i) {
    if (level.customers[i].size == 0) throw Wrong{"Customer_" + std::to_string(i + 1), "is missing or empty"};
  }
  return level;
}

}  // namespace

LevelData::LevelData(const std::filesystem::path& file) : entries_(LevelCount * Tiers) {
  const PropertyList list(file);
  for (const Map::Entry& entry : list.root().map("Dazada_Daro_Data")) {
    int level = 0;
    int tier = 0;
    const std::string name(entry.key);
    if (std::sscanf(name.c_str(), "Level_%d_%d", &level, &tier) != 2 || level < 1 || level > LevelCount || tier < 1 || tier > Tiers) {
      fail("The level file \"" + file.string() + "\" is wrong: there is no level for \"" + name + "\".");
    }
    try {
      entries_[(level - 1) * Tiers + tier - 1] = readLevel(entry.map(), level >= FirstTimedLevel);
    } catch (const Wrong& wrong) {
      fail("The level file \"" + file.string() + "\" is wrong: \"" + wrong.key + "\" of \"" + name + "\" " + wrong.what + ".");
    }
  }
  for (size_t i = 0; i < entries_.size(); ++i) {
    if (!entries_[i].customers.empty()) continue;
    fail("The level file \"" + file.string() + "\" is wrong: \"Level_" + std::to_string(i / Tiers + 1) + "_" +
         std::to_string(i % Tiers + 1) + "\" is missing.");
  }
}

const LevelEntry& levelEntry(int level, int tier) {
  static const LevelData data(engine().assets / "Customer_Item_DazadaDaro.plist");
  return data.entry(level, tier);
}
