/*
 * Opens maps with prepared progress and checks what they show by themselves and how they react to
 * taps and the back key. Most tests first set the open level, the won tiers or a level to try
 * again, then call openMap(), which also lets some time pass, and look for dialogs by their title.
 * The later tests follow the ways out of a map: into a level, to another world or through the gift
 * box to a new block.
 */
#include "tests/MapTest.h"

#include "app/LevelData.h"
#include "app/Loading_Screen.h"
#include "maps/CapHunt.h"
#include "maps/LevelMap.h"
#include "maps/LevelStartDialog.h"
#include "maps/RewardScreen.h"
#include "shop/DailyReware_Popup.h"
#include "shop/SortonCoins.h"

namespace {

TEST_F(MapTest, EveryLevelHasItsCapOnOneTier) {
  // Three patterns of thirty levels, and one exception.
  constexpr std::string_view First = "111112123312223223223122322322", Third = "212123232322332333221223323322";
  constexpr std::string_view Others = "111221232312221312212222123232";
  for (int level = 1; level <= LevelCount; ++level) {
    const std::string_view pattern = level <= 30 ? First : worldOf(level) == 4 ? Third : Others;
    // Level 31 starts the common pattern at its first digit again. Level 466 stands at index 15 of
    // it, where the digit is 3, but its cap is on tier 2.
    const int expected = level == 466 ? 2 : pattern[(level - 1) % 30] - '0';
    EXPECT_EQ(capTier(level), expected) << "level " << level;
    int caps = 0;
    // Counts the flags themselves, so a second cap in a level would be noticed even if capTier()
    // returned the expected one.
    for (int tier = 1; tier <= Tiers; ++tier) caps += levelEntry(level, tier).isKeyAvailble;
    EXPECT_EQ(caps, 1) << "level " << level;
  }
}

/// What a new map opens by itself. Each case starts where the one before ended.
TEST_F(MapTest, AMapOpensWhatComesNext) {
  struct Case {
    const char* what;
    int world;
    std::function<void()> before;
    std::string title;  // of the dialog; empty if none opens
  };
  // The order of the rows matters, as they share one store. The fourth row, for example, changes
  // nothing and expects level 5-2, because the third has used up the level to try again.
  const Case cases[] = {
      {"the next tier of the open level", 1, [] { set("SF_Level_Open", 5); }, "Level 5-1"},
      {"its second tier", 1, [] { win(5, 1); }, "Level 5-2"},
      {"the level to try again", 1, [] { game().tryAgainLvl = 4, game().tryAgainLvl2 = 2; }, "Level 4-2"},
      {"a level to try again is offered only once", 1, [] {}, "Level 5-2"},
      {"a won tier isn't offered again", 1, [] { game().tryAgainLvl = 5, game().tryAgainLvl2 = 1; }, "Level 5-2"},
      {"nor a level of another map", 1, [] { game().tryAgainLvl = 12, game().tryAgainLvl2 = 1; }, "Level 5-2"},
      {"nor one of the other set", 1, [] { game().tryAgainLvl = 271, game().tryAgainLvl2 = 1; }, "Level 5-2"},
      {"a finished block looks for its missing caps", 1,
       [] { winAll(1, 10), set("SF_Level_Open", 10), set("SF_Level_8_2", 0); }, "Level 8-2"},
      {"but not above the cap's tier", 1, [] { set("SF_Level_8_2", 1), set("SF_Level_1_2", 0); }, ""},
      {"a map without the open level opens nothing", 1, [] { set("SF_Level_Open", 11); }, ""},
      {"even while caps are missing elsewhere", 1,
       [] { winAll(11, 20), set("SF_Level_Open", 20), set("SF_Level_12_1", 0); }, ""},
      {"the second set", 11, [] {}, "Level 271-1"},
      {"a level to try again comes before missing caps", 11,
       [] {
         // Two tiers are unwon, but the cap of level 272 is on tier 1 and that of level 279 on
         // tier 2. So 272-3 is offered just because it was lost, and the next row finds 279-2 as
         // the one missing cap.
         winAll(271, 280), set("SF_Level_Open_2", 280), set("SF_Level_272_3", 0), set("SF_Level_279_2", 0);
         game().tryAgainLvl = 272, game().tryAgainLvl2 = 3;
       },
       "Level 272-3"},
      {"which come next", 11, [] {}, "Level 279-2"},
      {"a finished set only offers levels to try again", 1,
       [] {
         set("SF_Level_Open", 271), win(271), set("SF_Level_10_3", 0);
         // The cap of 10-3 is missing as well, but with level 271 open the first set is finished,
         // and the lost level is the reason for the dialog.
         game().tryAgainLvl = 10, game().tryAgainLvl2 = 3;
       },
       "Level 10-3"},
  };
  for (const Case& one : cases) {
    one.before();
    openMap(one.world);
    // Checks both directions: a title needs a dialog, and an empty one forbids it.
    EXPECT_EQ(shown<LevelStartDialog>() != nullptr, !one.title.empty()) << one.what;
    EXPECT_TRUE(one.title.empty() || findText(one.title)) << one.what;
  }
}

TEST_F(MapTest, ANewDayBringsTheNextReward) {
  set("SF_Level_Open", 5);
  set("DailyRewardDay", 5);
  platform_.time.day = 16;
  game().tryAgainLvl = 4;
  game().tryAgainLvl2 = 2;
  // A shorter wait than usual, as the reward closes by itself: it is gone after another four
  // seconds.
  openMap(1, 1.5f);
  EXPECT_TRUE(shown<DailyReware_Popup>());
  // The count of days runs from 1 to 5 and then starts over.
  EXPECT_EQ(stored("DailyRewardDay"), 1) << "after the fifth day";
  play(4);
  EXPECT_FALSE(shown<DailyReware_Popup>());
  EXPECT_TRUE(findText("Level 4-2")) << "then the map goes on with the lost level";
  // The lost level was used up by the first visit, so the second one offers the open level, and no
  // reward comes in between.
  openMap(1);
  EXPECT_TRUE(findText("Level 5-1")) << "one reward a day";
}

TEST_F(MapTest, AfterTheUpgradesComesAnOfferAndThenTheSameLevel) {
  set("SF_Level_Open", 5);
  game().tryAgainLvl = 4;
  game().tryAgainLvl2 = 2;
  openMap(1);
  tapOn("LevelStart_UpgradeBtn.png");
  play(1);
  // Makes the next map believe that the player returns from the upgrades. The lost level must
  // survive that detour, although its dialog has been open before.
  game().isBackUpgrade = true;
  openMap(1);
  EXPECT_TRUE(shown<SortonCoins>());
  EXPECT_FALSE(shown<LevelStartDialog>());
  tapOn("Setting_Close.png");
  play(2);
  EXPECT_TRUE(findText("Level 4-2"));
}

TEST_F(MapTest, TheBackKeyClosesTheDialogBeforeItLeavesTheMap) {
  openMap(1);
  stage().pressBackKey();
  play(1.2f);
  EXPECT_FALSE(shown<LevelStartDialog>());
  EXPECT_TRUE(shown<LevelMap>());
  // A plain screen on top of the map is enough to stand for a popup. Once it is removed, the same
  // key leaves the map.
  auto* popup = shown<LevelMap>()->add<Screen>();
  play(1.2f);
  stage().pressBackKey();
  play(1);
  EXPECT_TRUE(shown<LevelMap>()) << "under a popup the map doesn't get the key";
  popup->remove();
  stage().pressBackKey();
  play(0.1f);
  EXPECT_FALSE(shown<LevelMap>());
}

TEST_F(MapTest, BoostersAreReturnedUnlessTheLevelIsPlayed) {
  struct Case {
    const char* exit;
    int left;
  };
  // The count for the daily task, checked after the loop, needs this switched on.
  game().isBoosterCNTDT = true;
  // The ways out of the dialog and the boosters left after each. An empty name stands for the back
  // key. Play comes last, because the checks after the loop expect its loading screen.
  for (const auto& [exit, left] :
       {Case{"Setting_Close.png", 1}, {"LevelStart_UpgradeBtn.png", 1}, {"", 1}, {"LevelStart_Play.png", 0}}) {
    game().TotalBurnProofBooster = 1;
    settings().flush();
    openMap(11);
    tapOn("LevelStart_Booster_Burn.png");
    // The first tap takes the only booster and the second gives it back, which must work although
    // the stock is 0 in between. The third tap then takes it for the rest of the round.
    tapOn("LevelStart_Booster_Burn.png");
    EXPECT_FALSE(game().BurnproofUse) << "even the last one can be switched off again";
    tapOn("LevelStart_Booster_Burn.png");
    EXPECT_EQ(game().TotalBurnProofBooster, 0);
    *exit ? tapOn(exit) : stage().pressBackKey();
    tapOn("LevelStart_Booster_Burn.png");  // too late
    play(1.2f);
    EXPECT_EQ(game().TotalBurnProofBooster, left) << exit;
    EXPECT_EQ(game().BurnproofUse, left == 0) << exit;
  }
  // Four rounds took a booster, but three gave it back.
  EXPECT_EQ(stored("DTTotalBoosterCNT"), 1) << "only the one that is used counts for the daily task";
  EXPECT_TRUE(shown<Loading_Screen>());
  EXPECT_EQ(game().SelectedLevel, 271);
  openMap(11);
  EXPECT_FALSE(game().BurnproofUse) << "a booster lasts for one level";

  game().TotalBurnProofBooster = 1;
  openMap(11);
  tapOn("LevelStart_Booster_Burn.png");
  tapOn("LevelStart_Play.png");
  play(1.2f);
  // Restarts the game after Play was tapped but before anything was cooked. The booster had been
  // taken from the stock by then, so it has to be restored.
  start();
  EXPECT_EQ(game().TotalBurnProofBooster, 1) << "the game ended before the first dish";
}

TEST_F(MapTest, TheFindButtonDoesNotReopenAClosedLevel) {
  winAll(271, 280);
  set("SF_Level_Open_2", 280);
  set("SF_Level_272_3", 0);
  // The cap of level 272 is on tier 1, so the unwon third tier leaves no cap to find in this
  // block. A dialog after the button could come only from this remembered level, which the first
  // dialog has used up.
  game().tryAgainLvl = 272;
  game().tryAgainLvl2 = 3;
  openMap(11);
  EXPECT_TRUE(findText("Level 272-3"));
  tapOn("Setting_Close.png");
  play(1.2f);
  tapOn("MLS_Button_1.png");
  play(1.2f);
  tapOn("Reward_KeyFind_FindCapBtn2.png");
  play(1.5f);
  EXPECT_FALSE(shown<LevelStartDialog>());
}

TEST_F(MapTest, TheFindButtonLeadsToTheMapOfAnotherWorld) {
  // Level 11 has its cap on tier 1 and level 12 on tier 2. After these wins 12-2 is the first
  // missing cap, and it lies in world 2, so the button has to change the map.
  winAll(1, 10);
  win(11, 1);
  win(12, 1);
  set("SF_Level_Open", 13);
  openMap(1);
  tapOn("MLS_Button_1.png");
  play(1.2f);
  tapOn("Reward_KeyFind_FindCapBtn2.png");
  play(2);
  EXPECT_TRUE(find("PA2_LS_BG.png"));
  EXPECT_TRUE(findText("Level 12-2")) << "its cap is missing";
}

TEST_F(MapTest, TheFindButtonDoesNothingInAFinishedSet) {
  // In both rows the open level is one past the last of the set, which marks the set as finished.
  for (const auto& [world, open] : {std::pair{10, 271}, {20, 571}}) {
    winAll(firstLevelOf(world), lastLevelOf(world));
    set(world > 10 ? "SF_Level_Open_2" : "SF_Level_Open", open);
    openMap(world);
    const LevelMap* map = shown<LevelMap>();
    tapOn("MLS_Button_1.png");
    play(1.2f);
    tapOn("Reward_KeyFind_FindCapBtn2.png");
    play(2);
    // Comparing pointers shows that the map wasn't replaced by a new one of the same world.
    EXPECT_EQ(shown<LevelMap>(), map);
    EXPECT_FALSE(shown<LevelStartDialog>());
  }
}

TEST_F(MapTest, AWonLevelUnlocksItsBooster) {
  // The win alone must be enough, as the lesson of this booster was never played. The other
  // booster belongs to a later level and stays locked.
  win(16, 1);
  openMap(1);
  EXPECT_TRUE(boosterUnlocked(Booster::BurnProof)) << "although it was never introduced";
  EXPECT_FALSE(boosterUnlocked(Booster::InstantCook));
}

TEST_F(MapTest, LevelsOpenOnlyInOrder) {
  set("SF_Level_Open", 5);
  openMap(1);
  tapOn("Setting_Close.png");
  play(1.1f);
  tapOn("MLS_Button_2.png");  // still locked
  play(1.1f);
  EXPECT_FALSE(shown<LevelStartDialog>());
  tapOn("MLS_Button_1.png");
  play(1.1f);
  EXPECT_TRUE(findText("Level 1-1"));
}

TEST_F(MapTest, ReleasedButtonsAreLogged) {
  openMap(1);
  tapOn("Setting_Close.png");
  play(1.2f);
  // Drops the calls made while the map opened, so that the list can be compared as a whole.
  platform_.calls.clear();
  tapOn("MLS_Button_2.png");
  EXPECT_EQ(platform_.calls, std::vector<std::string>{"log Button clicked ENDED"});
}

/// While a new block of levels pops in, the map's own dialog waits, and the player may open another one first.
TEST_F(MapTest, OnlyOneDialogOpensAtATime) {
  set("SF_Level_Open_2", 281);
  // Announces a new block, which the map of level 281 shows with an animation before it opens its
  // own dialog.
  game().isbtnAnimated = true;
  openMap(12, 1);  // a look at another world doesn't use up the animation
  // Stops while the buttons still pop in, which leaves time to open another level first.
  openMap(11, 1.1f);
  // Drags the map to the right to bring the first levels of the world back into view.
  stage().press({200, 50});
  stage().drag({1000, 50});
  stage().release({1000, 50});
  play(0.1f);
  tapOn("MLS_Button_1.png");
  play(2);
  EXPECT_TRUE(findText("Level 271-1"));
  // The dialog that was waiting must be dropped, not opened on top or afterwards.
  EXPECT_FALSE(findText("Level 281-1"));
  tapOn("LevelStart_Play.png");
  play(1.2f);
  EXPECT_EQ(game().SelectedLevel, 271);
}

// The rows give the world, the open level and the caps at hand, then the open level afterwards.
// Ten caps buy a block and raise the level by one, as from 10 to 11; with fewer the level stays.
TEST_F(MapTest, TheGiftBoxOpensTheNextBlock) {
  struct Case {
    int world, level, caps;
    int opened;             // the open level afterwards
    const char* nextShows;  // a picture of the next screen
  };
  const Case cases[] = {
      {1, 10, 10, 11, "MLS_Level_Blur_2.png"},    // a new world, which the chooser is about to unlock
      {2, 20, 10, 21, "PA2_LS_BG.png"},
      {2, 25, 4, 25, "PA2_LS_BG.png"},            // a daily gift, without enough caps for a block
      {3, 31, 4, 31, "MLS_Level_Blur_3.png"},     // shows the chooser as long as the world is new
      {10, 270, 10, 271, "PAD_Popup.png"},        // the set is done
      {10, 271, 4, 271, "PA4_LS_BG.png"},         // which is celebrated once
      {11, 280, 10, 281, "PA11_LS_BG.png"},
      {11, 300, 10, 301, "MLS2_Level_Blur_2.png"},
      {11, 271, 3, 271, "PA11_LS_BG.png"},
      {20, 570, 10, 571, "PA20_LS_BG.png"},
  };
  for (const Case& one : cases) {
    const WorldSet& set = one.world > 10 ? SecondWorldSet : FirstWorldSet;
    this->set(set.openLevel, one.level);
    // This set() is the fixture's method, which the local variable of the same name hides without
    // the prefix.
    this->set(set.caps, one.caps);
    openMap(one.world);
    // The height puts the reward above everything on the map, so the taps in the middle reach it.
    stage().scene()->add<RewardScreen>()->z = 100;
    play(1.1f);
    tap(Stage::Middle);
    EXPECT_EQ(stored(set.openLevel), one.opened);
    // A block uses up its ten caps at the first tap, while a daily gift leaves the smaller number
    // as it was. The second tap then leads to the next screen.
    EXPECT_EQ(stored(set.caps), one.caps < 10 ? one.caps : 0);
    play(0.3f);
    tap(Stage::Middle);
    play(0.9f);
    EXPECT_TRUE(find(one.nextShows)) << "level " << one.level;
    // The rest is for the celebration of a finished set, which has to be claimed before the next
    // row can start from a normal map.
    if (!find("PAD_Claim.png")) continue;
    play(1);
    tapOn("PAD_Claim.png");
  }
  EXPECT_TRUE(settings().getBool("SecondWorld_UnLock"));
}

}  // namespace
