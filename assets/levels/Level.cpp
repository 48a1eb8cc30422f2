#include "assets/levels/Level.h"

#include <algorithm>
#include <cmath>
#include <map>

namespace {

using Goal = Level::Goal;
using Twist = Level::Twist;

// ---- What the levels are like -----------------------------------------------------------------------------

constexpr int FirstBusyWorld = 8;     // from here on more people come, and the clock is longer
constexpr int MoreCustomers = 6;
constexpr double Shares[] = {0.6, 0.72, 0.85};  // of a steady player's earnings that win tiers 1, 2 and 3
constexpr double Combos = 1.15;  // what quick serving adds to the price of dishes
constexpr int MostCustomers = 54;

/// Neighbouring levels ask for different things and are visited by different people: one row for each last digit of
/// a level, from 0.
struct Character {
  Goal goals[3];       // by tier
  double appetite = 0;  // how much larger orders are than usual
  Twist twist = Twist::None;
  int twistFrom = 1;  // the first tier that has it
};
constexpr Character Characters[] = {
    {{Goal::Thumbs, Goal::Coins, Goal::Coins}, 0, Twist::Clock, 2},
    {{Goal::Coins, Goal::Dishes, Goal::Thumbs}},
    {{Goal::Dishes, Goal::Coins, Goal::Dishes}, 0.3},
    {{Goal::Coins, Goal::Dishes, Goal::Thumbs}},
    {{Goal::Thumbs, Goal::Coins, Goal::Dishes}, -0.3, Twist::NoBurning, 3},
    {{Goal::Coins, Goal::Dishes, Goal::Thumbs}, 0, Twist::Clock},
    {{Goal::Dishes, Goal::Coins, Goal::Dishes}, 0.3, Twist::NoBurning},
    {{Goal::Thumbs, Goal::Dishes, Goal::Coins}, -0.3, Twist::Clock},
    {{Goal::Coins, Goal::Coins, Goal::Thumbs}, 0, Twist::NoDustbin, 2},
    {{Goal::Dishes, Goal::Dishes, Goal::Dishes}, 0, Twist::NoLostCustomer},
};

/// First customers that a lesson or a hint counts on, always on tier 1.
const std::map<int, std::vector<std::vector<int>>> LessonOrders = {
    {1, {{1}, {6}}},   {3, {{2}}},       {5, {{3}}},       {7, {{4}}},        {8, {{5}}},
    {11, {{2}, {1}}},  {12, {{2}}},      {13, {{5}}},      {14, {{2, 5, 1}}}, {15, {{3}}},
    {17, {{6}}},       {20, {{4, 6, 1}}}, {241, {{1}, {6, 9}}}, {331, {{1}, {5}}}, {361, {{5}, {1, 9}}},
};

/// Asks for many coins, to make the player think of the Double Coin booster.
constexpr int CoinLessonLevel = 23;

// ---- How a level is made from that ------------------------------------------------------------------------

/// Where a tier stands in its world, and what is on the menu there.
struct Place {
  Place(const PlannedWorld& world, int level, int tier) : world(world), level(level), tier(tier), number(level - world.firstLevel + 1) {
    for (const PlannedDish& dish : world.dishes) {
      if (dish.from <= level) menu.push_back(&dish);
    }
  }

  bool hasLesson() const { return tier == 1 && !lessonOrders(level).empty(); }
  bool bringsDish() const {
    return tier == 1 && std::ranges::any_of(menu, [&](const PlannedDish* dish) { return dish->from == level; });
  }
  int extra() const { return world.number >= FirstBusyWorld ? MoreCustomers : 0; }

  const PlannedWorld& world;
  int level;
  int tier;
  int number;  // in the world, from 1
  std::vector<const PlannedDish*> menu;
};

Twist twistOf(const Place& place) {
  const Character& character = Characters[place.level % 10];
  if (place.world.number == 1 || place.hasLesson() || place.tier < character.twistFrom) return Twist::None;
  const bool noClock = place.world.number == 2 || place.number == 1 || place.bringsDish();
  return character.twist == Twist::Clock && noClock ? Twist::None : character.twist;
}

/// How many dishes a customer orders, on average.
double orderSizeOf(const Place& place, const Level& level) {
  if (level.twist == Twist::NoLostCustomer) return 1;
  const double through = static_cast<double>(place.number - 1) / (place.world.levels - 1);
  return std::max(1.0, 1.15 + 0.5 * through + 0.12 * (place.tier - 1) + Characters[place.level % 10].appetite);
}

int customersOf(const Place& place, const Level& level) {
  const int later = 2 * (place.tier - 1) + place.extra();
  if (level.twist == Twist::Clock) return std::min(MostCustomers, static_cast<int>(std::ceil((level.seconds + 30) / 2.5)) + 2);
  if (level.twist == Twist::NoLostCustomer) return 12 + place.number / 3 + later;
  const int usual = place.world.number == 1 ? 9 + place.number : (place.world.number == 2 ? 13 : 16) + place.number / 2;
  // The hungrier they are, the fewer come.
  const double size = orderSizeOf(place, level);
  return static_cast<int>((usual + later) * (size - Characters[place.level % 10].appetite) / size);
}

/// Deals the dishes out, so that every station has its share of the work.
class Menu {
 public:
  Menu(const Place& place, bool easy) {
    for (const PlannedDish* dish : place.menu) {
      auto station = std::ranges::find(stations_, dish->station, &Station::name);
      if (station == stations_.end()) {
        const double weight = easy ? 1 : dish->way == "cooks" ? 3 : dish->way == "fills" ? 2 : 1;
        station = stations_.insert(station, {.name = dish->station, .weight = weight});
      } else if (easy && dish->taps > station->dishes.front()->taps + 1) {
        continue;  // where nobody may be lost, only quick dishes are asked for
      }
      const bool fresh = place.tier == 1 && dish->from == place.level && !station->dishes.empty();
      (fresh ? station->fresh : station->dishes).push_back(dish);
    }
  }

