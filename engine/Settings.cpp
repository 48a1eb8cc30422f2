#include "engine/Settings.h"

#include <cstdint>
#include <tuple>

#include "engine/Platform.h"

namespace {

// Keys for the store's own use.
constexpr const char* Flushes = "Flushes";  // number of flushes; shows whether the store or its copy is newer
constexpr const char* Sum = "Sum";          // checksum of everything else; a damaged file may still be readable

int find(const Numbers& numbers, std::string_view key) {
  const auto found = numbers.find(key);
  return found == numbers.end() ? 0 : found->second;
}

int sumOf(const Numbers& numbers) {
  std::uint32_t sum = 0;
  for (const auto& [key, number] : numbers) {
    if (key == Sum) continue;
    auto mixed = static_cast<std::uint32_t>(number);
    for (const char letter : key) mixed = (mixed ^ static_cast<unsigned char>(letter)) * 16777619;
    sum += mixed;
  }
  return static_cast<int>(sum);
}

/// Ranks the store against its copy; the game continues with the higher one. An intact file comes first, then the newer
/// one, then the one with more entries.
auto worth(const Numbers& numbers) {
  const bool unchanged = numbers.contains(Sum) && find(numbers, Sum) == sumOf(numbers);
  return std::tuple(unchanged, find(numbers, Flushes), numbers.size());
}

}  // namespace

Settings::Settings(const std::filesystem::path& file) : store_(file), copy_(file.string() + ".copy") {
  std::error_code ignored;  // opening the file reports any problem
  std::filesystem::create_directories(file.parent_path(), ignored);
  Numbers copied;
  std::filesystem::path damaged = openCopy(copied);
  if (const auto store = store_.open(values_, !copied.empty()); !store.empty()) damaged = store;
  if (worth(values_) < worth(copied)) {
    values_ = copied;
    store_.rewrite(values_);
  } else if (values_ != copied) {
    copy_.rewrite(values_);
  }
  if (damaged.empty()) return;
  if (values_.empty()) {
    platform().tell("Sorry, your progress was damaged, so the game starts fresh.\nThe damaged file was renamed to \"" +
                    damaged.string() + "\".");
  } else {
    platform().log("One of the two files with your progress was damaged and renamed to \"" + damaged.string() +
                   "\". The game continues with the other one.");
  }
}

/// Returns the new path of the copy if it was damaged and renamed. If no copy can be opened, the game runs without one.
std::filesystem::path Settings::openCopy(Numbers& copied) {
  try {
    return copy_.open(copied, true);
  } catch (const InUse&) {
    throw;
  } catch (const Failure&) {
    copied.clear();
    return {};
  }
}

int Settings::getInt(std::string_view key) const { return find(values_, key); }

void Settings::setInt(std::string_view key, int value) {
  const auto known = values_.find(key);
  if (known != values_.end() && known->second == value) return;
  values_[std::string(key)] = changed_[std::string(key)] = value;
}

void Settings::flush() {
  if (changed_.empty()) return;
  setInt(Flushes, getInt(Flushes) + 1);
  setInt(Sum, sumOf(values_));
  // The copy is written second, so that one of the two is intact at any time.
  store_.write(changed_);
  copy_.write(changed_);
  changed_.clear();
}
