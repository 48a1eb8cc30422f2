#include "app/Loading_Screen.h"
#include "maps/LevelMap.h"
#include "tests/MapTest.h"

namespace {

class LessonTest : public MapTest {
 protected:
  void followLessons();
};

/// Taps only what a lesson shows, as long as there is one.
void LessonTest::followLessons() {
  for (int step = 0; step < 10; ++step) {
    const Sprite* veil = find("IndicationBG.png");
    if (find("SS_Booster_PriceButtonFree.png")) {
      tapOn("SS_Booster_PriceButtonFree.png");
      play(0.3f);
      tapOn("Setting_Close.png");
    } else if (findText("Tap To Continue")) {
      tap({5, 5});
    } else if (veil) {
      tapOn("BackBtn.png");  // must not react
      play(0.1f);
      ASSERT_TRUE(shown<LevelMap>());
      tap(veil->position - Vec2{139, 118} * veil->scale);
    } else {
      return;
    }
    play(2);
  }
  ADD_FAILURE() << "the lesson has no end";
}

TEST_F(LessonTest, LessonsLeadToTheirEnd) {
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
    EXPECT_TRUE(!one.booster || game().*one.booster) << "level " << one.level;
  }
  EXPECT_EQ(stored("TempVal"), 5);
}

TEST_F(LessonTest, WithCoinsForItTheFirstUpgradeComesBeforeLevel3) {
  set("SF_Level_Open", 3);
  game().TotalCoin = 200;
  openMap(1);
  followLessons();
  EXPECT_FALSE(shown<LevelMap>());
  EXPECT_TRUE(game().indicationShown) << "the upgrade screen goes on with the lesson";
  set("PlainKachori_Coin", 6);
  openMap(1);
  EXPECT_FALSE(find("IndicationBG.png"));
  EXPECT_FALSE(game().indicationShown);
}

}  // namespace
