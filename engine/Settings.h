#pragma once

#include "engine/StoreFile.h"

/// The store that keeps the player's progress: whole numbers and truths, each under a text key. A key that was
/// never set reads 0 or false. Writes are gathered and reach the disk with `flush`, all of them or none, so
/// whatever belongs together is set together and then flushed once. A second file beside the store holds the same,
/// and the game goes on from that if the store is damaged.
class Settings {
 public:
  /// Opens the store, or makes it. A damaged one is put aside under another name.
  explicit Settings(const std::filesystem::path& file);

  int getInt(std::string_view key) const;
  bool getBool(std::string_view key) const { return getInt(key) != 0; }
  void setInt(std::string_view key, int value);
  void setBool(std::string_view key, bool value) { setInt(key, value); }
  void flush();

  /// Tries again to write what was flushed while the disk was full or out of reach. Answers whether all of it is
  /// stored now; until then it is only in memory.
  bool catchUp() { return store_.write(); }

 private:
  std::filesystem::path openCopy(Numbers& copied);

  Numbers values_;
  Numbers changed_;  // since the last flush
  StoreFile store_;
  StoreFile copy_;
};

Settings& settings();
