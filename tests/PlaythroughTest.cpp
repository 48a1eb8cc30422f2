#include "tests/Playthrough.h"

#include "app/Boosters.h"
#include "app/FirstLaunch.h"
#include "shop/Shop.h"
#include "tests/GameTest.h"
#include "worlds/Worlds.h"

namespace {

class PlaythroughTest : public GameTest {
 protected:
  PlaythroughTest() {
    registerWorlds(doors());
    registerShop(doors());
    writeFirstLaunchDefaults();
    // The lessons on these boosters wait until the player has one.
    boosterCount(Booster::Cupcake) = boosterCount(Booster::InstantServe) = 1;
  }
};

/// Before level 3 the map sends the player to the upgrade screen.
TEST_F(PlaythroughTest, TheFirstTwoLevelsPayForTheFirstUpgrade) {
  constexpr int MasalaKachori = 200;
  constexpr Skill Slow{.secondsPerTap = 1.5f};
  EXPECT_TRUE(playLevel(1, 1, Slow).won);
  EXPECT_TRUE(playLevel(2, 1, Slow).won);
  EXPECT_GE(game().TotalCoin, MasalaKachori);
}

class EveryPlaythroughTest : public PlaythroughTest, public testing::WithParamInterface<int> {};

INSTANTIATE_TEST_SUITE_P(World, EveryPlaythroughTest, testing::Range(1, WorldCount + 1));

/// Plays without a single upgrade, and with all lessons on the way. The other levels are left to ./test levels.
TEST_P(EveryPlaythroughTest, ASteadyPlayerWinsTheFirstTenLevels) {
  const int first = firstLevelOf(GetParam());
  for (int level = first; level < first + 10; ++level) {
    const PlayResult played = playLevel(level, 1, {});
    EXPECT_TRUE(played.won) << "level " << level << ": " << played.reached << " of the goal";
    EXPECT_GT(played.seconds, 30) << "level " << level;
    EXPECT_LT(played.seconds, 300) << "level " << level;
  }
  const KitchenTable& kitchen = dynamic_cast<Kitchen&>(*stage().scene()).table();
  if (kitchen.lessons.empty()) return;
  EXPECT_EQ(settings().getInt(kitchen.tutorialKey), kitchen.lessons.back().done) << "a lesson was skipped";
}

}  // namespace
