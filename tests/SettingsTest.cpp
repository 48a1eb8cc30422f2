#include "engine/Settings.h"

#include <sys/wait.h>

#include <csignal>
#include <fstream>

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

}  // namespace
