/*
 * Checks what the reward popups pay, when they pay it and when they report back to their host. The
 * fixture shows an empty map that counts these reports, and each popup is added to it as a child,
 * so a map without children means that the popup has closed. The tests set the clock, the settings
 * and the player's purse directly, and play the part of the ad service through the platform. The
 * daily tasks are also tested without their popup, through the functions that count and replace
 * them.
 */
#include <algorithm>

#include "app/DailyTasks.h"
#include "popups/MapHost.h"
#include "shop/CupCake_Shop.h"
#include "shop/DailyReware_Popup.h"
#include "shop/DailyTask_Popup.h"
#include "shop/SortOnGems_Popup.h"
#include "shop/SortonCoins.h"
#include "tests/GameTest.h"

namespace {

// Counts how often a popup tells its host that it is done.
class Map : public Layer, public MapHost {
 public:
  void AfterHotoffer() override { ++offersDone; }
  void AfterRewardScreen() override { ++rewardsDone; }
  int offersDone = 0;
  int rewardsDone = 0;
};

class RewardPopupsTest : public GameTest {
 protected:
  template <class Popup, class... Host>
  void open(Host&... host) {
    map->add<Popup>(host...);
    play(1.1f);
  }

  bool closed() const { return map->children().empty(); }

  /// Sets today's tasks.
  static void draw(std::array<DailyTask, 3> tasks) {
    // Slots are numbered from 1 in the settings, but from 0 in the array.
    for (int slot = 1; slot <= 3; ++slot) {
      settings().setInt("DCArray_" + std::to_string(slot), static_cast<int>(tasks[slot - 1]));
    }
  }

