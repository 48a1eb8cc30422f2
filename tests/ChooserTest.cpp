/*
 * Tests the two screens on which a world is chosen: what they show for a given progress, and where
 * islands, the globe and the back key lead. Progress is stored first and open is called after it,
 * so each screen is built from the new values and has had 1.1 seconds before a test looks at it.
 */
#include "maps/FindKey_Popup.h"
#include "maps/LevelMap.h"
#include "popups/Quit_Game_Popup.h"
#include "tests/MapTest.h"

namespace {

class ChooserTest : public MapTest {
 protected:
  void open(Doors::Maker chooser) {
    stage().replace(chooser());
    play(1.1f);
  }

  /// Returns the x of a picture's middle on the stage, or -1 if it isn't visible.
  float x(const std::string& name) {
    const Sprite* tile = find(name);
    // With -1 for a missing picture, a check for more than 0 fails both for a tile that isn't
    // there and for one beyond the left edge.
    return tile ? tile->middleOnStage().x : -1;
  }
};

TEST_F(ChooserTest, TheNewestWorldIsInViewWithItsCaps) {
  struct Case {
    int openLevel, caps, newest;
    const char* text;
  };
  // Levels 30 and 31 lie on either side of a border, where the newest world changes from 2 to 3.
  // Levels 15 and 30 have the same 4 caps stored but show 4/20 and 14/20, so the text depends on
  // more than that number.
  for (const Case& one : {Case{1, 0, 1, "0/10"}, {15, 4, 2, "4/20"}, {30, 4, 2, "14/20"}, {31, 0, 3, "0/30"},
                          {200, 9, 8, "19/30"}, {271, 0, 10, "30/30"}}) {
    set("SF_Level_Open", one.openLevel);
    set("KeyCollection", one.caps);
    open(doors().LevelScreen);
    const std::string tile = "MLS_Level_" + std::to_string(one.newest) + ".png";
    EXPECT_GT(x(tile), 0) << one.openLevel;
    EXPECT_LT(x(tile), Stage::Width) << one.openLevel;
    EXPECT_TRUE(findText(one.text)) << one.openLevel;
  }
}

TEST_F(ChooserTest, EveryIslandCanBeSeenAndTapped) {
  for (const float ratio : {1.8f, 2.2f}) {
    game().setAspectRatio(ratio);
    for (int world = 11; world <= 20; ++world) {
      set("SF_Level_Open_2", firstLevelOf(world));
      open(doors().LevelScreen_2);
      // The tiles of the second set count from 1 again: world 11 has tile 1, world 20 has tile 10.
      const std::string tile = "MLS2_Level_" + std::to_string(world - 10) + ".png";
      EXPECT_GT(x(tile), 0) << "world " << world;
      EXPECT_LT(x(tile), Stage::Width) << "world " << world;
      tapOn(tile);
      EXPECT_EQ(game().SelectedLevelScreenLevel, world) << "another island covers it";
    }
  }
}

TEST_F(ChooserTest, ALockedIslandLeadsToMoreCaps) {
  set("SF_Level_Open_2", 305);
  set("TotalKeyCollection2", 34);
  open(doors().LevelScreen_2);
  tapOn("MLS2_Level_Blur_3.png");
  play(1.1f);
  EXPECT_TRUE(shown<FindKey_Popup>());
  EXPECT_TRUE(findText("34/60"));
  tapOn("FK_Find_Btn.png");
  play(2);
  EXPECT_TRUE(findText("Level 305-1"));
}

TEST_F(ChooserTest, TheSecondSetOpensOnlyAfterTheFirst) {
  constexpr Vec2 Globe{745, 725};
  open(doors().LevelScreen);
  tap(Globe);
  play(1);
  EXPECT_TRUE(find("MLS_Level_1.png"));
  // A refused tap must leave input on, or the player would be stuck on this screen.
  EXPECT_TRUE(stage().inputOn);
  set("SecondWorld_UnLock", 1);
  open(doors().LevelScreen);
  tap(Globe);
  play(2);
  EXPECT_TRUE(find("MLS2_Level_1.png"));
  tapOn("MLS_Previos_button.png");
  play(2);
  EXPECT_TRUE(find("MLS_Level_1.png"));
}

TEST_F(ChooserTest, TheBackKeyOpensAndClosesTheQuitPopup) {
  doors().Quit_Game_Popup = leadsTo<Quit_Game_Popup>;
  open(doors().LevelScreen);
  // The second round shows that closing the popup leaves the back key able to open it again.
  for (int time = 0; time < 2; ++time) {
    stage().pressBackKey();
    play(1.1f);
    EXPECT_TRUE(shown<Quit_Game_Popup>());
    stage().pressBackKey();
    play(1.1f);
    EXPECT_FALSE(shown<Quit_Game_Popup>());
  }
}

}  // namespace
