/*
 * Maps the level file into memory, notes where each entry begins and parses an entry when it is
 * first requested. The constructor looks only at names, so a faulty entry goes unnoticed until
 * entry() reaches it. There, firstDict() cuts out the entry's dictionary, PropertyList reads it,
 * and readLevel() checks and copies the values. Errors in the values travel up as EntryError, to
 * which entry() adds the level's name before it calls fail(). The entries' text points into the
 * mapping, which text_ keeps alive.
 */
#include "app/LevelData.h"

#include <fcntl.h>
#include <sys/mman.h>
#include <unistd.h>

#include <charconv>
#include <cstdio>
#include <string>

#include "engine/Engine.h"
#include "engine/Fail.h"
#include "engine/PropertyList.h"

namespace {

using Map = PropertyList::Map;

constexpr int FirstTimedLevel = 31;  // earlier levels have no clock, whatever their entries say
constexpr int MaxCustomers = 54;

// Describes one key of an entry. Each row sets either `flag` or `number`, which decides both the
// type that the file must have and the member that receives the value.
struct Key {
  const char* name;
  bool LevelEntry::*flag = nullptr;
  int LevelEntry::*number = nullptr;
  bool timedOnly = false;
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
    {.name = "TimeAvailable", .flag = &LevelEntry::TimeAvailable, .timedOnly = true},
    {.name = "TotalTime", .number = &LevelEntry::TotalTime, .timedOnly = true},
};

/// Thrown for an error in the entry that is being parsed.
struct EntryError {
  // Copies, because the PropertyList is already destroyed when entry() catches the error.
  std::string key;
  std::string what;
};

/// Returns the number that follows `beginning` in `key`, such as 12 in "Customer_12", or 0 if there is none.
int numberAfter(std::string_view beginning, std::string_view key) {
  int number = 0;
  if (key.starts_with(beginning)) std::from_chars(key.data() + beginning.size(), key.data() + key.size(), number);
  return number;
}

Order readOrder(const Map::Entry& customer) {
  Order order;
  for (const Map::Entry& item : customer.map()) {
    const int place = numberAfter("Item_", item.key);
    if (place < 1 || place > 3 || order.size == 3 || !item.isNumber()) {
      throw EntryError{std::string(customer.key), "holds more than \"Item_1\" to \"Item_3\""};
    }
    order.items[place - 1] = item.number();
    ++order.size;
  }
  // "Item_1" and "Item_3" alone give a size of 2 while items[1] is still 0, so the gap shows up
  // here. Dish numbers below 1 are rejected too.
  for (int i = 0; i < order.size; ++i) {
    if (order.items[i] <= 0) throw EntryError{std::string(customer.key), "has a gap between its items"};
  }
  return order;
}

void readKey(const Map::Entry& entry, const Key& key, LevelEntry& level) {
  if (key.flag ? !entry.isFlag() : !entry.isNumber()) {
    throw EntryError{key.name, key.flag ? "is neither true nor false" : "is not a whole number"};
  }
  if (key.flag) level.*key.flag = entry.flag();
  if (key.number) level.*key.number = entry.number();
}

LevelEntry readLevel(const Map& map, bool hasClock) {
  LevelEntry level;
  // One bit for each row of Keys, set when the key has been read.
  unsigned seen = 0;
  for (const Map::Entry& entry : map) {
    if (const int customer = numberAfter("Customer_", entry.key)) {
      if (customer < 1 || customer > MaxCustomers) {
        throw EntryError{std::string(entry.key), "is more than a kitchen holds"};
      }
      // Customers may come in any order, so the list grows to the highest number so far and leaves
      // empty orders in between.
      if (customer > static_cast<int>(level.customers.size())) level.customers.resize(customer);
      level.customers[customer - 1] = readOrder(entry);
      continue;
    }
    for (const Key& key : Keys) {
      // Unknown keys are ignored, as are the clock's keys in a level without a clock, which keeps
      // TimeAvailable false there.
      if (entry.key != key.name || (key.timedOnly && !hasClock)) continue;
      readKey(entry, key, level);
      seen |= 1u << (&key - Keys);
    }
  }
  for (const Key& key : Keys) {
    if (!(seen >> (&key - Keys) & 1) && (hasClock || !key.timedOnly)) throw EntryError{key.name, "is missing"};
  }
  if (level.TotalGetCoin < 1) throw EntryError{"TotalGetCoin", "is less than 1"};
  if (level.TotalCustomer < 1) throw EntryError{"TotalCustomer", "is less than 1"};
  // Drops orders beyond TotalCustomer. If there are too few, this appends empty ones, and the loop
  // below reports the first.
  level.customers.resize(level.TotalCustomer);
  for (int i = 0; i < level.TotalCustomer; ++i) {
    if (level.customers[i].size == 0) throw EntryError{"Customer_" + std::to_string(i + 1), "is missing or empty"};
  }
  return level;
}

/// Returns the first <dict> element in `text`, from its opening to its closing tag, or nothing if it is incomplete.
std::string_view firstDict(std::string_view text) {
  constexpr std::string_view Open = "<dict>";
  constexpr std::string_view Close = "</dict>";
  // Without an opening tag, this is the end of the text, and the loop doesn't run.
  const size_t start = std::min(text.find(Open), text.size());
  int depth = 0;
  for (size_t at = start; at < text.size();) {
    const size_t close = text.find(Close, at);
    if (close == text.npos) break;
    // Counts the tags opened before this closing one. With one dictionary nested in another, depth
    // rises to 2, falls to 1 at the first closing tag and reaches 0 at the second.
    for (size_t open = text.find(Open, at); open < close; open = text.find(Open, open + 1)) ++depth;
    at = close + Close.size();
    if (--depth == 0) return text.substr(start, at - start);
  }
  return {};
}

}  // namespace

