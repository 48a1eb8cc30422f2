#pragma once

#include <filesystem>
#include <string>
#include <string_view>
#include <unordered_map>

struct sqlite3;
struct sqlite3_stmt;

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

  /// Opens the file, or makes it, and reads it. A damaged one gives way to a new one; the answer then tells where it
  /// lies now. A file that is in use, can't be written, or was changed by a newer version of the game stops this one
  /// with a sentence.
  std::filesystem::path open(Numbers& numbers);

  /// Answers false if something still waits.
  bool write(const Numbers& batch = {});

 private:
  bool read(Numbers& numbers);
  std::filesystem::path putAside();
  bool writeWaiting();
  void close();
  [[noreturn]] void failToStore(const std::string& why) const;

  std::filesystem::path place_;
  sqlite3* file_ = nullptr;
  sqlite3_stmt* replace_ = nullptr;
  Numbers waiting_;
};
