/*
 * Searches the kitchen's table for the shortest way to make a dish, then adds up the taps and
 * unlock levels that it takes. A dish is traced to a station that feeds no other, and a
 * breadth-first search over that station's foods yields the parts. effortOf follows each part to a
 * source or to a supplying station, and calls itself for the latter, so suppliers must not depend
 * on each other in a circle.
 */
#include "tests/Preparation.h"

#include <algorithm>
#include <deque>

Preparation preparationOf(const Station& station, const std::string& food) {
  if (station.automatic) {
    const auto made = std::ranges::find(station.foods, food, &Food::name);
    return made == station.foods.end() ? Preparation{} : Preparation{&station, {&station.foods.front(), &*made}, {}};
  }
  // The first food is the empty place. Shorter candidates come first in the queue, so the first
  // one that ends in the food is a shortest one.
  std::deque<Preparation> candidates{{&station, {&station.foods.front()}, {}}};
  for (; !candidates.empty(); candidates.pop_front()) {
    const Preparation preparation = candidates.front();
    if (preparation.foods.back()->name == food) return preparation;
    for (const Food& next : station.foods) {
      const auto fits = std::ranges::find(next.made, preparation.foods.back()->name, &Making::onto);
      // No food may occur twice in a chain, or foods that turn into each other would keep the
      // search going forever.
      if (fits == next.made.end() || std::ranges::count(preparation.foods, &next)) continue;
      Preparation longer = preparation;
      longer.foods.push_back(&next);
      longer.parts.push_back(fits->part);
      candidates.push_back(std::move(longer));
    }
  }
  return {};
}

Preparation preparationOf(const KitchenTable& table, int dish) {
  for (const Station& station : table.stations) {
    for (const Food& food : station.foods) {
      if (station.feeds.empty() && std::ranges::count(food.dishes, dish)) return preparationOf(station, food.name);
    }
  }
  return {};
}

const Station* supplierOf(const KitchenTable& table, const std::string& part, const Station& to) {
  const auto gives = [&](const Station& station) {
    return station.feeds == to.name && std::ranges::count(station.foods, part, &Food::name);
  };
  const auto found = std::ranges::find_if(table.stations, gives);
  return found == table.stations.end() ? nullptr : &*found;
}

Effort effortOf(const KitchenTable& table, const Preparation& preparation) {
  if (!preparation.station) return {.possible = false};
  const Station& station = *preparation.station;
  // With two parts from sources, a station that isn't automatic comes to 1 + 2 = 3 taps.
  Effort all{.from = table.levelOf(station.unlock), .taps = station.automatic ? 0 : 1, .fills = station.automatic};
  all.cooks = !station.automatic && station.hasCookingTime();
  for (const std::string& part : preparation.parts) {
    const auto source = std::ranges::find(table.sources, part, &Source::part);
    if (source != table.sources.end()) {
      all.from = std::max(all.from, table.levelOf(source->unlock));
      ++all.taps;
      continue;
    }
    const Station* supplier = supplierOf(table, part, station);
    const Effort one = supplier ? effortOf(table, preparationOf(*supplier, part)) : Effort{.possible = false};
    // Everything must be unlocked, so the latest level counts.
    all.from = std::max(all.from, one.from);
    all.taps += one.taps;
    all.cooks = all.cooks || one.cooks;
    all.fills = all.fills || one.fills;
    all.possible = all.possible && one.possible;
  }
  return all;
}
