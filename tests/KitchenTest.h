#pragma once

#include <algorithm>
#include <string>

#include "app/FirstLaunch.h"
#include "app/Loading_Screen.h"
#include "kitchen/Kitchen.h"
#include "tests/AutoPlayer.h"
#include "tests/EarlierLevels.h"
#include "tests/GameTest.h"
#include "worlds/Worlds.h"

/// Fixture with real kitchens, which open through the loading screen and can be played by the automatic player.
class KitchenTest : public GameTest {
 protected:
  static constexpr float Frame = 1.0f / 60;

  KitchenTest() {
    writeFirstLaunchDefaults();
    registerWorlds(doors());
  }

  /// Returns the first level of `world` that has the rule on `tier`.
  static int levelWith(bool LevelEntry::*rule, int world = 3, int tier = 3) {
    int level = firstLevelOf(world);
    while (!(levelEntry(level, tier).*rule)) ++level;
    return level;
  }

  /// Opens the kitchen of a level and waits until its goal card is gone.
  void open(int level, int tier = 1) {
    game().SelectedLevel = level;
    game().SelectedSubLevel = tier;
    showScene<Loading_Screen>();
    play(8);
    kitchen = dynamic_cast<Kitchen*>(stage().scene());
    ASSERT_TRUE(kitchen) << "level " << level << " has no kitchen";
    unlockEarlierLevels(*kitchen, level);
  }

  template <class Popup>
  Popup* popup() {
    return search<Popup>(*kitchen);
  }

  /// Waits for a popup while nobody serves the customers. Returns null if none opens in time.
  template <class Popup>
  Popup* waitFor(float seconds) {
    for (float time = 0; time < seconds; time += Frame) {
      if (Popup* found = popup<Popup>()) return found;
      stage().play(Frame);
    }
    return nullptr;
  }

  /// Accepts the rescue that a popup has just offered.
  void payForRescue() {
    play(1.2f);
    tapOn("AddCustomer_Ok_Popup.png");
    play(1);
  }

  /// Lets the automatic player work at the counter.
  void work(float seconds) {
    AutoPlayer().playUntil([] { return false; }, *kitchen, seconds);
  }
  void followLesson(Skill skill, float seconds) {
    AutoPlayer(skill).playUntil([this] { return !kitchen->guide().running(); }, *kitchen, seconds);
  }

  Customer& firstToOrder() {
    while (kitchen->customers().active().empty()) stage().play(Frame);
    return *kitchen->customers().active().front();
  }

  void tapSource(const std::string& part) { tapOn(*kitchen->stations().source(part)); }

  /// Returns the first place of a station.
  Place& first(const std::string& station) const {
    const auto belongs = [&station](const Place* place) { return place->station.name == station; };
    return **std::ranges::find_if(kitchen->stations().places(), belongs);
  }

  Kitchen* kitchen = nullptr;
};
