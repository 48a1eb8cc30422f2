#include "tests/Playthrough.h"

#include "app/FirstLaunch.h"
#include "tests/BuiltWorlds.h"
#include "tests/GameTest.h"

namespace {

class PlaythroughTest : public GameTest, public testing::WithParamInterface<int> {
 protected:
  PlaythroughTest() {
    openWorlds(doors());
    writeFirstLaunchDefaults();
  }
};

INSTANTIATE_TEST_SUITE_P(World, PlaythroughTest, testing::ValuesIn(builtWorlds()));

/// Without a single upgrade, and with all lessons on the way. ./test levels plays the rest.
TEST_P(PlaythroughTest, ASteadyPlayerWinsTheFirstTenLevels) {
  const int first = firstLevelOf(GetParam());
  for (int level = first; level < first + 10; ++level) {
    const Played played = playLevel(level, 1, {});
    EXPECT_TRUE(played.won) << "level " << level << ": " << played.reached << " of the goal";
    EXPECT_GT(played.seconds, 30) << "level " << level;
    EXPECT_LT(played.seconds, 300) << "level " << level;
  }
  const KitchenTable& kitchen = dynamic_cast<Kitchen&>(*stage().scene()).table();
  if (kitchen.lessons.empty()) return;
  EXPECT_EQ(settings().getInt(kitchen.tutorialKey), kitchen.lessons.back().done) << "a lesson was left out";
}

}  // namespace
