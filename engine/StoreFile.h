#pragma once

#include <filesystem>
#include <string>
#include <string_view>
#include <unordered_map>

#include "engine/Fail.h"

struct sqlite3;
struct sqlite3_stmt;

/// Another game has the file open.
struct InUse : Failure {
  InUse() : Failure("The game is already running.") {}
};

struct KeyHash : std::hash<std::string_view> {
  using is_transparent = void;
};
/// Whole numbers under text keys.
using Numbers = std::unordered_map<std::string, int, KeyHash, std::equal_to<>>;

/// A file full of numbers, for this game alone. Batches reach the disk whole, in whatever moment the game is killed.
/// What can't be written waits, and goes with the next try in one piece.
class StoreFile {
 public:
  explicit StoreFile(std::filesystem::path place) : place_(std::move(place)) {}
  ~StoreFile();
  StoreFile(const StoreFile&) = delete;
  StoreFile& operator=(const StoreFile&) = delete;

  /// Opens the file, or makes it, and reads it. A damaged one gives way to a new one, and so does any that can't be
  /// read and can be spared; the answer then tells where it lies now. Otherwise a file that is in use, can't be
  /// written, or was changed by a newer version of the game stops this one with a sentence.
  std::filesystem::path open(Numbers& numbers, bool canBeSpared);

  /// Answers false if something still waits.
  bool write(const Numbers& batch = {});
  /// Lets the file hold these numbers and no others.
  void rewrite(const Numbers& numbers);

 private:
  bool read(Numbers& numbers, bool canBeSpared);
  std::filesystem::path putAside();
  bool writeWaiting();
  void close();
  [[noreturn]] void failToStore(const std::string& why) const;

  std::filesystem::path place_;
  sqlite3* file_ = nullptr;
  sqlite3_stmt* replace_ = nullptr;
  Numbers waiting_;
  bool anew_ = false;  // what waits takes the place of all that the file holds
};
