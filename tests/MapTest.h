#pragma once

#include "app/FirstLaunch.h"
#include "app/Progress.h"
#include "maps/LevelScreen.h"
#include "maps/LevelScreen_2.h"
#include "maps/MainLevelScreen.h"
#include "maps/MainLevelScreen_2.h"
#include "popups/MapBelow.h"
#include "shop/DailyReware_Popup.h"
#include "shop/MainShopScreen.h"
#include "tests/GameTest.h"

/// The real choosers and maps, a day after the first daily reward. Kitchens and upgrade screens are bare screens.
class MapTest : public GameTest {
 protected:
  MapTest() {
    doors().LevelScreen = make<LevelScreen>;
    doors().LevelScreen_2 = make<LevelScreen_2>;
    doors().MainLevelScreen = make<MainLevelScreen>;
    doors().MainLevelScreen_2 = make<MainLevelScreen_2>;
    doors().DailyReware_Popup = [](MapBelow& below) -> std::unique_ptr<Layer> { return std::make_unique<DailyReware_Popup>(below); };
    doors().SortonCoins = [](MapBelow&) -> std::unique_ptr<Layer> { return std::make_unique<CoinOffer>(); };
    doors().BoosterIntroduction = [](IntroductionBelow& below, Booster booster) -> std::unique_ptr<Layer> {
      return std::make_unique<MainShopScreen>(below, booster);
    };
    doors().kitchens.fill(bareScreen);
    doors().upgradeScreens.fill(bareScreen);
    writeFirstLaunchDefaults();
    set("DailyRewardFirstTime", 1);
    set("DailyRewardDate", platform_.time.day);
  }

  /// Stands for the offer of coins after a visit to the upgrades.
  struct CoinOffer : Layer {};

  static void set(const std::string& key, int value) { settings().setInt(key, value); }
  static int stored(const std::string& key) { return settings().getInt(key); }
  static void win(int level, int tiers = 3) {
    for (int tier = 1; tier <= tiers; ++tier) set(tierKey(level, tier), 1);
  }
  static void winAll(int first, int last) {
    for (int level = first; level <= last; ++level) win(level);
  }

  void openMap(int world, float seconds = 3) {
    game().SelectedLevelScreenLevel = world;
    game().SelectedWorld = world > 10 ? 2 : 1;
    stage().replace(levelMap());
    play(seconds);
  }

  template <class T>
  T* shown() {
    return search<T>(*stage().scene(), [](T&) { return true; });
  }

 private:
  template <class T>
  static std::unique_ptr<Layer> make() {
    return std::make_unique<T>();
  }
};
