#include <optional>

#include "app/Application.h"
#include "app/Boosters.h"
#include "app/DailyTasks.h"
#include "maps/Maps.h"
#include "shop/Shop.h"
#include "tests/GameTest.h"

namespace {

/// Fixture for a player at level 15 who restarts the game every day and collects everything that it gives.
class WeekTest : public GameTest {
 protected:
  WeekTest() {
    registerMaps(doors());
    registerShop(doors());
    comeBack();
    settings().setInt("SF_Level_Open", 15);
    settings().flush();
  }
  ~WeekTest() override { application_.reset(); }

  void comeBack() {
    application_.reset();
    start();
    application_.emplace(4.0f / 3);
    play(5.1f);
  }

  void visitMap() {
    stage().replace(levelMap());
    play(6);
    closePopup();  // the dialog of the next level
  }

  void openTasks() {
    tapOn("MLS_Daly_Challengs.png");
    play(1.2f);
  }

  void closePopup() {
    tapOn("Setting_Close.png");
    play(1);
  }

  /// Swaps the tasks that were claimed on another day for new ones.
  void swapClaimedTasks() {
    openTasks();
    while (find("DT_Button_3.png")) {
      tapOn("DT_Button_3.png");
      platform_.watchVideo();
      play(0.1f);
    }
    closePopup();
  }

  static void finishTasks() {
    for (int slot = 1; slot <= DailyTaskSlots; ++slot) {
      const DailyTaskKind& kind = *dailyTaskIn(slot);
      countDailyTask(static_cast<DailyTask>(&kind - &DailyTaskKinds[0] + 1), kind.target);
    }
  }

  /// Claims every task that is finished, and the gift if there is one.
  void claimTasks() {
    openTasks();
    while (find("DT_Button_1.png")) {
      tapOn("DT_Button_1.png");
      play(0.1f);
    }
    if (!find("DT_Gift_1.png")) return closePopup();
    tapOn("DT_Gift_1.png");
    play(1.2f);
    for (int taps = 0; taps < 2; ++taps) {
      tap(Stage::Middle);
      play(2);
    }
  }

  void claimCupcakes() {
    tapOn("MLS_CakeButton.png");
    play(1.2f);
    if (!find("Cupcake_upgradeBtn.png")) return closePopup();
    tapOn("Cupcake_upgradeBtn.png");
    play(2.5f);
  }

  static int boosters() {
    int all = 0;
    for (int number = 1; number <= 8; ++number) all += boosterCount(static_cast<Booster>(number));
    return all;
  }

 private:
  std::optional<Application> application_;
};

TEST_F(WeekTest, EveryDayPaysExactlyOnce) {
  constexpr struct {
    int day;  // of the month
    int coins;
    int diamonds;
  } Days[] = {
      {29, 100, 0}, {30, 250, 0}, {31, 600, 0}, {1, 0, 25}, {2, 1000, 0}, {3, 100, 0}, {4, 250, 0},
      {3, 600, 0},  // the clock was set back, which counts as a new day
  };
  for (const auto& [day, coins, diamonds] : Days) {
    SCOPED_TRACE("day " + std::to_string(day));
    platform_.time = {.day = day, .hour = 10};
    comeBack();
    const int coinsBefore = game().TotalCoin, diamondsBefore = game().TotalRuby;
    const int boostersBefore = boosters(), cupcakesBefore = game().TotalCandyBooster;
    visitMap();
    EXPECT_EQ(game().TotalCoin, coinsBefore + coins);
    EXPECT_EQ(game().TotalRuby, diamondsBefore + diamonds);

    swapClaimedTasks();
    finishTasks();
    claimTasks();
    claimCupcakes();
    // Claiming again on the same day gives nothing, not even after a restart.
    claimTasks();
    comeBack();
    visitMap();
    claimTasks();
    claimCupcakes();
    EXPECT_EQ(game().TotalCoin, coinsBefore + coins + 3 * 100);
    EXPECT_EQ(game().TotalRuby, diamondsBefore + diamonds);
    EXPECT_EQ(boosters(), boostersBefore + 1) << "the gift";
    EXPECT_EQ(game().TotalCandyBooster, cupcakesBefore + 3);

    platform_.time.hour = 11;
    claimCupcakes();
    EXPECT_EQ(game().TotalCandyBooster, cupcakesBefore + 6) << "an hour later";
  }
}

}  // namespace
