#include "assets/levels/Plan.h"

#include <algorithm>

#include "app/FirstLaunch.h"
#include "tests/GameTest.h"
#include "tests/Shelf.h"
#include "tests/Ways.h"
#include "worlds/Worlds.h"

void PrintTo(const PlannedDish& dish, std::ostream* out) {
  *out << dish.id << "  " << dish.from << "  " << dish.way << " " << dish.station << "  " << dish.taps << "  "
       << dish.name;
}

namespace {

/// The levels are made before the game, from a plan that says itself what the kitchens sell. Here it is compared
/// with their tables.
class PlanTest : public GameTest, public testing::WithParamInterface<int> {
 protected:
  PlanTest() {
    openWorlds(doors());
    writeFirstLaunchDefaults();
  }
};

INSTANTIATE_TEST_SUITE_P(World, PlanTest, testing::Range(1, WorldCount + 1));

/// How a dish is made, and since when.
PlannedDish workedOut(PlannedDish dish, const PlannedWorld& world, const KitchenTable& kitchen) {
  const Effort effort = effortOf(kitchen, wayTo(kitchen, dish.id));
  dish.from = std::max(world.firstLevel, effort.from);
  dish.way = effort.cooks ? "cooks" : effort.fills ? "fills" : "hands";
  dish.taps = effort.taps;
  return dish;
}

TEST_P(PlanTest, SaysWhatTheKitchenSays) {
  const PlannedWorld world = readPlan(PLAN)[GetParam() - 1];
  const KitchenTable& kitchen = shelfOf(world.number).kitchen;
  for (const PlannedDish& dish : world.dishes) {
    ASSERT_TRUE(wayTo(kitchen, dish.id).station) << "nobody can make " << dish.name;
    EXPECT_EQ(dish, workedOut(dish, world, kitchen)) << "the second one is the kitchen's";
  }
}

/// Some foods have two numbers. Were both ordered, the same picture would mean two things.
TEST_P(PlanTest, HasEachFoodOnce) {
  const PlannedWorld world = readPlan(PLAN)[GetParam() - 1];
  for (const Station& station : shelfOf(world.number).kitchen.stations) {
    for (const Food& food : station.foods) {
      const auto planned = std::ranges::count_if(world.dishes, [&](const PlannedDish& dish) {
        return std::ranges::count(food.dishes, dish.id) > 0;
      });
      EXPECT_EQ(planned, food.dishes.empty() ? 0 : 1) << food.name;
    }
  }
}

/// The first level in which a number from the store changes anything in the kitchen.
int mattersFrom(const std::string& key, const PlannedWorld& world, const KitchenTable& kitchen) {
  int from = LevelCount + 1;
  for (const Station& station : kitchen.stations) {
    if (station.count == key || station.time == key) from = std::min(from, kitchen.levelOf(station.unlock));
  }
  for (const PlannedDish& planned : world.dishes) {
    const Dish& dish = *std::ranges::find(kitchen.dishes, planned.id, &Dish::id);
    const bool pays = std::ranges::count(dish.coins, key) + std::ranges::count(dish.plain, key) > 0;
    if (pays) from = std::min(from, planned.from);
  }
  return std::max(from, world.firstLevel);
}

TEST_P(PlanTest, EverythingIsSoldFromWhenItHelps) {
  const PlannedWorld world = readPlan(PLAN)[GetParam() - 1];
  const UpgradeTable& shelf = shelfOf(world.number);
  for (const UpgradeItem& item : shelf.items) {
    int helps = mattersFrom(item.value.key, world, shelf.kitchen);
    for (const UpgradeValue& other : item.also) helps = std::min(helps, mattersFrom(other.key, world, shelf.kitchen));
    EXPECT_EQ(std::max(shelf.levelOf(item), world.firstLevel), helps) << item.name;
  }
}

}  // namespace
