#include <algorithm>

#include "app/DailyTasks.h"
#include "app/FirstLaunch.h"
#include "maps/Maps.h"
#include "popups/ExtraCustomer_Popup.h"
#include "popups/IntroductionHost.h"
#include "popups/LevelComplete_Popup.h"
#include "popups/LevelResult.h"
#include "popups/MapHost.h"
#include "shop/CupCake_Shop.h"
#include "shop/DailyReware_Popup.h"
#include "shop/DailyTask_Popup.h"
#include "shop/MainShopScreen.h"
#include "shop/SortOnGems_Popup.h"
#include "shop/SortonCoins.h"
#include "tests/FlowTest.h"
#include "worlds/Worlds.h"

namespace {

/// Everything that a player can spend or win.
struct Purse {
  int coins = 0;
  int diamonds = 0;
  int boosters = 0;
  int cupcakes = 0;
  int videos = 0;  // watched

  friend bool operator==(const Purse&, const Purse&) = default;
  friend std::ostream& operator<<(std::ostream& out, const Purse& purse) {
    return out << purse.coins << " coins, " << purse.diamonds << " diamonds, " << purse.boosters << " boosters, "
               << purse.cupcakes << " cupcakes, " << purse.videos << " videos";
  }
};

/// Taps the buttons of the game that cost or give something: once, twice, or over and over.
class QuickTapsTest : public FlowTest, public IntroductionHost, public MapHost {
 protected:
  void AfterIndication() override {}
  void AfterHotoffer() override {}
  void AfterRewardScreen() override {}

  QuickTapsTest() {
    registerWorlds(doors());
    registerMaps(doors());
    doors().MainLevelScreen = doors().MainLevelScreen_2 = bareScreen<Map>;
    writeFirstLaunchDefaults();
    settings().setBool("InstantCookUnLock", true);
  }

  void fill(const Purse& purse) {
    game().TotalCoin = purse.coins;
    game().TotalRuby = purse.diamonds;
    game().TotalCandyBooster = purse.cupcakes;
    videos_ = purse.videos;
    settings().setInt("AGDate", 0);  // no cupcakes were claimed yet
    for (int number = 1; number <= 8; ++number) boosterCount(Booster{number}) = number == 1 ? purse.boosters : 0;
  }

  Purse purse() const {
    int boosters = 0;
    for (int number = 1; number <= 8; ++number) boosters += boosterCount(Booster{number});
    return {game().TotalCoin, game().TotalRuby, boosters, game().TotalCandyBooster, videos_};
  }

  template <class Popup, class... Given>
  void open(Given&&... given) {
    showKitchen();
    kitchen->add<Popup>(given...);
    play(1.1f);
  }

  /// Opens the popup of the kachori stove, which costs 300 coins.
  void openStove() {
    settings().setInt("SF_OilUnStoveLock", 2);
    stage().replace(doors().upgradeScreens[1]());
    play(1.1f);
    tapOn("SF_Upgrade_Item_7.png");
    play(1);
  }

  /// Opens the offer to pay for the stove with diamonds, because there aren't enough coins.
  void openOffer() {
    openStove();
    tapOn("SF_upgrade_popupBtn.png");
    play(1.2f);
  }

  void openShop() { open<MainShopScreen>(); }
  void openCupcakes() { open<CupCake_Shop>(); }
  void introduce() { open<MainShopScreen>(*this, Booster::MagicHat); }

  void openRescue() {
    showKitchen();
    kitchen->add<ExtraCustomer_Popup>(*kitchen);
    play(1.1f);
  }

  void openReward() {
    settings().setInt("DailyRewardDay", 4);
    showKitchen();
    kitchen->add<DailyReware_Popup>(*this);
  }

  /// Opens the daily tasks. The first one is finished, the others are already claimed.
  void openTasks() {
    for (int slot = 1; slot <= DailyTaskSlots; ++slot) {
      settings().setInt("DCArray_" + std::to_string(slot), slot);
      settings().setBool("DCUnLock_" + std::to_string(slot), slot > 1);
    }
    settings().setInt(DailyTaskKinds[0].counter, DailyTaskKinds[0].target);
    settings().setBool("GiftBoxOpen", false);
    open<DailyTask_Popup>();
  }

  void openGift() {
    openTasks();
    tapOn("DT_Button_1.png");
    play(1);
    tapOn("DT_Gift_1.png");
    play(1.1f);
  }

  void win() {
    game().SelectedLevel = 4;
    game().CurrentViewCoin = 120;
    storeWin();
    open<LevelComplete_Popup>();
    play(1.1f);
  }

  /// Taps a place again and again, every `pace` seconds. If that requests a video, the player watches it.
  void hammerAt(Vec2 place, int taps, float pace) {
    platform_.calls.clear();
    for (int i = 0; i < taps; ++i) {
      tap(place);
      play(pace);
    }
    if (std::ranges::count(platform_.calls, "show rewarded") > 0) {
      platform_.watchVideo();
      ++videos_;
    }
    play(3);
  }

  void hammerOn(const char* button, int taps, float pace) {
    const Sprite* target = find(button);
    ASSERT_TRUE(target);
    hammerAt(target->middleOnStage(), taps, pace);
  }

