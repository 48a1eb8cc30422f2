#include "engine/Settings.h"

#include <sqlite3.h>
#include <sys/wait.h>

#include <csignal>
#include <fstream>

#include "engine/Fail.h"
#include "tests/GameTest.h"

namespace {

using SettingsTest = GameTest;

TEST_F(SettingsTest, KeepsWhatWasFlushedAndReadsTheRestAsNothing) {
  settings().setInt("TotalCoin", 100);
  settings().setBool("Open", true);
  settings().flush();
  settings().setInt("TotalCoin", 999);
  start();
  EXPECT_EQ(settings().getInt("TotalCoin"), 100);
  EXPECT_TRUE(settings().getBool("Open"));
  EXPECT_EQ(settings().getInt("Unknown"), 0);
  EXPECT_FALSE(settings().getBool("Unknown"));
}

TEST_F(SettingsTest, ABatchLandsWholeWheneverTheProcessIsKilled) {
  constexpr int Keys = 200;
  quit();
  for (int round = 0; round < 20; ++round) {
    const pid_t child = fork();
    if (child == 0) {
      Settings own(store());
      for (int value = own.getInt("Key0") + 1;; ++value) {
        for (int key = 0; key < Keys; ++key) own.setInt("Key" + std::to_string(key), value);
        own.flush();
      }
    }
    usleep(2000 + 1700 * round);
    kill(child, SIGKILL);
    waitpid(child, nullptr, 0);
    Settings own(store());
    for (int key = 1; key < Keys; ++key) {
      ASSERT_EQ(own.getInt("Key" + std::to_string(key)), own.getInt("Key0")) << "after kill " << round;
    }
  }
}

TEST_F(SettingsTest, SetsADamagedFileAsideAndStartsFresh) {
  settings().setInt("TotalCoin", 100);
  settings().flush();
  const std::filesystem::path file = store();
  for (const char* name : {"progress.db.damaged", "progress.db.damaged2"}) {
    quit();
    std::ofstream(file) << "This was a store once, but a disk went bad and left only this text behind.";
    start();
    EXPECT_EQ(settings().getInt("TotalCoin"), 0);
    EXPECT_TRUE(std::filesystem::exists(file.parent_path() / name));
    ASSERT_FALSE(platform_.calls.empty());
    EXPECT_NE(platform_.calls.back().find(name), std::string::npos);
    settings().setInt("TotalCoin", 5);
    settings().flush();
  }
}

/// What the game says to a store that it can't open; nothing if it can.
std::string complaintAbout(const std::filesystem::path& store) {
  try {
    Settings own(store);
    own.setInt("TotalCoin", own.getInt("TotalCoin") + 1);
    own.flush();
    return "";
  } catch (const Failure& problem) {
    return problem.what();
  }
}

TEST_F(SettingsTest, OnlyOneGameHasTheStore) {
  EXPECT_EQ(complaintAbout(store()), "The game is already running.");
  quit();
  EXPECT_EQ(complaintAbout(store()), "");
}

TEST_F(SettingsTest, KeepsAStoreThatANewerVersionChanged) {
  const auto change = [this](const char* sql) {
    sqlite3* file = nullptr;
    sqlite3_open(store().c_str(), &file);
    EXPECT_EQ(sqlite3_exec(file, sql, nullptr, nullptr, nullptr), SQLITE_OK);
    sqlite3_close(file);
  };
  quit();
  change("ALTER TABLE settings ADD COLUMN since INTEGER");
  EXPECT_EQ(complaintAbout(store()), "") << "this changes nothing for an older one";
  change("ALTER TABLE settings RENAME COLUMN value TO number");
  EXPECT_NE(complaintAbout(store()).find("no such column: value"), std::string::npos);
  change("ALTER TABLE settings RENAME COLUMN number TO value");
  EXPECT_EQ(Settings(store()).getInt("TotalCoin"), 1) << "nothing is lost";
}

TEST_F(SettingsTest, SaysAtTheStartThatNothingCanBeWritten) {
  quit();
  std::filesystem::permissions(store(), std::filesystem::perms{0444});
  const uid_t user = geteuid();
  if (user == 0) {
    ASSERT_EQ(seteuid(65534), 0) << "the superuser may write everything";
  }
  EXPECT_NE(complaintAbout(store()).find("the file can't be written"), std::string::npos);
  ASSERT_EQ(seteuid(user), 0);
}

}  // namespace
