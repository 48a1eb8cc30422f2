#pragma once

#include "engine/StoreFile.h"

/// The store that keeps the player's progress: integers and booleans by string key. A key that was never set reads as 0
/// or false. flush() writes all changes to disk, or none of them if it fails, so set everything that belongs together
/// before a single flush. A second file next to the store holds the same data and replaces the store if it is damaged.
class Settings {
 public:
  /// Opens the store, or creates it. A damaged one is renamed and replaced.
  explicit Settings(const std::filesystem::path& file);

  int getInt(std::string_view key) const;
  bool getBool(std::string_view key) const { return getInt(key) != 0; }
  void setInt(std::string_view key, int value);
  void setBool(std::string_view key, bool value) { setInt(key, value); }
  void flush();

  /// Retries flushes that failed because the disk was full or unavailable. Returns whether everything is stored now;
  /// until then it is only in memory.
  bool retryWrites() { return store_.write(); }

 private:
  std::filesystem::path openCopy(Numbers& copied);

  Numbers values_;
  Numbers changed_;  // since the last flush
  StoreFile store_;
  StoreFile copy_;
};

Settings& settings();
