#include "engine/Settings.h"

#include "engine/Fail.h"
#include "engine/Platform.h"

namespace {

constexpr const char* Flushes = "Flushes";  // counted in the store itself, so that it is known which of the two is newer

int flushesOf(const Numbers& numbers) {
  const auto found = numbers.find(Flushes);
  return found == numbers.end() ? 0 : found->second;
}

}  // namespace

Settings::Settings(const std::filesystem::path& file) : store_(file), copy_(file.string() + ".copy") {
  std::error_code ignored;  // opening the file tells whatever went wrong here
  std::filesystem::create_directories(file.parent_path(), ignored);
  const std::filesystem::path damaged = store_.open(values_);
  const Numbers copied = openCopy();
  // A store without anything in it is new, was damaged, or got lost; one behind its copy has lost its latest changes.
  if (values_.empty() || flushesOf(values_) < flushesOf(copied)) {
    values_ = copied;
    store_.write(values_);
  } else if (values_ != copied) {
    copy_.write(values_);
  }
  if (damaged.empty()) return;
  if (copied.empty()) {
    platform().tell("Sorry, your progress was damaged, so the game starts fresh.\nThe damaged file now lies in \"" +
                    damaged.string() + "\".");
  } else {
    platform().log("The store of your progress was damaged; it now lies in \"" + damaged.string() +
                   "\", and the game goes on from its copy.");
  }
}

/// Answers what the copy holds. If there can't be one, the game plays without.
Numbers Settings::openCopy() {
  Numbers copied;
  try {
    copy_.open(copied);
  } catch (const Failure&) {
    copied.clear();
  }
  return copied;
}

int Settings::getInt(std::string_view key) const {
  const auto found = values_.find(key);
  return found == values_.end() ? 0 : found->second;
}

void Settings::setInt(std::string_view key, int value) {
  const auto known = values_.find(key);
  if (known != values_.end() && known->second == value) return;
  values_[std::string(key)] = changed_[std::string(key)] = value;
}

void Settings::flush() {
  if (changed_.empty()) return;
  setInt(Flushes, getInt(Flushes) + 1);
  // The copy comes second, so that one of the two is whole at any time.
  store_.write(changed_);
  copy_.write(changed_);
  changed_.clear();
}
