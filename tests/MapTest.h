/*
 * Tests built on this fixture write progress straight into the settings, open a map and then look
 * for nodes in the scene that is showing.
 */
#pragma once

#include "app/FirstLaunch.h"
#include "app/WorldSet.h"
#include "maps/Maps.h"
#include "shop/Shop.h"
#include "tests/GameTest.h"

/// Fixture with the real choosers, maps and shop, after the day's login reward. Kitchens and upgrade screens are stubs.
class MapTest : public GameTest {
 protected:
  MapTest() {
    registerMaps(doors());
    registerShop(doors());
    doors().kitchens.fill(bareScreen);
    doors().upgradeScreens.fill(bareScreen);
    // The two reward entries follow the defaults, so they hold whatever the defaults contain.
    writeFirstLaunchDefaults();
    set("DailyRewardFirstTime", 1);
    set("DailyRewardDate", platform_.time.day);
  }

  static void set(const std::string& key, int value) { settings().setInt(key, value); }
  static int stored(const std::string& key) { return settings().getInt(key); }
  // Stores tiers from 1 up to `tiers`: win(4, 2) leaves tier 3 of level 4 as it was.
  static void win(int level, int tiers = 3) {
    for (int tier = 1; tier <= tiers; ++tier) set(tierKey(level, tier), 1);
  }
  static void winAll(int first, int last) {
    for (int level = first; level <= last; ++level) win(level);
  }

  void openMap(int world, float seconds = 3) {
    game().SelectedLevelScreenLevel = world;
    // World 10 still belongs to the first set, world 11 to the second.
    game().SelectedWorld = world > 10 ? 2 : 1;
    stage().replace(levelMap());
    play(seconds);
  }

  template <class T>
  T* shown() {
    return search<T>(*stage().scene());
  }
};