LevelData::LevelData(std::filesystem::path file) : file_(std::move(file)), entries_(LevelCount * Tiers) {
  constexpr std::string_view Beginning = "Level_";
  const std::string_view text = mapFile();
  for (size_t at = text.find(Beginning); at != text.npos;) {
    const size_t next = text.find(Beginning, at + 1);
    // An entry's text runs up to the next "Level_", so that word must not occur inside an entry's
    // dictionary, which would be cut off there.
    const std::string_view part = text.substr(at, next == text.npos ? next : next - at);
    at = next;
    int level = 0;
    int tier = 0;
    // sscanf needs a terminated string, which a view into the file isn't, so only the short
    // beginning is copied.
    const int read = std::sscanf(std::string(part.substr(0, 40)).c_str(), "Level_%d_%d<", &level, &tier);
    if (read == 2 && level >= 1 && level <= LevelCount && tier >= 1 && tier <= Tiers) {
      // Level 12, tier 3 goes to index 11 * 3 + 2 = 35. If a name occurs twice, the later one
      // wins.
      entries_[(level - 1) * Tiers + tier - 1].text = part;
    }
  }
}

/// Maps the file into memory, which is many times faster than reading all of it.
std::string_view LevelData::mapFile() {
  const int file = open(file_.c_str(), O_RDONLY);
  if (file < 0) fail("The level file \"" + file_.string() + "\" is missing.");
  const size_t size = std::filesystem::file_size(file_);
  // The mapping outlives the descriptor, which can be closed at once. An empty file can't be
  // mapped and ends in the second error.
  void* text = mmap(nullptr, size, PROT_READ, MAP_PRIVATE, file, 0);
  close(file);
  if (text == MAP_FAILED) fail("The level file \"" + file_.string() + "\" can't be read.");
  text_ = {static_cast<const char*>(text), [size](const char* text) { munmap(const_cast<char*>(text), size); }};
  return {text_.get(), size};
}

// `level` and `tier` must be in range, as they aren't checked. The returned reference stays valid
// as long as this object, because entries_ never changes its size.
const LevelEntry& LevelData::entry(int level, int tier) {
  Entry& entry = entries_[(level - 1) * Tiers + tier - 1];
  if (entry.parsed) return *entry.parsed;
  const std::string name = "Level_" + std::to_string(level) + "_" + std::to_string(tier);
  const std::string_view map = firstDict(entry.text);
  // Also reached when the entry exists but its dictionary is never closed.
  if (map.empty()) fail("The level file \"" + file_.string() + "\" has an error: \"" + name + "\" is missing.");
  try {
    const PropertyList list(map);
    entry.parsed = readLevel(list.root(), level >= FirstTimedLevel);
  } catch (const EntryError& error) {
    fail("The level file \"" + file_.string() + "\" has an error: \"" + error.key + "\" of \"" + name + "\" " +
         error.what + ".");
  }
  return *entry.parsed;
}

const LevelEntry& levelEntry(int level, int tier) {
  static LevelData data(engine().assets / "Customer_Item_DazadaDaro.plist");
  return data.entry(level, tier);
}
