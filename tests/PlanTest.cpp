#include "assets/levels/Plan.h"

#include <algorithm>
#include <map>

#include "app/FirstLaunch.h"
#include "kitchen/UpgradeScreen.h"
#include "tests/AutoPlayer.h"
#include "tests/BuiltWorlds.h"
#include "tests/GameTest.h"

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

INSTANTIATE_TEST_SUITE_P(World, PlanTest, testing::ValuesIn(builtWorlds()));

int PlanTest::priceOf(int id, const KitchenTable& kitchen) {
  int price = 0;
  for (const std::string& key : std::ranges::find(kitchen.dishes, id, &Dish::id)->coins) {
    price += settings().getInt(key);
  }
  return price;
}

/// Works out how a dish is made, and since when.
void PlanTest::workOut(PlannedDish& dish, const KitchenTable& kitchen) const {
  const AutoPlayer::Way way = AutoPlayer::wayTo(kitchen, dish.id);
  const auto opensWith = [&](const std::string& key) {
    for (const Source& source : kitchen.sources) {
      if (!key.empty() && source.unlock == key) dish.from = std::max(dish.from, source.level);
    }
  };
  const auto takes = [&](const std::string& part) {
    const auto source = std::ranges::find(kitchen.sources, part, &Source::part);
    if (source == kitchen.sources.end()) return;
    opensWith(source->unlock);
    ++dish.taps;
  };
  dish.from = firstLevelOf(kitchen.world);
  dish.way = "hands";
  dish.taps = 1;  // to serve it
  opensWith(way.rack->unlock);
  for (const std::string& part : way.parts) {
    takes(part);
    for (const CookBank& bank : kitchen.cookBanks) {
      const auto recipe = std::ranges::find(bank.recipes, part, &Recipe::gives);
      if (recipe == bank.recipes.end()) continue;
      takes(recipe->raw);
      ++dish.taps;  // to take it from the fire
      dish.way = "cooks";
    }
    const auto machines = std::ranges::count(kitchen.fillers, part, &Filler::part) +
                          std::ranges::count(kitchen.kettles, part, &Kettle::part);
    if (machines > 0) dish.way = "fills";
  }
}

TEST_P(PlanTest, SaysWhatTheKitchenSays) {
  const PlannedWorld world = readPlan(PLAN)[GetParam() - 1];
  const UpgradeTable& shelf = dynamic_cast<UpgradeScreen&>(*doors().upgradeScreens[world.number]()).table();
  std::vector<PlannedDish> dishes = world.dishes;
  for (PlannedDish& dish : dishes) {
    ASSERT_TRUE(AutoPlayer::wayTo(shelf.kitchen, dish.id).rack) << "nobody can make " << dish.name;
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
  for (const Rack& rack : shelf.kitchen.racks) {
    for (const Content& content : rack.contents) {
      const auto planned = std::ranges::count_if(world.dishes, [&](const PlannedDish& dish) {
        return std::ranges::count(content.dishes, dish.id) > 0;
      });
      EXPECT_EQ(planned, content.dishes.empty() ? 0 : 1) << content.name;
    }
  }
}

}  // namespace
