#include "assets/levels/Design.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <optional>
#include <random>

namespace {

using Goal = Level::Goal;
using Twist = Level::Twist;

constexpr int FirstBusyWorld = 8;  // from this world on, more customers come and the clock runs longer
constexpr int MoreCustomers = 6;
constexpr int MostCustomers = 54;
constexpr int MostWithoutClock = 44;  // more would take too long
constexpr size_t LargestOrder = 3;

/// The position of a tier in its world, and the dishes on its menu.
struct Place {
  Place(const PlannedWorld& world, int level, int tier)
      : world(world), level(level), tier(tier), levelInWorld(level - world.firstLevel + 1) {
    std::vector<const PlannedDish*> handedOut;
    for (const PlannedDish& dish : world.dishes) {
      if (dish.from <= level) (dish.method == "hands" ? handedOut : menu).push_back(&dish);
    }
    if (handedOut.empty()) return;
    // These dishes share a plate, which would be blocked if it were filled in advance with the wrong one. So each level
    // sells only one of them, in turn, starting with the newest.
    const size_t days = handedOut.size() - 1 + level - handedOut.back()->from;
    menu.push_back(handedOut[days % handedOut.size()]);
  }

  bool hasLesson() const { return tier == 1 && !lessonOrders(level).empty(); }
  bool bringsDish() const {
    return tier == 1 && std::ranges::any_of(menu, [&](const PlannedDish* dish) { return dish->from == level; });
  }
  /// Returns whether every dish has to be cooked. Without a machine, all customers wait for the same few pans.
  bool onlyPans() const {
    return std::ranges::all_of(menu, [](const PlannedDish* dish) { return dish->method == "cooks"; });
  }
  /// Returns whether even the plain dishes need many taps.
  bool laborious() const {
    std::map<std::string, int> taps;
    for (const PlannedDish* dish : menu) taps.emplace(dish->station, dish->taps);
    double sum = 0;
    for (const auto& [station, count] : taps) sum += count;
    return sum > 3.2 * static_cast<double>(taps.size());
  }
  int extraCustomers() const { return world.number >= FirstBusyWorld ? MoreCustomers : 0; }

  const PlannedWorld& world;
  int level;
  int tier;
  int levelInWorld;  // from 1
  std::vector<const PlannedDish*> menu;
};

Twist twistOf(const Place& place) {
  const Character& character = characterOf(place.level);
  if (place.world.number == 1 || place.hasLesson() || place.tier < character.twistFrom) return Twist::None;
  // Where every dish needs many taps, and early in the game, some customers are bound to be lost. In world 2 only the
  // lesson forbids it, because it introduces a booster that helps.
  const bool tooEarly = place.world.number == 2 && (place.level != CustomerLessonLevel || place.tier > 1);
  if (character.twist == Twist::NoLostCustomer && (place.laborious() || tooEarly)) return Twist::NoBurning;
  const bool noClock = place.world.number == 2 || place.levelInWorld == 1 || place.bringsDish();
  return character.twist == Twist::Clock && noClock ? Twist::None : character.twist;
}

/// Returns how many dishes a customer orders on average.
double orderSizeOf(const Place& place, const Level& level) {
  if (level.twist == Twist::NoLostCustomer) return 1;
  const double progress = static_cast<double>(place.levelInWorld - 1) / (place.world.levels - 1);
  return std::max(1.0, 1.15 + 0.5 * progress + 0.12 * (place.tier - 1) + characterOf(place.level).appetite);
}

int customersOf(const Place& place, const Level& level) {
  const int later = 2 * (place.tier - 1) + place.extraCustomers();
  if (level.twist == Twist::Clock) {  // enough for the quickest player, even with the seconds that can be bought
    return std::min(MostCustomers, static_cast<int>(std::ceil((level.seconds + 30) / 2.5)) + 2);
  }
  if (level.twist == Twist::NoLostCustomer) {
    const int few = place.world.number == 2 ? 6 : 9;  // in world 2 the player is still learning
    return static_cast<int>((few + place.levelInWorld / 3 + 2 * (place.tier - 1)) * (place.onlyPans() ? 0.75 : 1));
  }
  const int usual =
      place.world.number == 1 ? 9 + place.levelInWorld : (place.world.number == 2 ? 13 : 16) + place.levelInWorld / 2;
  // The hungrier they are, the fewer come.
  const double size = orderSizeOf(place, level);
  const double fewer = place.laborious() ? 0.85 : 1;
  const double customers = (usual + later) * fewer * (size - characterOf(place.level).appetite) / size;
  return std::min(MostWithoutClock, static_cast<int>(customers));
}

/// Chooses the dishes that are ordered, so that every station gets its share of the work.
class Menu {
 public:
  Menu(const Place& place, bool easy) {
    for (const PlannedDish* dish : place.menu) {
      auto station = std::ranges::find(stations_, dish->station, &Station::name);
      if (station == stations_.end()) {
        const double weight = easy ? 1 : dish->method == "cooks" ? 3 : dish->method == "fills" ? 2 : 1;
        station = stations_.insert(station, {.name = dish->station, .weight = weight});
      } else if (easy && dish->taps > station->dishes.front()->taps + 1) {
        continue;  // where no customer may be lost, only quick dishes are ordered
      }
      const bool isNew = place.tier == 1 && dish->from == place.level && !station->dishes.empty();
      (isNew ? station->newDishes : station->dishes).push_back(dish);
    }
    // Each level favors a different station.
    if (!easy) stations_[place.level % stations_.size()].weight *= 1.4;
  }