 private:
  int videos_ = 0;
};

/// Each case gives the purse before and after a button is tapped, however often and at whatever pace.
TEST_F(QuickTapsTest, EveryButtonPaysOnce) {
  constexpr const char* Buy = "SF_upgrade_popupBtn.png";
  constexpr const char* Price = "SS_Booster_PriceButton.png";
  constexpr const char* Rescue = "AddCustomer_Ok_Popup.png";
  constexpr const char* Yes = "SortGems_Yes.png";
  const struct {
    const char* what;
    Purse before;
    Purse after;
    const char* button;
    std::function<void()> open;
  } Cases[] = {
      {"an upgrade", {.coins = 900, .diamonds = 90}, {.coins = 600, .diamonds = 90}, Buy, [&] { openStove(); }},
      {"one for diamonds", {.coins = 100, .diamonds = 90}, {.diamonds = 80}, Buy, [&] { openOffer(); }},
      {"boosters", {.diamonds = 900}, {.diamonds = 750, .boosters = 3}, Price, [&] { openShop(); }},
      {"a free booster", {}, {.boosters = 3}, "SS_Booster_PriceButtonFree.png", [&] { introduce(); }},
      {"a rescue", {.diamonds = 90, .boosters = 5}, {.diamonds = 90, .boosters = 4}, Rescue, [&] { openRescue(); }},
      {"a rescue for diamonds", {.diamonds = 190}, {.diamonds = 140}, Rescue, [&] { openRescue(); }},
      {"a daily task", {}, {.coins = 100}, "DT_Button_1.png", [&] { openTasks(); }},
      {"the gift for all tasks", {}, {.coins = 100, .boosters = 1}, "RS_GiftBox.png", [&] { openGift(); }},
      {"the daily reward", {}, {.diamonds = 25}, "DR_Item_Selected_4.png", [&] { openReward(); }},
      {"cupcakes", {}, {.cupcakes = 3}, "Cupcake_upgradeBtn.png", [&] { openCupcakes(); }},
      {"a video for them", {}, {.cupcakes = 3, .videos = 1}, "Cupcake_Popup_VideoBtn.png", [&] { openCupcakes(); }},
      {"a win", {}, {.coins = 120, .diamonds = 1}, "LCS_GreatBtn.png", [&] { win(); }},
      {"its video", {}, {.coins = 240, .diamonds = 1, .videos = 1}, "LCS_VideoBtn.png", [&] { win(); }},
      {"a video for diamonds", {}, {.diamonds = 5, .videos = 1}, Yes, [&] { open<SortOnGems_Popup>(); }},
      {"a video for coins", {}, {.coins = 250, .videos = 1}, Yes, [&] { open<SortonCoins>(*this); }},
  };
  for (const auto& [what, before, after, button, open] : Cases) {
    for (const int taps : {1, 2, 3, 10}) {
      for (const float pace : {0.02f, 0.1f, 0.25f, 0.4f, 0.7f, 1.0f}) {
        if (taps > 3 && pace > 0.5f) continue;  // slow enough to mean another purchase
        SCOPED_TRACE(std::string(what) + ", taps: " + std::to_string(taps) + ", one every " + std::to_string(pace));
        fill(before);
        open();
        hammerOn(button, taps, pace);
        if (taps == 1) start();  // everything must have been stored
        EXPECT_EQ(purse(), after);
      }
    }
  }
}

/// A popup that costs something opens under the finger: an item, an offer to pay with diamonds, a rescue.
TEST_F(QuickTapsTest, TapsOnAPopupThatHasJustOpenedCostNothing) {
  for (const float pace : {0.02f, 0.1f, 0.25f, 0.4f}) {
    SCOPED_TRACE(pace);
    fill({.coins = 100, .diamonds = 90, .boosters = 5});
    openStove();
    hammerOn("SF_upgrade_popupBtn.png", 10, pace);
    EXPECT_TRUE(findText("Buy it with coins\nand diamonds?"));
    EXPECT_EQ(purse(), (Purse{100, 90, 5}));

    const Sprite& button = *find("SF_upgrade_popupBtn.png");
    const Vec2 buy = button.middleOnStage();
    fill({.coins = 9000});
    stage().replace(doors().upgradeScreens[4]());
    play(1.1f);
    hammerAt(buy, 10, pace);  // here the buy button pops up over the price of an item
    EXPECT_TRUE(find("SF_upgrade_popupBtn.png"));
    EXPECT_EQ(purse(), Purse{9000});

    fill({.coins = 100, .diamonds = 90, .boosters = 5});
    showKitchen();
    kitchen->add<ExtraCustomer_Popup>(*kitchen);
    const Vec2 okay{512, 195};
    hammerAt(okay, 20, pace);
    EXPECT_EQ(purse(), (Purse{100, 90, 5}));
    tap(okay);
    EXPECT_EQ(purse(), (Purse{100, 90, 4})) << "a calm tap pays";
  }
}

/// A rescue's close button isn't over the dishes, so a player who keeps tapping it means it.
TEST_F(QuickTapsTest, ARescueCanBeDeclinedAtAnyPace) {
  for (const float pace : {0.1f, 0.25f, 0.4f}) {
    SCOPED_TRACE(pace);
    showKitchen();
    kitchen->add<ExtraCustomer_Popup>(*kitchen);
    hammerAt({716, 641}, 10, pace);
    EXPECT_TRUE(find("SF_Challenge_Failed_TryAgain.png"));
  }
}

TEST_F(QuickTapsTest, TheNotEnoughDiamondsMessageOpensOnce) {
  fill({});
  openShop();
  hammerOn("SS_Booster_PriceButton.png", 2, 0.05f);
  tapOn("NotEnoughOK.png");
  play(0.7f);
  EXPECT_FALSE(find("NotEnoughOK.png"));
}

}  // namespace
