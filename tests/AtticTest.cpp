/*
 * Shows each screen or popup of the attic by itself, lets some time pass, taps its pictures by
 * file name and checks what is then on the stage or in the stored values. The tests don't build on
 * each other: each one sets the levels, boosters and doors that it depends on.
 */
#include "attic/LevelScreen_Chicken_View.h"
#include "attic/Lose_Life_Popup.h"
#include "attic/PhysicsTestDemo.h"
#include "attic/Rate_us_Popup.h"
#include "attic/TestClass.h"
#include "tests/MapTest.h"

namespace {

class AtticTest : public MapTest {};

TEST_F(AtticTest, TheRatingPopupStaysUntilLaterIsTapped) {
  auto* popup = showScene<Layer>()->add<Rate_us_Popup>();
  play(1.1f);
  tapOn("Rateus_RateNow.png");
  EXPECT_EQ(stored("RateusClick"), 1);
  EXPECT_EQ(platform_.calls.size(), 1u) << "the store's page";
  EXPECT_FALSE(popup->removed());
  tapOn("Rateus_Later.png");
  play(0.1f);
  EXPECT_FALSE(find("Rateus_Popup.png"));
}

TEST_F(AtticTest, ALifeIsLostOrKept) {
  // The two levels lie on either side of a limit: the same tap must lead to the level list for 31
  // but not for 30.
  for (int level : {30, 31}) {
    game().SelectedLevel = level;
    showScene<Layer>()->add<Lose_Life_Popup>();
    play(1.1f);
    tapOn("Lose_Life_OKButton.png");
    play(1);
    EXPECT_EQ(shown<LevelScreen_Chicken_View>() != nullptr, level > 30);
  }
  showScene<Layer>()->add<Lose_Life_Popup>();
  play(1.1f);
  tapOn("Setting_Close.png");
  play(0.5f);
  EXPECT_FALSE(find("Lose_Life_Popup.png"));
}

TEST_F(AtticTest, TheOldLevelListLeadsStraightIntoTheKitchen) {
  set("SF_Level_Open", 35);
  winAll(31, 34);
  // With exactly one in stock, a count of 0 after both taps shows that the first used it up and
  // the second gave nothing back.
  boosterCount(Booster::BurnProof) = 1;
  showScene<LevelScreen_Chicken_View>();
  play(2);
  EXPECT_TRUE(findText("Level 35-1"));
  EXPECT_TRUE(findText("Use Timer"));
  EXPECT_TRUE(find("Popup_Line.png")) << "here the clock counts as a rule";
  EXPECT_TRUE(find("LevelStart_Cap_2.png"));
  tapOn("LevelStart_Booster_Burn.png");
  play(0.2f);
  tapOn("LevelStart_Booster_Burn.png");
  EXPECT_TRUE(game().BurnproofUse) << "here a booster can't be switched off again";
  EXPECT_EQ(boosterCount(Booster::BurnProof), 0);
  // A bare screen stands in for the kitchen, and its tag of 3 is enough to tell that the play
  // button led there.
  doors().kitchens[3] = bareScreen<3>;
  tapOn("LevelStart_Play.png");
  play(3);
  EXPECT_EQ(stage().scene()->tag, 3);
}

TEST_F(AtticTest, TheLevelCheckShowsNothing) {
  showScene<TestClass>();
  play(1.1f);
  EXPECT_TRUE(stage().scene()->children().empty());
}

TEST_F(AtticTest, BubblesFallAndBurst) {
  auto* demo = showScene<PhysicsTestDemo>();
  play(12);
  ASSERT_EQ(demo->left(), PhysicsTestDemo::Bubbles);
  // This tap in the corner must leave the count as it is, or the bubble lost further down could be
  // due to just any tap.
  tap({10, 10});
  play(0.5f);
  EXPECT_EQ(demo->left(), PhysicsTestDemo::Bubbles);
  // A child of its own is what tells a bubble from other sprites here.
  const auto* bubble = search<Sprite>(*demo, [](const Sprite& one) { return !one.children().empty(); });
  ASSERT_TRUE(bubble);
  EXPECT_GT(bubble->position.y, 100) << "the floor holds it";
  EXPECT_LT(bubble->position.y, 768);
  tapOn(*bubble);
  play(0.5f);
  EXPECT_EQ(demo->left(), PhysicsTestDemo::Bubbles - 1);
  EXPECT_FALSE(bubble->visible);
}

}  // namespace
