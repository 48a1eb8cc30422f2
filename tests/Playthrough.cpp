#include "tests/Playthrough.h"

#include "app/GameState.h"
#include "engine/Stage.h"
#include "kitchen/UpgradeScreen.h"
#include "maps/CapHunt.h"
#include "popups/LevelComplete_Popup.h"
#include "shop/MainShopScreen.h"

namespace {

constexpr float Frame = 1.0f / 30;
constexpr float LongestLevel = 600;

/// The popup that ends a level, well or not.
const Popup* ending(const Kitchen& kitchen) {
  for (const auto& child : kitchen.children()) {
    if (dynamic_cast<const MainShopScreen*>(child.get())) continue;  // gives the first boosters
    if (const auto* popup = dynamic_cast<const Popup*>(child.get())) return popup;
  }
  return nullptr;
}

void buyUpgrades(const UpgradeTable& shelf) {
  while (true) {
    const UpgradeItem* cheapest = nullptr;
    for (const UpgradeItem& item : shelf.items) {
      if (item.complete() || item.locked() || item.price() > game().TotalCoin) continue;
      if (!cheapest || item.price() < cheapest->price()) cheapest = &item;
    }
    if (!cheapest) return;
    game().TotalCoin -= cheapest->cost();
    cheapest->raise();
  }
}

}  // namespace

Played playLevel(int level, int tier, const Skill& skill) {
  game().SelectedLevel = level;
  game().SelectedSubLevel = tier;
  stage().replace(doors().kitchens[worldOf(level)]());
  stage().play(0);
  auto& kitchen = dynamic_cast<Kitchen&>(*stage().scene());
  AutoPlayer player(skill);
  Played played{.level = level, .tier = tier};
  const Popup* end = nullptr;
  for (; !end && played.seconds < LongestLevel; played.seconds += Frame) {
    player.play(kitchen, Frame);
    stage().play(Frame);
    end = ending(kitchen);
  }
  played.won = dynamic_cast<const LevelComplete_Popup*>(end);
  played.count = static_cast<int>(kitchen.till().reached());
  played.reached = kitchen.till().reached() / static_cast<float>(kitchen.level().TotalGetCoin);
  return played;
}

std::vector<Played> playWorld(int world, const Skill& skill) {
  const UpgradeTable& shelf = dynamic_cast<UpgradeScreen&>(*doors().upgradeScreens[world]()).table();
  std::vector<Played> all;
  const auto play = [&](int level, int tier) {
    const int coins = game().TotalCoin;
    all.push_back(playLevel(level, tier, skill));
    // Few go on with a level once they have its cap. So what that would bring isn't counted on.
    if (tier > capTier(level)) game().TotalCoin = coins;
    buyUpgrades(shelf);
  };
  for (int first = firstLevelOf(world); first < lastLevelOf(world); first += LevelsInBlock) {
    for (int level = first; level < first + LevelsInBlock; ++level) play(level, 1);
    for (int level = first; level < first + LevelsInBlock; ++level) {
      for (int tier = 2; tier <= LevelData::Tiers; ++tier) play(level, tier);
    }
  }
  return all;
}
