#include "assets/levels/Plan.h"

#include <algorithm>

#include "app/FirstLaunch.h"
#include "tests/GameTest.h"
#include "tests/Preparation.h"
#include "tests/Upgrades.h"
#include "worlds/Worlds.h"

void PrintTo(const PlannedDish& dish, std::ostream* out) {
  *out << dish.id << "  " << dish.from << "  " << dish.method << " " << dish.station << "  " << dish.taps << "  "
       << dish.name;
}

namespace {

/// The levels are made at build time, from a plan that has its own list of what the kitchens sell. These tests compare
/// it with the kitchens' tables.
class PlanTest : public GameTest, public testing::WithParamInterface<int> {
 protected:
  PlanTest() {
    registerWorlds(doors());
    writeFirstLaunchDefaults();
  }
};

INSTANTIATE_TEST_SUITE_P(World, PlanTest, testing::Range(1, WorldCount + 1));

/// Returns a planned dish with everything that can be worked out from the kitchen's table.
PlannedDish asInKitchen(PlannedDish dish, const PlannedWorld& world, const KitchenTable& kitchen) {
  const Effort effort = effortOf(kitchen, preparationOf(kitchen, dish.id));
  dish.from = std::max(world.firstLevel, effort.from);
  dish.method = effort.cooks ? "cooks" : effort.fills ? "fills" : "hands";
  dish.taps = effort.taps;
  return dish;
}

TEST_P(PlanTest, MatchesTheKitchen) {
  const PlannedWorld world = readPlan(PLAN)[GetParam() - 1];
  const KitchenTable& kitchen = upgradeTableOf(world.number).kitchen;
  for (const PlannedDish& dish : world.dishes) {
    ASSERT_TRUE(preparationOf(kitchen, dish.id).station) << "the kitchen can't make " << dish.name;
    EXPECT_EQ(dish, asInKitchen(dish, world, kitchen)) << "the second one is from the kitchen";
  }
}

/// Some foods count as two dishes that look the same. If both were ordered, the player couldn't tell them apart.
TEST_P(PlanTest, ListsEachFoodOnce) {
  const PlannedWorld world = readPlan(PLAN)[GetParam() - 1];
  for (const Station& station : upgradeTableOf(world.number).kitchen.stations) {
    for (const Food& food : station.foods) {
      const auto planned = std::ranges::count_if(world.dishes, [&](const PlannedDish& dish) {
        return std::ranges::count(food.dishes, dish.id) > 0;
      });
      EXPECT_EQ(planned, food.dishes.empty() ? 0 : 1) << food.name;
    }
  }
}

/// Returns the first level in which the number stored under `key` makes a difference in the kitchen.
int firstLevelAffectedBy(const std::string& key, const PlannedWorld& world, const KitchenTable& kitchen) {
  int from = LevelCount + 1;
  for (const Station& station : kitchen.stations) {
    if (station.count == key || station.time == key) from = std::min(from, kitchen.levelOf(station.unlock));
  }
  for (const PlannedDish& planned : world.dishes) {
    const Dish& dish = *std::ranges::find(kitchen.dishes, planned.id, &Dish::id);
    const bool pays = std::ranges::count(dish.coins, key) + std::ranges::count(dish.undoubledCoins, key) > 0;
    if (pays) from = std::min(from, planned.from);
  }
  return std::max(from, world.firstLevel);
}

TEST_P(PlanTest, UpgradesAreSoldAsSoonAsTheyHelp) {
  const PlannedWorld world = readPlan(PLAN)[GetParam() - 1];
  const UpgradeTable& upgrades = upgradeTableOf(world.number);
  for (const UpgradeItem& item : upgrades.items) {
    int helps = firstLevelAffectedBy(item.value.key, world, upgrades.kitchen);
    for (const UpgradeValue& other : item.also) {
      helps = std::min(helps, firstLevelAffectedBy(other.key, world, upgrades.kitchen));
    }
    EXPECT_EQ(std::max(upgrades.levelOf(item), world.firstLevel), helps) << item.name;
  }
}

}  // namespace
