/*
 * Looks for slips in each world's kitchen table: names that occur twice, parts that nothing
 * supplies or nothing uses, sounds without a file, and lessons that point nowhere. The test runs
 * once per world. Its pass over the stations has to come first, because it collects in `taken` the
 * parts against which the sources are then checked.
 */
#include <algorithm>
#include <filesystem>
#include <set>

#include "tests/GameTest.h"
#include "tests/Preparation.h"
#include "tests/Upgrades.h"
#include "worlds/Worlds.h"

namespace {

/// Finds mistakes in the kitchens' tables that would otherwise go unnoticed.
class KitchenTablesTest : public GameTest, public testing::WithParamInterface<int> {
 protected:
  KitchenTablesTest() { registerWorlds(doors()); }
};

INSTANTIATE_TEST_SUITE_P(World, KitchenTablesTest, testing::Range(1, WorldCount + 1));

TEST_P(KitchenTablesTest, AreConsistent) {
  const KitchenTable& table = upgradeTableOf(GetParam()).kitchen;
  const auto sources = [&](const std::string& part) { return std::ranges::count(table.sources, part, &Source::part); };
  const auto station = [&](const std::string& name) {
    return std::ranges::count(table.stations, name, &Station::name);
  };
  std::set<std::string> taken;
  for (const Station& one : table.stations) {
    SCOPED_TRACE(one.name);
    EXPECT_EQ(station(one.name), 1);
    EXPECT_EQ(sources(one.name), 0) << "a lesson couldn't tell them apart";
    EXPECT_TRUE(one.feeds.empty() || station(one.feeds) == 1) << one.feeds;
    for (const std::string& sound : {one.startSound, one.burnSound, one.tapSound}) {
      EXPECT_TRUE(sound.empty() || std::filesystem::exists(std::filesystem::path(ASSETS_DIR) / sound)) << sound;
    }
    // Stops the test on failure, since front() below needs an element. A station has the empty
    // place and at least one food.
    ASSERT_GT(one.foods.size(), 1u);
    EXPECT_EQ(one.foods.front().name, "") << "the empty place comes first";
    for (const Food& food : one.foods) {
      SCOPED_TRACE(food.name);
      EXPECT_EQ(std::ranges::count(one.foods, food.name, &Food::name), 1);
      // Time matters only to a food with two or more working pictures: then either the station
      // cooks or the film itself has a length.
      EXPECT_TRUE(one.hasCookingTime() || food.working.pictures.size() < 2 || food.working.length() > 0)
          << "it takes no time";
      EXPECT_TRUE(food.dishes.empty() || !food.picture.empty() || !food.flight.empty()) << "it has no picture";
      for (const Making& making : food.made) {
        // Adds one if a station supplies the part, so the sum is 1 for exactly one supplier, 0 for
        // none, and 2 for a source and a station together.
        const bool given = supplierOf(table, making.part, one) != nullptr;
        EXPECT_EQ(sources(making.part) + given, 1) << "sources and stations that give " << making.part;
        EXPECT_EQ(std::ranges::count(one.foods, making.onto, &Food::name), 1) << making.onto;
        taken.insert(making.part);
      }
    }
  }
  for (const Source& source : table.sources) {
    EXPECT_TRUE(taken.contains(source.part)) << "nothing uses " << source.part;
    EXPECT_TRUE(source.unlock.empty() || table.levelOf(source.unlock) > 0) << source.unlock;
  }
  for (const Lesson& lesson : table.lessons) {
    for (const LessonStep& step : lesson.taps) {
      EXPECT_TRUE(step.thing.empty() || sources(step.thing) + station(step.thing) == 1) << step.thing;
    }
  }
}

}  // namespace
