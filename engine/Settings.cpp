#include "engine/Settings.h"

#include <sqlite3.h>

#include "engine/Fail.h"
#include "engine/Platform.h"

/// It stands already when this begins, so that the store is closed again if it can't be used.
Settings::Settings(std::filesystem::path file) : Settings() {
  file_ = std::move(file);
  std::error_code ignored;  // opening the file tells whatever went wrong here
  std::filesystem::create_directories(file_.parent_path(), ignored);
  if (open()) return;
  putAside();
  if (!open()) failToStore(sqlite3_errmsg(store_));
}

Settings::~Settings() {
  sqlite3_finalize(write_);
  sqlite3_close(store_);
}

void Settings::failToStore(const std::string& why) const {
  fail("Your progress can't be stored in \"" + file_.string() + "\": " + why + ".");
}

/// Answers false if the file can't be understood.
bool Settings::open() {
  if (sqlite3_open(file_.c_str(), &store_) != SQLITE_OK) failToStore(sqlite3_errmsg(store_));
  if (sqlite3_db_readonly(store_, "main") != 0) failToStore("the file can't be written");
  // Two games on one store would overwrite each other, so the first keeps it for itself. One that is just closing
  // gets the time to do so.
  sqlite3_busy_timeout(store_, 2000);
  constexpr const char* Own = "PRAGMA locking_mode = EXCLUSIVE";
  // The write-ahead log makes a flush quick; a batch survives the end of the process as a whole.
  constexpr const char* Prepare =
      "PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL;"
      "CREATE TABLE IF NOT EXISTS settings (key TEXT PRIMARY KEY, value INTEGER NOT NULL) WITHOUT ROWID;";
  const auto read = [](void* values, int, char** row, char**) {
    (*static_cast<decltype(values_)*>(values))[row[0]] = {row[1] ? std::atoi(row[1]) : 0, true};
    return 0;
  };
  const auto healthy = [](void* fine, int, char** row, char**) {
    *static_cast<bool*>(fine) = std::string_view(row[0]) == "ok";
    return 0;
  };
  bool fine = false;
  return sqlite3_exec(store_, Own, nullptr, nullptr, nullptr) == SQLITE_OK &&
         sqlite3_exec(store_, "PRAGMA quick_check(1)", healthy, &fine, nullptr) == SQLITE_OK && fine &&
         sqlite3_exec(store_, Prepare, nullptr, nullptr, nullptr) == SQLITE_OK &&
         sqlite3_exec(store_, "SELECT key, value FROM settings", read, &values_, nullptr) == SQLITE_OK &&
         sqlite3_prepare_v2(store_, "REPLACE INTO settings (key, value) VALUES (?, ?)", -1, &write_, nullptr) ==
             SQLITE_OK;
}

/// Only a damaged file. One that is in use, or that a newer version of the game has changed, stays where it is.
void Settings::putAside() {
  const int error = sqlite3_errcode(store_);
  if (error == SQLITE_BUSY) fail("The game is already running.");
  if (error != SQLITE_OK && error != SQLITE_CORRUPT && error != SQLITE_NOTADB) {
    fail("Your progress in \"" + file_.string() + "\" can't be read: " + sqlite3_errmsg(store_) + ".");
  }
  sqlite3_close(store_);
  values_.clear();
  std::filesystem::path aside;
  for (int number = 1; aside.empty() || std::filesystem::exists(aside); ++number) {
    aside = file_.string() + ".damaged" + (number > 1 ? std::to_string(number) : "");
  }
  std::filesystem::rename(file_, aside);
  std::filesystem::remove(file_.string() + "-wal");
  platform().log("The store of your progress was damaged; it now lies in \"" + aside.string() +
                 "\", and the game starts fresh.");
}

int Settings::getInt(std::string_view key) const {
  const auto found = values_.find(key);
  return found == values_.end() ? 0 : found->second.value;
}

void Settings::setInt(std::string_view key, int value) {
  auto found = values_.find(key);
  if (found == values_.end()) found = values_.emplace(key, Value{}).first;
  if (found->second.written && found->second.value == value) return;
  found->second = {value, false};
  changed_ = true;
}

void Settings::run(const char* sql) const {
  if (sqlite3_exec(store_, sql, nullptr, nullptr, nullptr) != SQLITE_OK) failToStore(sqlite3_errmsg(store_));
}

void Settings::flush() {
  if (!changed_) return;
  run("BEGIN IMMEDIATE");
  for (auto& [key, value] : values_) {
    if (value.written) continue;
    sqlite3_bind_text(write_, 1, key.data(), static_cast<int>(key.size()), SQLITE_STATIC);
    sqlite3_bind_int(write_, 2, value.value);
    sqlite3_step(write_);
    if (sqlite3_reset(write_) != SQLITE_OK) failToStore(sqlite3_errmsg(store_));
    value.written = true;
  }
  run("COMMIT");
  changed_ = false;
}
