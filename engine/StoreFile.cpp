#include "engine/StoreFile.h"

#include <sqlite3.h>

#include <cstdlib>
#include <utility>

StoreFile::~StoreFile() {
  write();  // the last chance for numbers that couldn't be written before
  close();
}

void StoreFile::close() {
  sqlite3_finalize(std::exchange(replaceStatement_, nullptr));
  sqlite3_close(std::exchange(file_, nullptr));
}

void StoreFile::failToStore(const std::string& why) const {
  fail("Your progress can't be stored in \"" + path_.string() + "\": " + why + ".");
}

std::filesystem::path StoreFile::open(Numbers& numbers, bool isExpendable) {
  if (read(numbers, isExpendable)) return {};
  numbers.clear();
  const std::filesystem::path aside = putAside();
  if (!read(numbers, false)) failToStore(sqlite3_errmsg(file_));
  return aside;
}

/// Returns false if the file has to be replaced.
bool StoreFile::read(Numbers& numbers, bool isExpendable) {
  if (sqlite3_open(path_.c_str(), &file_) != SQLITE_OK) {
    if (isExpendable) return false;
    failToStore(sqlite3_errmsg(file_));
  }
  if (sqlite3_db_readonly(file_, "main") != 0) failToStore("the file can't be written");
  // Two instances would overwrite each other's progress, so the first one locks the file. The timeout gives one that is
  // just closing the time to finish.
  sqlite3_busy_timeout(file_, 1000);
  constexpr const char* Own = "PRAGMA locking_mode = EXCLUSIVE";
  // The write-ahead log makes writes fast, and a written batch survives if the process is killed.
  constexpr const char* Prepare =
      "PRAGMA journal_mode = WAL; PRAGMA synchronous = NORMAL;"
      "CREATE TABLE IF NOT EXISTS settings (key TEXT PRIMARY KEY, value INTEGER NOT NULL) WITHOUT ROWID;";
  const auto take = [](void* numbers, int, char** row, char**) {
    (*static_cast<Numbers*>(numbers))[row[0]] = row[1] ? std::atoi(row[1]) : 0;
    return 0;
  };
  const auto healthy = [](void* fine, int, char** row, char**) {
    *static_cast<bool*>(fine) = std::string_view(row[0]) == "ok";
    return 0;
  };
  bool fine = false;
  if (sqlite3_exec(file_, Own, nullptr, nullptr, nullptr) == SQLITE_OK &&
      sqlite3_exec(file_, "PRAGMA quick_check(1)", healthy, &fine, nullptr) == SQLITE_OK && fine &&
      sqlite3_db_readonly(file_, "main") == 0 &&  // a changed byte can make it read-only
      sqlite3_exec(file_, Prepare, nullptr, nullptr, nullptr) == SQLITE_OK &&
      sqlite3_exec(file_, "SELECT key, value FROM settings", take, &numbers, nullptr) == SQLITE_OK &&
      sqlite3_prepare_v2(file_, "REPLACE INTO settings (key, value) VALUES (?, ?)", -1, &replaceStatement_, nullptr) ==
          SQLITE_OK) {
    return true;
  }
  const int error = sqlite3_errcode(file_);
  if (error == SQLITE_BUSY) throw InUse();
  if (error == SQLITE_FULL) failToStore("the disk is full");
  if (!isExpendable && error != SQLITE_OK && error != SQLITE_CORRUPT && error != SQLITE_NOTADB) {
    fail("Your progress in \"" + path_.string() + "\" can't be read: " + sqlite3_errmsg(file_) + ".");
  }
  return false;
}

/// Renames the file and its write-ahead log, and returns the new path.
std::filesystem::path StoreFile::putAside() {
  sqlite3_db_config(file_, SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, 1, nullptr);  // closing leaves both as they are
  close();
  std::filesystem::path aside;
  for (int number = 1; aside.empty() || std::filesystem::exists(aside); ++number) {
    aside = path_.string() + ".damaged" + (number > 1 ? std::to_string(number) : "");
  }
  std::error_code problem;
  std::filesystem::rename(path_, aside, problem);
  if (problem) failToStore(problem.message());
  std::error_code none;  // there is often no log
  std::filesystem::rename(path_.string() + "-wal", aside.string() + "-wal", none);
  return aside;
}

bool StoreFile::write(const Numbers& batch) {
  for (const auto& [key, number] : batch) waiting_[key] = number;
  if (waiting_.empty()) return true;
  if (!writeWaiting()) {
    sqlite3_exec(file_, "ROLLBACK", nullptr, nullptr, nullptr);
    return false;
  }
  waiting_.clear();
  replacesAll_ = false;
  return true;
}

void StoreFile::rewrite(const Numbers& numbers) {
  replacesAll_ = true;
  write(numbers);
}

bool StoreFile::writeWaiting() {
  if (!replaceStatement_) return false;
  if (sqlite3_exec(file_, "BEGIN IMMEDIATE", nullptr, nullptr, nullptr) != SQLITE_OK) return false;
  if (replacesAll_ && sqlite3_exec(file_, "DELETE FROM settings", nullptr, nullptr, nullptr) != SQLITE_OK) return false;
  for (const auto& [key, number] : waiting_) {
    sqlite3_bind_text(replaceStatement_, 1, key.data(), static_cast<int>(key.size()), SQLITE_STATIC);
    sqlite3_bind_int(replaceStatement_, 2, number);
    sqlite3_step(replaceStatement_);
    if (sqlite3_reset(replaceStatement_) != SQLITE_OK) return false;
  }
  return sqlite3_exec(file_, "COMMIT", nullptr, nullptr, nullptr) == SQLITE_OK;
}
