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
constexpr double Shares[] = {0.55, 0.68, 0.80};  // of a steady player's earnings that win tiers 1, 2 and 3
constexpr double ServedShare = 0.93;  // of all items; some customers always leave
constexpr int MostCustomers = 54;

/// Neighbouring levels ask for different things: one row for each last digit of a level, from 0.
struct Character {
  Goal goals[3];  // by tier
  Twist twist = Twist::None;
  int twistFrom = 1;  // the first tier that has it
};
constexpr Character Characters[] = {
    {{Goal::Coins, Goal::Coins, Goal::Coins}, Twist::Clock, 2},
    {{Goal::Coins, Goal::Dishes, Goal::Thumbs}},
    {{Goal::Dishes, Goal::Coins, Goal::Thumbs}},
    {{Goal::Coins, Goal::Thumbs, Goal::Dishes}},
    {{Goal::Thumbs, Goal::Coins, Goal::Dishes}, Twist::NoBurning, 3},
    {{Goal::Coins, Goal::Coins, Goal::Coins}, Twist::Clock},
    {{Goal::Dishes, Goal::Coins, Goal::Coins}, Twist::NoBurning},
    {{Goal::Dishes, Goal::Thumbs, Goal::Coins}, Twist::Clock},
    {{Goal::Thumbs, Goal::Dishes, Goal::Coins}, Twist::NoDustbin, 2},
    {{Goal::Dishes, Goal::Dishes, Goal::Dishes}, Twist::NoLostCustomer},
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

  bool hasLesson() const { return tier == 1 && LessonOrders.contains(level); }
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

int customersOf(const Place& place, const Level& level) {
  const int later = 2 * (place.tier - 1) + place.extra();
  if (level.twist == Twist::Clock) return std::min(MostCustomers, static_cast<int>(std::ceil((level.seconds + 30) / 2.5)) + 2);
  if (level.twist == Twist::NoLostCustomer) return 12 + place.number / 3 + later;
  if (place.world.number == 1) return 9 + place.number + later;
  return (place.world.number == 2 ? 13 : 16) + place.number / 2 + later;
}

/// Deals the dishes out, so that every station has its share of the work.
class Menu {
 public:
  Menu(const Place& place, bool easy) : place_(place) {
    for (const PlannedDish* dish : place.menu) {
      Station& station = stations_[dish->station];
      if (station.dishes.empty()) station.weight = easy ? 1 : dish->way == "cooks" ? 3 : dish->way == "fills" ? 2 : 1;
      // When nobody may be lost only quick dishes are asked for.
      if (!easy || station.dishes.empty() || dish->taps <= station.dishes.front()->taps + 1) station.dishes.push_back(dish);
    }
  }

  int next(const std::vector<std::string>& taken) {
    Station* best = nullptr;
    std::string name;
    for (auto& [station, state] : stations_) {
      if (std::ranges::count(taken, station)) continue;
      if (best && state.given * best->weight >= best->given * state.weight) continue;
      best = &state;
      name = station;
    }
    last_ = name;
    return pick(*best);
  }
  const std::string& lastStation() const { return last_; }
  size_t stations() const { return stations_.size(); }

 private:
  struct Station {
    std::vector<const PlannedDish*> dishes;
    int weight = 0;
    int given = 0;
    size_t turn = 0;
  };

  /// A station's dishes take turns; one that has just been learned comes every second time.
  int pick(Station& station) {
    ++station.given;
    const auto fresh = std::ranges::find(station.dishes, place_.level, &PlannedDish::from);
    const bool news = place_.tier == 1 && fresh != station.dishes.end() && station.dishes.size() > 1;
    if (news && (station.given % 2 == 1 || station.dishes.size() == 2)) return (*fresh)->id;
    return station.dishes[station.turn++ % station.dishes.size()]->id;
  }

  const Place& place_;
  std::map<std::string, Station> stations_;
  std::string last_;
};

std::vector<std::vector<int>> ordersOf(const Place& place, const Level& level) {
  const bool easy = level.twist == Twist::NoLostCustomer;
  const double through = static_cast<double>(place.number - 1) / (place.world.levels - 1);
  const double size = easy ? 1 : 1.15 + 0.5 * through + 0.12 * (place.tier - 1);
  Menu menu(place, easy);
  std::vector<std::vector<int>> orders;
  if (place.hasLesson()) orders = LessonOrders.at(place.level);
  for (int customer = static_cast<int>(orders.size()) + 1; customer <= customersOf(place, level); ++customer) {
    const int items = static_cast<int>(std::floor(customer * size) - std::floor((customer - 1) * size));
    std::vector<int> order;
    std::vector<std::string> taken;
    for (int i = 0; i < std::min<int>(items, static_cast<int>(menu.stations())); ++i) {
      order.push_back(menu.next(taken));
      taken.push_back(menu.lastStation());
    }
    orders.push_back(order);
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
  const double tippers = 0.95 - 0.1 * taps;
  double served = ServedShare * items;
  if (level.twist == Twist::Clock) served = std::min(served, (level.seconds - 6) / (std::max(0.9 * taps, 4 / orderSize) + 0.1));
  switch (level.goal) {
    case Goal::Dishes: return served;
    case Goal::Thumbs: return served * tippers / (ServedShare * orderSize);
    default: return served * (perItem + tippers * (1 + orderSize) / orderSize);
  }
}

int targetOf(const Place& place, const Level& level) {
  if (level.twist == Twist::NoLostCustomer) return static_cast<int>(0.9 * static_cast<double>(level.orders.size()));
  const double share = Shares[place.level == CoinLessonLevel ? 2 : place.tier - 1];
  const int target = static_cast<int>(share * steadyEarnings(place, level));
  return std::max(1, level.goal == Goal::Coins ? target / 5 * 5 : target);
}

}  // namespace

int capTier(int level) {
  constexpr const char* First = "111112123312223223223122322322";     // levels 1 to 30
  constexpr const char* IceCream = "212123232322332333221223323322";  // 61 to 90
  constexpr const char* Usual = "111221232312221312212222123232";     // every other thirty
  if (level == 466) return 2;
  const char* tiers = level <= 30 ? First : level > 60 && level <= 90 ? IceCream : Usual;
  return tiers[(level - 1) % 30] - '0';
}

Level designLevel(const PlannedWorld& world, int level, int tier) {
  const Place place(world, level, tier);
  Level result{.level = level, .tier = tier, .goal = Characters[level % 10].goals[tier - 1], .twist = twistOf(place), .hasCap = capTier(level) == tier};
  if (result.twist == Twist::Clock) result.seconds = 70 + 10 * ((place.number - 1) / 10) + 10 * (tier - 1) + (place.extra() ? 10 : 0);
  result.orders = ordersOf(place, result);
  result.target = targetOf(place, result);
  return result;
}
