#include "app/FirstLaunch.h"
#include "kitchen/Kitchen.h"
#include "shop/Shop.h"
#include "tests/AutoPlayer.h"
#include "tests/GameTest.h"
#include "worlds/Worlds.h"

namespace {

/// Fixture in the vada pav stall, where the player learns to use the boosters that help during a level.
class BoosterLessonTest : public GameTest {
 protected:
  BoosterLessonTest() {
    writeFirstLaunchDefaults();
    registerWorlds(doors());
    registerShop(doors());
    settings().setInt("FirstTimeVPPA", 1);
  }

  /// Opens a level and waits until its goal card has gone and the first customer has ordered.
  void open(int level) {
    game().SelectedLevel = level;
    game().SelectedSubLevel = 1;
    stage().replace(doors().kitchens[2]());
    play(10);
    kitchen = dynamic_cast<Kitchen*>(stage().scene());
  }

  /// Opens a level that begins with a lesson, and closes the card that welcomes the player to it.
  void openLesson(int level) {
    open(level);
    tap({5, 5});
    play(1);
  }

  Kitchen* kitchen = nullptr;
};

TEST_F(BoosterLessonTest, TheShopGivesTheFirstMagicHats) {
  openLesson(14);
  tapOn("SS_Booster_PriceButtonFree.png");
  play(1);
  tapOn("Setting_Close.png");
  play(1);
  ASSERT_EQ(boosterCount(Booster::MagicHat), 3);
  ASSERT_EQ(kitchen->customers().active().size(), 1u) << "the angry customer waits as long as it takes";

  tapOn(*kitchen->stations().source("pav"));
  for (const Place* place : kitchen->stations().places()) {
    if (place->station.name != "vada pav plate") continue;
    EXPECT_EQ(place->phase(), Place::Phase::Free) << "only the hat counts";
  }
  tapOn("SF_PA_MagicDish.png");
  play(0.1f);
  EXPECT_EQ(boosterCount(Booster::MagicHat), 2);
  EXPECT_EQ(settings().getInt("FirstTimeVPPA"), 100);
  EXPECT_FALSE(kitchen->guide().running());
}

/// Before this lesson, the map has led the player to the shop, which unlocks the booster and gives the first ones.
TEST_F(BoosterLessonTest, InstantServeIsTaughtWhereItIsUsed) {
  unlockBooster(Booster::InstantServe);
  boosterCount(Booster::InstantServe) = 3;
  openLesson(20);
  EXPECT_TRUE(kitchen->guide().awaitsBooster());
  tapOn("SF_PA_InstantServe.png");
  play(0.1f);
  EXPECT_EQ(boosterCount(Booster::InstantServe), 2);
  EXPECT_FALSE(kitchen->guide().running());
  open(20);
  EXPECT_FALSE(kitchen->guide().running()) << "once is enough";
}

/// Using another booster ends the lesson early. Once the right one has been used, the lesson doesn't come again.
TEST_F(BoosterLessonTest, AUsedBoosterNeedsNoLesson) {
  unlockBooster(Booster::Cupcake);
  boosterCount(Booster::InstantServe) = 2;
  openLesson(20);
  tapOn("SF_PA_CandyBtn.png");
  play(1);
  tapOn("SF_PA_InstantServe.png");
  play(1);
  open(21);
  EXPECT_FALSE(kitchen->guide().running());
}

TEST_F(BoosterLessonTest, TheCupcakeLessonNeedsACupcake) {
  boosterCount(Booster::Cupcake) = 0;
  open(12);
  EXPECT_FALSE(kitchen->guide().running()) << "nothing could end it";
  ASSERT_FALSE(kitchen->customers().active().empty());
  const float patience = kitchen->customers().active().front()->patience();
  play(5);
  EXPECT_LT(kitchen->customers().active().front()->patience(), patience);
  EXPECT_GE(kitchen->customers().active().size(), 2u) << "the others come as usual";
}

}  // namespace
