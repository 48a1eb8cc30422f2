#include "app/FirstLaunch.h"

#include <sqlite3.h>
#include <sys/wait.h>

#include <chrono>
#include <csignal>
#include <map>
#include <random>

#include "tests/GameTest.h"

namespace {

class FirstLaunchTest : public GameTest {
 protected:
  void launch() {
    start();
    writeFirstLaunchDefaults();
  }

  /// Quits the game and returns all that is in the store.
  std::map<std::string, int> stored() {
    quit();
    std::map<std::string, int> values;
    sqlite3* file = nullptr;
    sqlite3_open(store().c_str(), &file);
    const auto read = [](void* values, int, char** row, char**) {
      (*static_cast<std::map<std::string, int>*>(values))[row[0]] = std::atoi(row[1]);
      return 0;
    };
    sqlite3_exec(file, "SELECT key, value FROM settings", read, &values, nullptr);
    sqlite3_close(file);
    return values;
  }
};

TEST_F(FirstLaunchTest, KeepsProgressAndAddsOnlyWhatIsNew) {
  launch();
  EXPECT_EQ(game().TotalCoin, 100);
  EXPECT_EQ(game().TotalCandyBooster, 5);
  game().TotalCoin = 12;
  settings().setInt("PA15_Falafel_Stove", 3);
  settings().setInt("PA15_Falafel_FryTime", 2);
  settings().flush();
  launch();
  EXPECT_EQ(game().TotalCoin, 12);
  EXPECT_EQ(settings().getInt("PA15_Falafel_Stove"), 3);
  // A store from before this generation of defaults.
  settings().setBool("FirstTimeLaunchWG145", false);
  settings().flush();
  launch();
  EXPECT_EQ(game().TotalCoin, 12);
  EXPECT_EQ(settings().getInt("PA15_Falafel_Stove"), 1);
  EXPECT_EQ(settings().getInt("PA15_Falafel_FryTime"), 2);
}

TEST_F(FirstLaunchTest, AKilledFirstLaunchNeverLosesADefault) {
  using Clock = std::chrono::steady_clock;
  const auto startFresh = [this] {
    quit();
    std::filesystem::remove_all(store().parent_path());
  };
  startFresh();
  const auto begin = Clock::now();
  start();
  const auto opened = Clock::now();
  writeFirstLaunchDefaults();
  const auto written = Clock::now();
  quit();  // so that others can read the store
  const std::map<std::string, int> whole = stored();
  ASSERT_GT(whole.size(), 500u);

  std::mt19937 random(1);
  int cutShort = 0;
  for (int round = 0; round < 100; ++round) {
    // Writing is much faster than opening the store, so each of them gets half of the kills. The child stops itself,
    // and the time until its kill is counted from when it continues.
    const bool whileWriting = round % 2 == 0;
    startFresh();
    const pid_t child = fork();
    if (child == 0) {
      if (!whileWriting) raise(SIGSTOP);
      start();
      if (whileWriting) raise(SIGSTOP);
      writeFirstLaunchDefaults();
      _exit(0);
    }
    int end = 0;
    waitpid(child, &end, WUNTRACED);
    const auto length = whileWriting ? written - opened : opened - begin;
    const auto killAt = Clock::now() + length * std::uniform_real_distribution(0.0, 1.0)(random);
    kill(child, SIGCONT);
    while (Clock::now() < killAt) {
    }
    kill(child, SIGKILL);
    waitpid(child, &end, 0);
    cutShort += WIFSIGNALED(end);
    launch();
    quit();
    ASSERT_EQ(stored(), whole) << "after kill " << round;
  }
  EXPECT_GT(cutShort, 10) << "the kills should hit the launch, not come after it";
}

}  // namespace