  Map* map = showScene<Map>();
};

TEST_F(RewardPopupsTest, EachLoginDayPaysItsPrize) {
  constexpr struct {
    int coins;
    int diamonds;
    float seconds;
  } Days[] = {{100, 0, 2.5f}, {250, 0, 2.5f}, {600, 0, 2.5f}, {0, 25, 2.5f}, {1000, 0, 4}};
  for (int day = 1; day <= 5; ++day) {
    SCOPED_TRACE(day);
    settings().setInt("DailyRewardDay", day);
    game().TotalCoin = game().TotalRuby = 0;
    // Added without open(), whose 1.1 s would spoil the timing below.
    map->add<DailyReware_Popup>(*map);
    EXPECT_EQ(game().TotalCoin, Days[day - 1].coins) << "paid before the animation starts";
    EXPECT_EQ(game().TotalRuby, Days[day - 1].diamonds);
    // Stops 0.1 s before the popup is due to report, then goes on to 0.1 s after it. For the first
    // day that is 2.4 s and 2.6 s.
    play(Days[day - 1].seconds - 0.1f);
    EXPECT_EQ(map->rewardsDone, day - 1);
    play(0.2f);
    EXPECT_EQ(map->rewardsDone, day);
    EXPECT_TRUE(closed());
  }
}

/// Claims cupcakes at one time, and tries again later.
TEST_F(RewardPopupsTest, FreeCupcakesComeOnceAnHour) {
  constexpr struct {
    const char* what;
    LocalTime claimed;
    LocalTime later;
    const char* countdown;  // null if they are ready
  } Cases[] = {
      {"a second too early", {5, 10, 15, 0}, {5, 11, 13, 59}, "1:00"},
      {"on the dot", {5, 10, 15, 0}, {5, 11, 14, 0}, nullptr},
      {"claimed in the first minute of an hour", {5, 14, 0, 30}, {5, 14, 0, 40}, "59:49"},
      {"halfway", {5, 10, 15, 0}, {5, 10, 45, 0}, "29:59"},
      {"over midnight", {5, 23, 50, 0}, {6, 0, 5, 0}, nullptr},
      {"over the end of a month", {31, 23, 50, 0}, {1, 0, 5, 0}, nullptr},
      {"clock set back a little", {5, 10, 15, 0}, {5, 10, 5, 0}, "49:59"},
      {"clock set back far", {5, 10, 15, 0}, {5, 8, 0, 0}, nullptr},
  };
  // The countdown shows 59:59 minus the distance between the two times, in either direction, and
  // the cupcakes are ready from 59 minutes on. Claimed at 10:15:00, they show 1:00 at 11:13:59,
  // which is 58:59 later, and are ready at 11:14:00. With the clock set back by 10 minutes they
  // show 49:59. On another day they are ready at once, even if only 15 minutes have passed since
  // 23:50.
  for (const auto& [what, claimed, later, countdown] : Cases) {
    SCOPED_TRACE(what);
    // Forgets the claim of the previous case, so that the first popup has cupcakes to give.
    settings().setInt("AGDate", 0);
    game().TotalCandyBooster = 5;
    platform_.time = claimed;
    open<CupCake_Shop>();
    tapOn("Cupcake_upgradeBtn.png");
    EXPECT_EQ(game().TotalCandyBooster, 8);
    play(2.2f);
    EXPECT_TRUE(closed());

    platform_.time = later;
    open<CupCake_Shop>();
    // The claim button and the countdown exclude each other.
    EXPECT_EQ(find("Cupcake_upgradeBtn.png") != nullptr, countdown == nullptr);
    if (countdown) {
      EXPECT_TRUE(findText("Come back in\n" + std::string(countdown) + " mins"));
      tapOn("Cupcake_upgradeBtn2.png");
      play(1);
      EXPECT_EQ(game().TotalCandyBooster, 8) << "nothing to claim yet";
    }
    tapOn("Setting_Close.png");
    play(0.8f);
    EXPECT_TRUE(closed());
  }
}

TEST_F(RewardPopupsTest, AVideoGivesCupcakesAndLeavesTheClockAlone) {
  platform_.time = {5, 10, 0, 0};
  open<CupCake_Shop>();
  tapOn("Cupcake_Popup_VideoBtn.png");
  platform_.watchVideo();
  EXPECT_EQ(game().TotalCandyBooster, 3);
  play(2.2f);
  EXPECT_TRUE(closed());
  open<CupCake_Shop>();
  EXPECT_TRUE(find("Cupcake_upgradeBtn.png")) << "the free ones are still there";
}

TEST_F(RewardPopupsTest, OffersPayOnlyForAWatchedVideo) {
  open<SortOnGems_Popup>();
  tapOn("SortGems_Yes.png");
  // The ad is shown and dismissed, but no reward is reported in between.
  platform_.listener->onAdShown("rewarded");
  platform_.listener->onAdDismissed("rewarded");
  play(0.1f);
  EXPECT_EQ(game().TotalRuby, 0) << "closed early";
  tapOn("SortGems_Yes.png");
  platform_.watchVideo();
  EXPECT_EQ(game().TotalRuby, 5);
  EXPECT_FALSE(find("SortGems_Yes.png"));
  tapOn("SortGems_ClaimBtn.png");
  play(0.8f);
  EXPECT_EQ(game().TotalRuby, 5) << "the claim button only shows the payment";
  EXPECT_TRUE(closed());

  open<SortonCoins>(*map);
  tapOn("SortGems_Yes.png");
  // Outlasts the wait for a video, after which the offer can be tapped again. The request stays
  // valid, so a late video still pays.
  play(10.1f);
  EXPECT_EQ(game().TotalCoin, 0) << "no video was available";
  EXPECT_TRUE(find("SortGems_Yes.png"));
  platform_.watchVideo();
  EXPECT_EQ(game().TotalCoin, 250) << "the video came late";
  // The host hears of the offer when the popup closes, not when it pays.
  EXPECT_EQ(map->offersDone, 0);
  tapOn("Setting_Close.png");
  play(0.6f);
  EXPECT_EQ(map->offersDone, 1);
  EXPECT_TRUE(closed());
}

TEST_F(RewardPopupsTest, OnlyTodaysUnfinishedTasksCount) {
  draw({DailyTask::Dish, DailyTask::Tips, DailyTask::Booster});
  countDailyTask(DailyTask::Dish);
  countDailyTask(DailyTask::Coin, 70);
  EXPECT_EQ(settings().getInt("DTTotalDishCNT"), 0) << "before any screen has looked at today's tasks";
  EXPECT_EQ(settings().getInt("DTTotalCoinCNT"), 70) << "coins always count";
  // This call looks at today's tasks, so dishes count from here on. It returns false because no
  // task is finished yet.
  EXPECT_FALSE(refreshDailyTasks());
  countDailyTask(DailyTask::Dish, 201);
  // Combos aren't among the three tasks drawn above, so these 40 are dropped.
  countDailyTask(DailyTask::Combo, 40);
  EXPECT_EQ(settings().getInt("DTTotalComboCNT"), 0);
  EXPECT_TRUE(refreshDailyTasks());
  // The 201 dishes overshot the target. The counter stands at 200, and another dish must not move
  // it.
  countDailyTask(DailyTask::Dish);
  EXPECT_EQ(settings().getInt("DTTotalDishCNT"), 200) << "finished";
}

TEST_F(RewardPopupsTest, ATaskIsClaimedOnceAndSwappedForAVideo) {
  settings().setInt("SF_Level_Open", 14);
  draw({DailyTask::Booster, DailyTask::Key, DailyTask::Dish});
  // More than the target of 3, yet the popup must show 3/3.
  settings().setInt("DTTotalBoosterCNT", 5);
  open<DailyTask_Popup>();
  EXPECT_TRUE(findText("3/3"));
  tapOn("DT_Button_2.png");
  EXPECT_EQ(game().TotalCoin, 0) << "this one isn't finished";
  platform_.calls.clear();
  tapOn("DT_Button_1.png");
  // The button for swapping appears once the task is claimed, so the second tap of a double tap
  // could land on it and request a video.
  tapOn("DT_Button_3.png");
  EXPECT_EQ(std::ranges::count(platform_.calls, "show rewarded"), 0) << "a double tap doesn't swap it";
  play(2.3f);
  EXPECT_EQ(game().TotalCoin, 100);
  // Claiming empties the counter, or the same kind of task would be finished as soon as it is
  // drawn again.
  EXPECT_EQ(settings().getInt("DTTotalBoosterCNT"), 0);
  EXPECT_FALSE(find("DT_Button_1.png"));

  // The task is swapped even if the popup closes before the video ends. The next popup may still show the old task, but
  // must not pay for the new one.
  tapOn("DT_Button_3.png");
  tapOn("Setting_Close.png");
  play(0.7f);
  EXPECT_TRUE(closed());
  EXPECT_TRUE(isClaimed(1));
  open<DailyTask_Popup>();
  platform_.watchVideo();
  EXPECT_FALSE(isClaimed(1));
  tapOn("DT_Button_3.png");
  EXPECT_EQ(game().TotalCoin, 100);
  EXPECT_FALSE(find("DT_Button_3.png"));

  // One draw could be right by chance, so the test repeats it.
  for (int i = 0; i < 50; ++i) {
    replaceDailyTask(1);
    const int drawn = settings().getInt("DCArray_1");
    EXPECT_TRUE(drawn >= 1 && drawn <= 6 && drawn != 2 && drawn != 3) << drawn;
  }
}

}  // namespace
