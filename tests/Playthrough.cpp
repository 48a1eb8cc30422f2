/*
 * Lets an automatic, clumsy player work through levels and records how each one ends. `playLevel`
 * opens a kitchen and advances player and stage in step until a popup ends the level or nothing
 * changes for too long, then reads the till. `playWorld` plays a whole world this way and buys
 * upgrades after each level. Coins and upgrades stay in the shared game state, so a result depends
 * on what was played before.
 */
#include "tests/Playthrough.h"

#include <iostream>
#include <sstream>
#include <utility>

#include "app/GameState.h"
#include "assets/levels/Design.h"
#include "engine/Stage.h"
#include "popups/LevelComplete_Popup.h"
#include "popups/Pause_Screen_Popup.h"
#include "popups/SecondChance_Popup.h"
#include "shop/MainShopScreen.h"
#include "tests/Upgrades.h"

namespace {

constexpr float Frame = 1.0f / 20;  // coarse to save time, but fine enough for taps
constexpr float LongestWait = 240;  // seconds without a customer leaving, after which a level is stuck

/// Returns the popup that ends a level, won or lost, or null if the level still goes on.
const Popup* ending(const Kitchen& kitchen) {
  for (const auto& child : kitchen.children()) {
    if (dynamic_cast<const MainShopScreen*>(child.get())) continue;  // opened by a lesson, to give the first boosters
    if (dynamic_cast<const Pause_Screen_Popup*>(child.get())) continue;
    // Comes after the two exceptions, which would otherwise be taken for the end of the level.
    if (const auto* popup = dynamic_cast<const Popup*>(child.get())) return popup;
  }
  return nullptr;
}

/// Prints the state of a kitchen that is stuck.
void reportStuck(Kitchen& kitchen, const PlayResult& played) {
  std::ostringstream text;
  text << "Level " << played.level << ", tier " << played.tier << ", is stuck after " << played.seconds << " s: "
       << kitchen.customers().remaining() << " customers haven't left";
  for (const Customer* customer : kitchen.customers().active()) {
    text << "; seat " << customer->seat << " wants";
    for (int place = 0; place < 3; ++place) text << ' ' << customer->openDish(place);
    text << ", patience " << customer->patience();
  }
  for (const Place* place : kitchen.stations().places()) {
    if (place->phase() == Place::Phase::Free) continue;
    text << "; " << place->station.name << ' ' << place->number << " has " << place->food().name;
  }
  if (kitchen.guide().running()) text << "; a lesson is running";
  if (kitchen.paused()) text << "; it is paused";
  // The report is put together first and written in one piece, so that other output is less likely
  // to split it.
  std::cerr << text.str() + "\n";
}

// Buys the cheapest upgrade the player can afford until there is none. The search starts afresh
// after each purchase, since both the coins and the item's next price may have changed. With 500
// coins and prices of 200 and 400, the first purchase leaves 300, too few for the other item.
void buyUpgrades(const UpgradeTable& upgrades) {
  while (true) {
    const UpgradeItem* cheapest = nullptr;
    for (const UpgradeItem& item : upgrades.items) {
      if (item.complete() || item.locked() || item.price() > game().TotalCoin) continue;
      if (!cheapest || item.price() < cheapest->price()) cheapest = &item;
    }
    if (!cheapest) return;
    game().TotalCoin -= cheapest->cost();
    cheapest->upgrade();
  }
}

}  // namespace

PlayResult playLevel(int level, int tier, const Skill& skill, std::span<const Mistake> mistakes) {
  game().SelectedLevel = level;
  game().SelectedSubLevel = tier;
  stage().replace(doors().kitchens[worldOf(level)]());
  // A new scene takes over at the end of a frame, so a frame of no length brings the kitchen in
  // before it is looked up.
  stage().play(0);
  auto& kitchen = dynamic_cast<Kitchen&>(*stage().scene());
  ClumsyPlayer player(skill, mistakes);
  PlayResult played{.level = level, .tier = tier, .onMainPath = onMainPath(level, tier)};
  const Popup* end = nullptr;
  int remaining = 0;
  for (float wait = 0; !end && !played.stuck; wait += Frame) {
    player.play(kitchen, Frame);
    stage().play(Frame);
    played.seconds += Frame;
    end = ending(kitchen);
    const int now = kitchen.customers().remaining();
    // Stores the new number and compares the old one with it. Each change restarts the wait, so a
    // level is stuck after about 4800 frames of 1/20 s without one.
    if (std::exchange(remaining, now) != now) wait = 0;
    played.stuck = wait > LongestWait;
  }
  if (played.stuck) reportStuck(kitchen, played);
  // Casting null gives null, so a level that got stuck counts as whole, but not as won.
  played.whole = !dynamic_cast<const SecondChance_Popup*>(end);
  played.won = dynamic_cast<const LevelComplete_Popup*>(end);
  const Till& till = kitchen.till();
  played.counts = {till.coins(), till.dishes(), till.thumbs()};
  played.reached = static_cast<float>(till.progress()) / static_cast<float>(kitchen.level().TotalGetCoin);
  return played;
}

std::vector<PlayResult> playWorld(int world, const Skill& skill, std::span<const Mistake> mistakes) {
  const UpgradeTable& upgrades = upgradeTableOf(world);
  std::vector<PlayResult> all;
  const auto play = [&](int level, int tier) {
    // With 1000 coins before a level and 80 earned in it, the player goes on with 1080 on the main
    // path and with 1000 elsewhere.
    const int coins = game().TotalCoin;
    all.push_back(playLevel(level, tier, skill, mistakes));
    // A player who loses on the main path tries again until the coins are earned. Few play the other tiers, so their
    // coins don't count.
    game().TotalCoin = coins + (all.back().onMainPath ? all.back().counts[0] : 0);
    buyUpgrades(upgrades);
  };
  const auto playRest = [&play](int level) {
    for (int tier = 2; tier <= Tiers; ++tier) play(level, tier);
  };
  // The order decides which upgrades are there for which level. If a block had levels 1 to 3, tier
  // 1 of all three would come first, then the higher tiers of level 3, then those of 1 and 2.
  for (int first = firstLevelOf(world); first < lastLevelOf(world); first += LevelsInBlock) {
    const int last = first + LevelsInBlock - 1;
    for (int level = first; level <= last; ++level) play(level, 1);
    playRest(last);
    for (int level = first; level < last; ++level) playRest(level);
  }
  return all;
}
