#include "maps/FindLevelPopup.h"
#include "maps/LevelStartDialog.h"
#include "popups/LevelComplete_Popup.h"
#include "tests/AutoPlayer.h"
#include "tests/MapTest.h"
#include "tests/Upgrades.h"
#include "worlds/Worlds.h"

namespace {

/// Goes from level to level as a player would, with the automatic player in the kitchens.
class RoadTest : public MapTest {
 protected:
  RoadTest() { registerWorlds(doors()); }

  /// Plays the level whose dialog is open, and returns to the map.
  void playLevel(const std::string& title) {
    ASSERT_TRUE(findText("Level " + title)) << "the dialog of level " << title << " should be open";
    tapOn("LevelStart_Play.png");
    play(8);
    if (auto* kitchen = dynamic_cast<Kitchen*>(stage().scene())) {
      AutoPlayer player({.secondsPerTap = 0.6f});  // wins without upgrades
      player.playUntil([this] { return shown<LevelComplete_Popup>() != nullptr; }, *kitchen, 300);
    }
    play(3);
    tapOn("LCS_GreatBtn.png");
    play(3);
  }

  /// Makes the first visit to the upgrade screen, guided by the pointing hand.
  void buyMasalaKachori() {
    EXPECT_TRUE(game().indicationShown);
    tapOn("LevelStart_UpgradeBtn.png");
    play(2);
    tapOn("SF_Upgrade_Item_6.png");
    play(1.5f);
    tapOn("SF_upgrade_popupBtn.png");
    play(3);
    EXPECT_EQ(stored("PlainKachori_Coin"), 7);
    tapOn("SF_Back.png");
    play(2);
    tapOn("Setting_Close.png");  // an offer of coins; then level 3 opens again
    play(2);
  }

  void openBox() {
    tapOn("MLS_RewardBoxBtn.png");
    play(1.1f);
    tap(Stage::Middle);
    play(0.5f);
    tap(Stage::Middle);
    play(2);
  }
};

TEST_F(RoadTest, ANewPlayerOpensTheSecondWorld) {
  set("DailyRewardFirstTime", 0);
  stage().replace(doors().LevelScreen());
  play(1.1f);
  tapOn("MLS_Level_1.png");
  play(2);
  struct Step {
    std::string plays;
    int open, caps;
    std::function<void()> then;
  };
  const Step steps[] = {
      {"1-1", 2, 1},
      {"2-1", 3, 2, [this] {
         play(3);  // the first daily reward
         buyMasalaKachori();
       }},
      {"3-1", 4, 3},
      {"4-1", 5, 4},
      {"5-1", 6, 5},
      {"6-1", 7, 5, [this] {
         tap({5, 5});  // the lesson on caps
         play(0.1f);
         EXPECT_EQ(stored("TempVal"), 2);
         tap({390, 161});  // level 6
         play(1.1f);
       }},
      {"6-2", 7, 6},
      {"7-1", 8, 7},
      {"8-1", 9, 7},
      {"9-1", 10, 7},
      {"10-1", 10, 7},
      {"10-2", 10, 7},
      {"10-3", 10, 8},
      {"8-2", 10, 9},
      {"9-2", 10, 9},
      {"9-3", 10, 10},
  };
  for (const Step& step : steps) {
    playLevel(step.plays);
    EXPECT_EQ(stored("SF_Level_Open"), step.open) << "after " << step.plays;
    EXPECT_EQ(stored("KeyCollection"), step.caps) << "after " << step.plays;
    if (step.then) step.then();
  }
  EXPECT_FALSE(shown<LevelStartDialog>()) << "the box is next";
  openBox();
  EXPECT_EQ(stored("SF_Level_Open"), 11);
  EXPECT_EQ(stored("KeyCollection"), 0);
  tapOn("MLS_Level_2.png");
  play(2);
  EXPECT_TRUE(findText("Level 11-1"));
}

TEST_F(RoadTest, TheLastCapOfTheFirstSetLeadsToTheSecond) {
  winAll(241, 269);
  win(270);
  set("SF_Level_270_2", 0);
  set("SF_Level_Open", 270);
  set("KeyCollection", 9);
  set("FirstTime10PA", 100);
  equip(10);
  openMap(10);
  playLevel("270-2");
  openBox();
  EXPECT_TRUE(settings().getBool("SecondWorld_UnLock"));
  tapOn("PAD_Claim.png");
  play(1.1f);
  tapOn("MLS2_Level_1.png");
  play(2);
  playLevel("271-1");
  EXPECT_TRUE(findText("Level 272-1"));
}

/// A player who taps the reward box too early, or a finished level, is led to the missing caps.
TEST_F(RoadTest, MissingCapsAreFound) {
  winAll(1, 8);
  set("SF_Level_8_2", 0);
  set("SF_Level_Open", 9);
  set("KeyCollection", 7);
  openMap(2);
  stage().pressBackKey();
  play(1.1f);
  tapOn("MLS_Level_1.png");
  play(2);
  tapOn("Setting_Close.png");
  play(1.1f);
  using Step = std::pair<const char*, const char*>;
  for (const auto& [tapped, leadsOn] : {Step{"MLS_RewardBoxBtn.png", "Reward_KeyFind_FindCapBtn.png"},
                                        {"MLS_Button_1.png", "Reward_KeyFind_FindCapBtn2.png"}}) {
    tapOn(tapped);
    play(1.1f);
    EXPECT_TRUE(shown<FindLevelPopup>());
    tapOn(leadsOn);
    play(1.5f);
    EXPECT_TRUE(findText("Level 8-2"));
    tapOn("Setting_Close.png");
    play(1.1f);
    EXPECT_FALSE(shown<LevelStartDialog>());
  }
}

}  // namespace