  /// An order of so many dishes, each from another station.
  std::vector<int> order(size_t size) {
    std::vector<Station*> left;
    for (Station& station : stations_) left.push_back(&station);
    std::vector<int> dishes;
    while (dishes.size() < size && !left.empty()) {
      const auto next = std::ranges::min_element(left, {}, &Station::load);
      dishes.push_back((*next)->next());
      left.erase(next);
    }
    return dishes;
  }

 private:
  struct Station {
    std::string name;
    double weight = 1;
    std::vector<const PlannedDish*> dishes{};
    std::vector<const PlannedDish*> fresh{};  // the player has just learned them, and makes them every second time
    int given = 0;

    double load() const { return given / weight; }
    int next() {
      const int turn = fresh.empty() ? given : given / 2;
      const auto& choice = fresh.empty() || given % 2 == 1 ? dishes : fresh;
      ++given;
      return choice[turn % choice.size()]->id;
    }
  };

  std::vector<Station> stations_;
};

std::vector<std::vector<int>> ordersOf(const Place& place, const Level& level) {
  const double size = orderSizeOf(place, level);
  Menu menu(place, level.twist == Twist::NoLostCustomer);
  std::vector<std::vector<int>> orders;
  if (place.hasLesson()) orders = lessonOrders(place.level);
  for (int customer = static_cast<int>(orders.size()) + 1; customer <= customersOf(place, level); ++customer) {
    orders.push_back(menu.order(static_cast<size_t>(std::floor(customer * size) - std::floor((customer - 1) * size))));
  }
  return orders;
}

/// How much of the goal a steady player reaches, with the equipment that one usually has by then.
double steadyEarnings(const Place& place, const Level& level) {
  double items = 0;
  double taps = 0;
  double coins = 0;
  double fullCoins = 0;
  for (const std::vector<int>& order : level.orders) {
    for (int id : order) {
      const PlannedDish& dish = **std::ranges::find(place.menu, id, &PlannedDish::id);
      ++items;
      taps += dish.taps;
      coins += dish.coins;
      fullCoins += dish.fullCoins;
    }
  }
  taps /= items;
  const double orderSize = items / static_cast<double>(level.orders.size());
  const double levelsDone = place.tier == 1 ? place.number - 1 : (place.number + 9) / 10 * 10;
  const double equipment = (place.world.number < FirstBusyWorld ? 0.5 : 0.33) * levelsDone / place.world.levels;
  const double perItem = (coins + equipment * (fullCoins - coins)) / items;
  const double served = level.twist == Twist::Clock ? std::min(items, (level.seconds - 6) / std::max(0.7 + 0.8 * taps, 4 / orderSize)) : items;
  const double happy = std::min(1.0, 1.9 / taps);  // the share of customers who get everything in good time
  switch (level.goal) {
    case Goal::Dishes: return served;
    case Goal::Thumbs: return served / orderSize * happy;
    default: return served * (Combos * perItem + happy * (1 + orderSize) / orderSize);
  }
}

int targetOf(const Place& place, const Level& level) {
  if (level.twist == Twist::NoLostCustomer) return static_cast<int>(0.9 * static_cast<double>(level.orders.size()));
  const double share = Shares[place.level == CoinLessonLevel ? 2 : place.tier - 1];
  const int target = static_cast<int>(share * steadyEarnings(place, level));
  return std::max(1, level.goal == Goal::Coins ? target / 5 * 5 : target);
}

/// The tier of a level whose win brings the cap.
int capTier(int level) {
  constexpr const char* First = "111112123312223223223122322322";     // levels 1 to 30
  constexpr const char* IceCream = "212123232322332333221223323322";  // 61 to 90
  constexpr const char* Usual = "111221232312221312212222123232";     // every other thirty
  if (level == 466) return 2;
  const char* tiers = level <= 30 ? First : level > 60 && level <= 90 ? IceCream : Usual;
  return tiers[(level - 1) % 30] - '0';
}

}  // namespace

std::vector<std::vector<int>> lessonOrders(int level) {
  const auto lesson = LessonOrders.find(level);
  return lesson == LessonOrders.end() ? std::vector<std::vector<int>>{} : lesson->second;
}

Level designLevel(const PlannedWorld& world, int level, int tier) {
  const Place place(world, level, tier);
  Level result{.level = level, .tier = tier, .goal = Characters[level % 10].goals[tier - 1], .twist = twistOf(place), .hasCap = capTier(level) == tier};
  if (result.twist == Twist::Clock) result.seconds = 70 + 10 * ((place.number - 1) / 10) + 10 * (tier - 1) + (place.extra() ? 10 : 0);
  result.orders = ordersOf(place, result);
  result.target = targetOf(place, result);
  return result;
}
