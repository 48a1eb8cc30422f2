/*
 * Works out from a kitchen's table how a dish is made and what that takes. A dish leads to a
 * station and a way of foods and parts; effortOf() then follows each part to its source or,
 * through giverOf() and wayTo(), to the station that makes it. Ways hold pointers into the table,
 * which must outlive them.
 */
#include "tests/Ways.h"

#include <algorithm>
#include <deque>

Way wayTo(const Station& station, const std::string& food) {
  if (station.alone) {
    const auto made = std::ranges::find(station.foods, food, &Food::name);
    return made == station.foods.end() ? Way{} : Way{&station, {&station.foods.front(), &*made}, {}};
  }
  std::deque<Way> ways{{&station, {&station.foods.front()}, {}}};
  // Ways wait in order of length, so the first one that ends with the food is a shortest one.
  for (; !ways.empty(); ways.pop_front()) {
    const Way way = ways.front();
    if (way.foods.back()->name == food) return way;
    for (const Food& next : station.foods) {
      const auto fits = std::ranges::find(next.made, way.foods.back()->name, &Making::onto);
      // A food that is already on the way isn't added again, otherwise foods made from each other
      // would keep the search going forever.
      if (fits == next.made.end() || std::ranges::count(way.foods, &next)) continue;
      Way longer = way;
      longer.foods.push_back(&next);
      longer.parts.push_back(fits->part);
      ways.push_back(std::move(longer));
    }
  }
  return {};
}

Way wayTo(const KitchenTable& table, int dish) {
  for (const Station& station : table.stations) {
    for (const Food& food : station.foods) {
      if (station.feeds.empty() && std::ranges::count(food.dishes, dish)) return wayTo(station, food.name);
    }
  }
  return {};
}

const Station* giverOf(const KitchenTable& table, const std::string& part, const Station& to) {
  const auto gives = [&](const Station& station) {
    return station.feeds == to.name && std::ranges::count(station.foods, part, &Food::name);
  };
  const auto found = std::ranges::find_if(table.stations, gives);
  return found == table.stations.end() ? nullptr : &*found;
}

Effort effortOf(const KitchenTable& table, const Way& way) {
  if (!way.station) return {.possible = false};
  const Station& station = *way.station;
  // All parts are needed, so the latest level counts, while taps add up: an empty place and two
  // parts from sources take 1 + 2 = 3.
  Effort all{.from = table.levelOf(station.unlock), .taps = station.alone ? 0 : 1, .fills = station.alone};
  all.cooks = !station.alone && station.tellsTime();
  for (const std::string& part : way.parts) {
    const auto source = std::ranges::find(table.sources, part, &Source::part);
    if (source != table.sources.end()) {
      all.from = std::max(all.from, table.levelOf(source->unlock));
      ++all.taps;
      continue;
    }
    const Station* giver = giverOf(table, part, station);
    // This recursion ends only if stations don't feed each other in a circle.
    const Effort one = giver ? effortOf(table, wayTo(*giver, part)) : Effort{.possible = false};
    all.from = std::max(all.from, one.from);
    all.taps += one.taps;
    all.cooks = all.cooks || one.cooks;
    all.fills = all.fills || one.fills;
    all.possible = all.possible && one.possible;
  }
  return all;
}
