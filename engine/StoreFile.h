#pragma once

#include <filesystem>
#include <string>
#include <string_view>
#include <unordered_map>

#include "engine/Fail.h"

struct sqlite3;
struct sqlite3_stmt;

/// Another instance of the game has the file open.
struct InUse : Failure {
  InUse() : Failure("The game is already running.") {}
};

struct KeyHash : std::hash<std::string_view> {
  using is_transparent = void;
};
/// Integers by string key.
using Numbers = std::unordered_map<std::string, int, KeyHash, std::equal_to<>>;

/// An SQLite file of numbers, locked by this instance of the game. A batch is written completely or not at all, even if
/// the game is killed. Numbers that can't be written are kept, and written together with the next batch.
class StoreFile {
 public:
  explicit StoreFile(std::filesystem::path path) : path_(std::move(path)) {}
  ~StoreFile();
  StoreFile(const StoreFile&) = delete;
  StoreFile& operator=(const StoreFile&) = delete;

  /// Opens or creates the file and reads its numbers. A damaged file is renamed and replaced by a new one; its new path
  /// is returned. If `isExpendable`, the same happens to any other unreadable file, such as one from a newer version of
  /// the game. Throws a Failure otherwise, and always if the file is in use or can't be written.
  std::filesystem::path open(Numbers& numbers, bool isExpendable);

  /// Writes `batch` and everything that couldn't be written before. Returns false if that fails.
  bool write(const Numbers& batch = {});
  /// Replaces everything in the file with `numbers`.
  void rewrite(const Numbers& numbers);

 private:
  bool read(Numbers& numbers, bool isExpendable);
  std::filesystem::path putAside();
  bool writeWaiting();
  void close();
  [[noreturn]] void failToStore(const std::string& why) const;

  std::filesystem::path path_;
  sqlite3* file_ = nullptr;
  sqlite3_stmt* replaceStatement_ = nullptr;
  Numbers waiting_;
  bool replacesAll_ = false;  // the waiting numbers replace everything in the file
};