  /// Returns an order of up to `size` dishes, each from a different station.
  std::vector<int> order(size_t size) {
    std::vector<Station*> unused;
    for (Station& station : stations_) unused.push_back(&station);
    std::vector<int> dishes;
    while (dishes.size() < size && !unused.empty()) {
      const auto next = std::ranges::min_element(unused, {}, &Station::load);
      dishes.push_back((*next)->next());
      unused.erase(next);
    }
    return dishes;
  }

 private:
  struct Station {
    std::string name;
    double weight = 1;
    std::vector<const PlannedDish*> dishes;
    std::vector<const PlannedDish*> newDishes;  // ordered every second time
    int orderCount = 0;

    double load() const { return orderCount / weight; }
    int next() {
      const int turn = newDishes.empty() ? orderCount : orderCount / 2;
      const auto& choice = newDishes.empty() || orderCount % 2 == 1 ? dishes : newDishes;
      ++orderCount;
      return choice[turn % choice.size()]->id;
    }
  };

  std::vector<Station> stations_;
};

/// Returns what each customer orders, from the first to the last.
std::vector<std::vector<int>> ordersOf(const Place& place, const Level& level) {
  const size_t customers = customersOf(place, level);
  std::mt19937 random(place.level * 10 + place.tier);  // the same in every build
  const auto randomBelow = [&](size_t count) { return random() % count; };

  std::vector<size_t> sizes(customers, 1);
  const int more = static_cast<int>((orderSizeOf(place, level) - 1) * static_cast<double>(customers));
  for (int i = 0; i < more; ++i) {
    size_t& size = sizes[randomBelow(customers)];
    size = std::min(LargestOrder, size + 1);
  }

  std::vector<std::vector<int>> orders;
  if (place.hasLesson()) orders = lessonOrders(place.level);
  const size_t guided = orders.size();
  Menu menu(place, level.twist == Twist::NoLostCustomer);
  while (orders.size() < customers) orders.push_back(menu.order(sizes[orders.size()]));
  // The menu cycles through the stations, so shuffle the customers a little. Where none may be lost, keep the cycle:
  // three in a row who want the same dish would wait too long for a single pan.
  if (level.twist == Twist::NoLostCustomer) return orders;
  for (size_t i = guided; i < customers; ++i) {
    std::swap(orders[i], orders[i + randomBelow(std::min<size_t>(4, customers - i))]);
  }
  return orders;
}

/// Returns how much of a goal the tier asks for.
int targetOf(const Place& place, const Level& level, Goal goal) {
  if (level.twist == Twist::NoLostCustomer && goal == Goal::Dishes) {
    return static_cast<int>(0.9 * static_cast<double>(level.orders.size()));
  }
  const double difficulty = place.level == CoinLessonLevel
                                ? CoinLessonDifficulty
                                : difficultyOf(place.world.number, place.levelInWorld, place.tier);
  const Reached& reached = place.world.reached[place.levelInWorld - 1][place.tier - 1];
  const int target = static_cast<int>(amountToWin(goal, difficulty, reached, onMainPath(place.level, place.tier)));
  return std::max(1, goal == Goal::Coins ? target / 10 * 10 : target);
}

/// Returns the goal that suits the level, unless the previous level has the same goal or too few thumbs can be earned.
/// In that case it returns another one, preferably not the one that suits the next level.
Goal goalOf(const Place& place, const Level& level, std::optional<Goal> previous) {
  constexpr int FewestThumbs = 3;
  constexpr int Forbidden = 3;
  const Goal suits = characterOf(place.level).goals[place.tier - 1];
  const Goal suitsNext = characterOf(place.level + 1).goals[place.tier - 1];
  const auto penalty = [&](Goal goal) {
    if (goal == previous || (goal == Goal::Thumbs && targetOf(place, level, goal) < FewestThumbs)) return Forbidden;
    return goal == suits ? 0 : goal == suitsNext ? 2 : 1;
  };
  constexpr Goal All[] = {Goal::Coins, Goal::Dishes, Goal::Thumbs};
  return *std::ranges::min_element(All, {}, penalty);
}

Level designLevel(const Place& place, std::optional<Goal> previous) {
  Level level{.level = place.level, .tier = place.tier, .twist = twistOf(place)};
  level.hasCap = tierWithCap(place.level) == place.tier;
  if (level.twist == Twist::Clock) {
    const int block = (place.levelInWorld - 1) / 10;
    level.seconds = 70 + 10 * block + 10 * (place.tier - 1) + (place.extraCustomers() > 0 ? 10 : 0);
  }
  level.orders = ordersOf(place, level);
  level.goal = goalOf(place, level, previous);
  level.target = targetOf(place, level, level.goal);
  return level;
}

}  // namespace

std::vector<Level> designLevels(const std::vector<PlannedWorld>& worlds) {
  std::vector<Level> levels;
  std::array<std::optional<Goal>, 3> previous;  // by tier
  for (const PlannedWorld& world : worlds) {
    for (int level = world.firstLevel; level < world.firstLevel + world.levels; ++level) {
      for (int tier = 1; tier <= 3; ++tier) {
        levels.push_back(designLevel({world, level, tier}, previous[tier - 1]));
        previous[tier - 1] = levels.back().goal;
      }
    }
  }
  return levels;
}
