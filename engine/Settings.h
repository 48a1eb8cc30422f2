#pragma once

#include <filesystem>
#include <string>
#include <string_view>
#include <unordered_map>

struct sqlite3;
struct sqlite3_stmt;

/// The store that keeps the player's progress: whole numbers and truths, each under a text key. A key that was
/// never set reads 0 or false. Writes are gathered and reach the disk with `flush`, all of them or none, so
/// whatever belongs together is set together and then flushed once.
class Settings {
 public:
  /// Opens the file, or makes it, for this game alone. A damaged one is put aside under another name, and the game
  /// starts fresh.
  explicit Settings(std::filesystem::path file);
  ~Settings();
  Settings(const Settings&) = delete;
  Settings& operator=(const Settings&) = delete;

  int getInt(std::string_view key) const;
  bool getBool(std::string_view key) const { return getInt(key) != 0; }
  void setInt(std::string_view key, int value);
  void setBool(std::string_view key, bool value) { setInt(key, value); }
  void flush();

 private:
  Settings() = default;

  struct Value {
    int value = 0;
    bool written = false;
  };
  struct Hash : std::hash<std::string_view> {
    using is_transparent = void;
  };

  bool open();
  void putAside();
  void run(const char* sql) const;
  [[noreturn]] void failToStore(const std::string& why) const;

  std::filesystem::path file_;
  sqlite3* store_ = nullptr;
  sqlite3_stmt* write_ = nullptr;
  std::unordered_map<std::string, Value, Hash, std::equal_to<>> values_;
  bool changed_ = false;
};

Settings& settings();
