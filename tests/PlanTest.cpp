#include "assets/levels/Plan.h"

#include <algorithm>
#include <map>

#include "app/FirstLaunch.h"
#include "kitchen/UpgradeScreen.h"
#include "tests/GameTest.h"
#include "tests/Ways.h"
#include "worlds/Worlds.h"

void PrintTo(const PlannedDish& dish, std::ostream* out) {
  *out << dish.id << "  " << dish.from << "  " << dish.way << " " << dish.station << "  " << dish.taps << "  "
       << dish.coins << "  " << dish.fullCoins << "  " << dish.name;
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

  void workOut(PlannedDish& dish, const KitchenTable& kitchen) const;
  static int priceOf(int id, const KitchenTable& kitchen);
};

INSTANTIATE_TEST_SUITE_P(World, PlanTest, testing::Range(1, WorldCount + 1));

int PlanTest::priceOf(int id, const KitchenTable& kitchen) {
  const Dish& dish = *std::ranges::find(kitchen.dishes, id, &Dish::id);
  int price = 0;
  for (const std::vector<std::string>& keys : {dish.coins, dish.plain}) {
    for (const std::string& key : keys) price += settings().getInt(key);
  }
  return price;
}

/// Works out how a dish is made, and since when.
void PlanTest::workOut(PlannedDish& dish, const KitchenTable& kitchen) const {
  const Effort effort = effortOf(kitchen, wayTo(kitchen, dish.id));
  dish.from = std::max(firstLevelOf(kitchen.world), effort.from);
  dish.way = effort.cooks ? "cooks" : effort.fills ? "fills" : "hands";
  dish.taps = effort.taps;
}

TEST_P(PlanTest, SaysWhatTheKitchenSays) {
  const PlannedWorld world = readPlan(PLAN)[GetParam() - 1];
  const UpgradeTable& shelf = dynamic_cast<UpgradeScreen&>(*doors().upgradeScreens[world.number]()).table();
  std::vector<PlannedDish> dishes = world.dishes;
  for (PlannedDish& dish : dishes) {
    ASSERT_TRUE(wayTo(shelf.kitchen, dish.id).station) << "nobody can make " << dish.name;
    workOut(dish, shelf.kitchen);
    dish.coins = priceOf(dish.id, shelf.kitchen);
  }
  for (const UpgradeItem& item : shelf.items) {
    while (!item.complete()) item.raise();
  }
  for (size_t i = 0; i < dishes.size(); ++i) {
    dishes[i].fullCoins = priceOf(dishes[i].id, shelf.kitchen);
    EXPECT_EQ(world.dishes[i], dishes[i]) << "the second one is the kitchen's";
  }
}

/// Some foods have two numbers. Were both ordered, the same picture would mean two things.
TEST_P(PlanTest, HasEachFoodOnce) {
  const PlannedWorld world = readPlan(PLAN)[GetParam() - 1];
  const UpgradeTable& shelf = dynamic_cast<UpgradeScreen&>(*doors().upgradeScreens[world.number]()).table();
  for (const Station& station : shelf.kitchen.stations) {
    for (const Food& food : station.foods) {
      const auto planned = std::ranges::count_if(world.dishes, [&](const PlannedDish& dish) {
        return std::ranges::count(food.dishes, dish.id) > 0;
      });
      EXPECT_EQ(planned, food.dishes.empty() ? 0 : 1) << food.name;
    }
  }
}

}  // namespace
