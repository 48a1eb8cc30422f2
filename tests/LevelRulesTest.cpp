/*
 * Checks the level file against the design rules of the game. The test walks through the worlds of
 * the plan, joins each level and tier with its entry from the level file in a Tier, and hands that
 * to the table of rules. A rule pairs a predicate with the words that complete its failure
 * message, so a new rule needs just one more row.
 */
#include <algorithm>
#include <span>

#include "app/LevelData.h"
#include "assets/levels/Design.h"
#include "tests/GameTest.h"

namespace {

/// A tier from the level file, and its place in the world.
struct Tier {
  // World and entry are references, so a Tier must not outlive the plan it was made from.
  const PlannedWorld& world;
  int level;
  int tier;
  const LevelEntry& entry;

  // Counts from 1: the first level of a world has place 1.
  int place() const { return level - world.firstLevel + 1; }
  int customers() const { return entry.TotalCustomer; }
  // Adds up flags, so the result is the number of special rules, from 0 to 3. The clock isn't
  // among them.
  int rules() const { return entry.UseBurn + entry.UseDustbin + entry.DontloseCustomer; }
  bool lesson() const { return tier == 1 && !lessonOrders(level).empty(); }
  // A dish is new on the first tier of its level only; on tiers 2 and 3 it already counts as
  // known.
  bool brings(const PlannedDish& dish) const { return tier == 1 && dish.from == level; }
  bool bringsAny() const {
    return std::ranges::any_of(world.dishes, [this](const PlannedDish& dish) { return brings(dish); });
  }

  // Compares the first customers with the wanted orders, item by item and in sequence, and ignores
  // the customers after them. The entry must have at least as many customers as there are wanted
  // orders.
  bool beginsWith(const std::vector<std::vector<int>>& orders) const {
    const auto same = [](const std::vector<int>& wanted, const Order& order) {
      return std::ranges::equal(wanted, std::span(order.items).first(order.size));
    };
    return std::ranges::equal(orders, std::span(entry.customers).first(orders.size()), same);
  }

  // Counts single items, not customers, over all orders. An id of 0 counts every item.
  int ordered(int id = 0) const {
    int count = 0;
    for (const Order& order : entry.customers) {
      for (int item = 0; item < order.size; ++item) count += id == 0 || order.items[item] == id;
    }
    return count;
  }
  // Leaves out dishes that the plan brings at a later level. If one of those is ordered, this sum
  // falls short of ordered(), which is how the rule about the menu notices it.
  int orderedFromMenu() const {
    int count = 0;
    for (const PlannedDish& dish : world.dishes) count += dish.from <= level ? ordered(dish.id) : 0;
    return count;
  }
};

// The predicates are plain function pointers, so their lambdas can't capture anything and see
// nothing but the Tier.
constexpr struct {
  const char* says;
  bool (*holds)(const Tier&);
} Rules[] = {
    {"has one goal", [](const Tier& t) { return !t.entry.SmileyAvailble || !t.entry.TotalDishAvailable; }},
    {"has a different goal than the level before", [](const Tier& t) {
       // Compares the same tier of both levels. Level 1 has none before it.
       return t.level == 1 || t.entry.goal() != levelEntry(t.level - 1, t.tier).goal();
     }},
    {"asks for coins where the player learns to double them", [](const Tier& t) {
       return t.level != CoinLessonLevel || t.tier > 1 || t.entry.goal() == Goal::Coins;
     }},
    {"can be won", [](const Tier& t) {
       // Dishes are limited by the items ordered, thumbs by the customers: 12 thumbs from 10
       // customers would break the rule. A coin goal passes unchecked, as these counts say nothing
       // about prices.
       const int most = t.entry.goal() == Goal::Dishes ? t.ordered() : t.customers();
       return t.entry.goal() == Goal::Coins || t.entry.TotalGetCoin <= most;
     }},
    {"asks for more than a thumb or two", [](const Tier& t) {
       return t.entry.goal() != Goal::Thumbs || t.entry.TotalGetCoin > 2;
     }},
    {"has at least three customers, but no more than its kitchen holds", [](const Tier& t) {
       return t.customers() >= 3 && t.customers() <= (t.level <= 30 ? 29 : 54);
     }},
    {"orders only what can be made by then", [](const Tier& t) { return t.orderedFromMenu() == t.ordered(); }},
    {"orders the dishes that it brings", [](const Tier& t) {
       return std::ranges::all_of(t.world.dishes, [&](const PlannedDish& dish) {
         return !t.brings(dish) || t.ordered(dish.id) >= 3;
       });
     }},
    {"orders at most one dish that is just handed out, as these share a plate", [](const Tier& t) {
       return std::ranges::count_if(t.world.dishes, [&](const PlannedDish& dish) {
         return dish.method == "hands" && t.ordered(dish.id) > 0;
       }) <= 1;
     }},
    {"begins with the orders that its lesson needs", [](const Tier& t) {
       return !t.lesson() || t.beginsWith(lessonOrders(t.level));
     }},
    {"has one twist at most, and none with a lesson or in world 1", [](const Tier& t) {
       // The clock counts as a twist like the three special rules. The limit is 0 with a lesson or
       // in world 1, and 1 elsewhere.
       return t.rules() + t.entry.TimeAvailable <= (t.lesson() || t.world.number == 1 ? 0 : 1);
     }},
    {"forbids the dustbin only when players know it", [](const Tier& t) {
       return !t.entry.UseDustbin || (t.tier > 1 && t.place() >= 8);
     }},
    {"has no clock where the player learns something", [](const Tier& t) {
       return !t.entry.TimeAvailable || (t.world.number > 2 && t.place() > 1 && !t.bringsAny());
     }},
    {"keeps customers coming while the clock runs", [](const Tier& t) {
       constexpr float Quickest = 2.5f;  // seconds for a customer
       constexpr int Extra = 30;         // seconds that can be bought
       // With 60 seconds on the clock, (60 + 30) / 2.5 asks for 36 customers. From 105 seconds on
       // the demand stays at 54, the most that a kitchen may have by the rule above.
       const float needed = static_cast<float>(t.entry.TotalTime + Extra) / Quickest;
       return !t.entry.TimeAvailable || static_cast<float>(t.customers()) >= std::min(54.0f, needed);
     }},
};

class LevelRulesTest : public GameTest {};

TEST_F(LevelRulesTest, EveryTierKeepsAllRules) {
  for (const PlannedWorld& world : readPlan(PLAN)) {
    for (int level = world.firstLevel; level < world.firstLevel + world.levels; ++level) {
      for (int tier = 1; tier <= Tiers; ++tier) {
        const Tier one{world, level, tier, levelEntry(level, tier)};
        for (const auto& rule : Rules) {
          // An expectation doesn't stop the loops, so one run reports all broken rules of all
          // levels.
          EXPECT_TRUE(rule.holds(one)) << "Not true: level " << level << "-" << tier << " " << rule.says << ".";
        }
      }
    }
  }
}

}  // namespace
