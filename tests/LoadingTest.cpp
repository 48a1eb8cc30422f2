/*
 * Follows the loading screen from a selected level to the scene it opens. World 3 gets a bare
 * screen and three pictures in place of its real kitchen, so the tests can watch progress and
 * pictures without cooking.
 */
#include "app/Loading_Screen.h"

#include "tests/FlowTest.h"

namespace {

// Here this is the tag of the bare screen, not the class of the same name.
constexpr int Kitchen = 100;

class LoadingTest : public FlowTest {
 protected:
  LoadingTest() {
    doors().kitchens[3] = bareScreen<Kitchen>;
    doors().kitchenPictures[3] = [] { return std::vector<std::string>{"CV_BG.png", "CV_Table.png", "CV_BBQ_Raw.png"}; };
  }

  void load(int level) {
    game().SelectedLevel = level;
    showScene<Loading_Screen>();
    play(0.1f);
  }
};

TEST_F(LoadingTest, OpensTheKitchenOfTheSelectedLevel) {
  load(60);
  EXPECT_TRUE(find("Loading_Item_2.png"));
  play(2.95f);
  EXPECT_TRUE(findText("100%"));
  // Together with load(), 3.05 seconds have passed, so the loading screen is still there and holds
  // its pictures. A tenth of a second later the kitchen has replaced it.
  EXPECT_EQ(picture("CV_Table.png").use_count(), 3) << "held by the loading screen, by the engine and here";
  play(0.1f);
  EXPECT_EQ(stage().scene()->tag, Kitchen);
}

TEST_F(LoadingTest, LeadsToTheMapAfterTheLastLevel) {
  load(LevelCount + 1);
  play(3.2f);
  EXPECT_EQ(stage().scene()->tag, Map);
}

}  // namespace
