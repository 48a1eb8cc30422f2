/*
 * Opens the map with a chosen highest open level and plays its guided lessons through simulated
 * taps. A lesson counts as present while the indication background is found, and the tests read
 * the outcome from the scene that is shown and from flags in the game state. followLessons()
 * drives a lesson to its end, while the tests about abandoned lessons tap a few times themselves
 * and then leave with the back key. Progress is set before openMap(), because the map chooses its
 * lesson from it.
 */
#include "app/Loading_Screen.h"
#include "app/PointingHand.h"
#include "app/Spotlight.h"
#include "maps/LevelButton.h"
#include "maps/LevelMap.h"
#include "tests/MapTest.h"

namespace {

class LessonTest : public MapTest {
 protected:
  void followLessons();
};

/// Follows lessons until there are none left, and checks that they block the back button.
void LessonTest::followLessons() {
  // Ten steps are the limit, so a lesson that repeats itself fails instead of hanging. The free
  // price button and the text are looked for before the veil, which therefore counts only when
  // neither of them is found.
  for (int step = 0; step < 10; ++step) {
    const auto* veil = shown<Spotlight>();
    if (find("SS_Booster_PriceButtonFree.png")) {
      tapOn("SS_Booster_PriceButtonFree.png");
      play(0.3f);
      tapOn("Setting_Close.png");
    } else if (findText("Tap to continue")) {
      tap({5, 5});
    } else if (veil) {
      tapOn("BackBtn.png");  // must not react
      play(0.1f);
      // A failed assertion leaves this method at once, so the veil isn't read after its map is
      // gone. The calling test still goes on.
      ASSERT_TRUE(shown<LevelMap>());
      tap(veil->place());
    } else {
      return;
    }
    play(2);
  }
  ADD_FAILURE() << "the lesson doesn't end";
}

TEST_F(LessonTest, LessonsCanBeCompleted) {
  // The highest open level, the level that must be selected at the end, and the booster that must
  // then be switched on, or null for none. The two levels differ in the first case: with level 7
  // open, the lesson leads into level 6.
  struct Case {
    int level, plays;
    bool GameState::*booster = nullptr;
  };
  const Case cases[] = {{7, 6}, {16, 16, &GameState::BurnproofUse}, {19, 19, &GameState::InstantCookUse},
                        {20, 20}, {23, 23, &GameState::DoubleMoneyUse}};
  for (const Case& one : cases) {
    set("SF_Level_Open", one.level);
    win(6, 1);
    openMap(worldOf(one.level));
    EXPECT_TRUE(find("IndicationBG.png")) << "level " << one.level;
    followLessons();
    if (shown<LevelMap>()) {  // only the hand still points at Play
      tapOn("LevelStart_Play.png");
      play(2);
    }
    EXPECT_TRUE(shown<Loading_Screen>()) << "level " << one.level;
    EXPECT_EQ(game().SelectedLevel, one.plays);
    // A null member pointer must not be applied to the game, so it is tested first.
    EXPECT_TRUE(!one.booster || game().*one.booster) << "level " << one.level;
  }
  EXPECT_EQ(stored("TempVal"), 5);
}

TEST_F(LessonTest, AnAbandonedLessonStartsAgain) {
  win(6, 1);
  for (int level : {7, 19}) {
    set("SF_Level_Open", level);
    // Leaves the lesson after no tap, one tap and two taps. Each openMap() after the first of a
    // level also proves that leaving at the previous point didn't mark the lesson as done.
    for (int taps = 0; taps < 3; ++taps) {
      openMap(worldOf(level));
      EXPECT_TRUE(find("IndicationBG.png")) << "level " << level;
      for (int i = 0; i < taps; ++i) tap({5, 5});
      stage().pressBackKey();
      play(0.1f);
      EXPECT_FALSE(shown<LevelMap>());
    }
  }
}

TEST_F(LessonTest, AfterALossNoLessonBlocksTheUpgrades) {
  set("SF_Level_Open", 16);
  game().tryAgainLvl = 16;
  game().tryAgainLvl2 = 1;
  openMap(2);
  EXPECT_FALSE(find("IndicationBG.png"));
  tapOn("LevelStart_UpgradeBtn.png");
  play(1);
  // Stands for the return from the upgrade screen, which the map treats differently from a normal
  // visit.
  game().isBackUpgrade = true;
  openMap(2);
  EXPECT_FALSE(find("IndicationBG.png"));
}

TEST_F(LessonTest, AnotherLevelEndsTheLessonOfTheBoosterSign) {
  set("SF_Level_Open", 20);
  openMap(2);
  followLessons();
  const auto tapNode = [this](const Node& node) {
    tapOn(node);
    play(1.2f);
  };
  tapNode(*find("Setting_Close.png"));
  // The lesson must hand the map back: its view takes touches again, so the button of level 18 can
  // be tapped.
  EXPECT_TRUE(shown<LevelMap>()->view().touchable);
  tapNode(*shown<LevelMap>()->button(18));
  EXPECT_TRUE(findText("Level 18-1"));
  tapNode(*find("Setting_Close.png"));
  tapNode(*find("MLS_Booster_Shop.png"));
  EXPECT_FALSE(find("SS_Popup.png"));
}

TEST_F(LessonTest, AnAbandonedLessonDoesNotAffectAnotherLevel) {
  set("SF_Level_Open", 16);
  openMap(2);
  tap(shown<Spotlight>()->place());
  play(2);
  tapOn("SS_Booster_PriceButtonFree.png");
  play(0.3f);
  tapOn("Setting_Close.png");
  play(2.5f);
  stage().pressBackKey();
  play(1.2f);
  const Node* level15 = shown<LevelMap>()->button(15);
  shown<LevelMap>()->view().scrollTo(*level15, 300);
  tapOn(*level15);
  play(1.2f);
  tapOn("LevelStart_Booster_Burn.png");
  play(0.1f);
  // A tap on a booster toggles it. Had the abandoned lesson of level 16 left the booster on, this
  // tap would have switched it off.
  EXPECT_TRUE(game().BurnproofUse);
  EXPECT_FALSE(find("IndicationBG.png"));
}

TEST_F(LessonTest, OnlyTheFirstDialogPointsAtTheUpgrades) {
  game().TotalCoin = 300;
  for (int open : {5, 6}) {
    set("SF_Level_Open", open);
    openMap(1);
    // The hand is expected when level 5 is the open one, not with level 6. Opening level 5 by its
    // button afterwards must not bring the hand back in either round.
    EXPECT_EQ(shown<PointingHand>() != nullptr, open == 5);
    tapOn("Setting_Close.png");
    play(1.2f);
    const Node* level5 = shown<LevelMap>()->button(5);
    tapOn(*level5);
    play(1.2f);
    EXPECT_TRUE(findText("Level 5-1"));
    EXPECT_FALSE(shown<PointingHand>());
  }
}

TEST_F(LessonTest, AnAffordableFirstUpgradeComesBeforeLevel3) {
  set("SF_Level_Open", 3);
  game().TotalCoin = 200;
  openMap(1);
  followLessons();
  EXPECT_FALSE(shown<LevelMap>());
  // The flag outlives the map, as the lesson goes on in another scene. The next map without a
  // lesson has to clear it.
  EXPECT_TRUE(game().indicationShown) << "the upgrade screen continues the lesson";
  set("PlainKachori_Coin", 6);
  openMap(1);
  EXPECT_FALSE(find("IndicationBG.png"));
  EXPECT_FALSE(game().indicationShown);
}

}  // namespace
