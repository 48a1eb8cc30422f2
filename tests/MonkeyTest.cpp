#include <algorithm>
#include <array>
#include <random>

#include "app/FirstLaunch.h"
#include "app/MainScreen.h"
#include "app/WorldSet.h"
#include "engine/Button.h"
#include "maps/Maps.h"
#include "popups/Popups.h"
#include "shop/Shop.h"
#include "tests/AutoPlayer.h"
#include "tests/EarlierLevels.h"
#include "tests/GameTest.h"
#include "worlds/Worlds.h"

namespace {

/// Taps random buttons, now and then any other point, and quits in the middle. Whatever happens, the game must not
/// crash, get stuck, or take away what the player has won.
class MonkeyTest : public GameTest, public testing::WithParamInterface<int> {
 protected:
  MonkeyTest() {
    registerPopups(doors());
    registerMaps(doors());
    registerShop(doors());
    registerWorlds(doors());
    begin();
    giveLevel(GetParam());
    if (const Doors::Maker kitchen = doors().kitchens[worldOf(GetParam())]) {
      game().SelectedLevel = GetParam();
      game().SelectedLevelScreenLevel = worldOf(GetParam());
      stage().replace(kitchen());
      play(0.1f);
      unlockEarlierLevels(dynamic_cast<Kitchen&>(*stage().scene()), GetParam());
    }
  }

  void begin() {
    start();
    writeFirstLaunchDefaults();
    stage().replace(std::make_unique<MainScreen>());
  }

  /// Fills the store as if all levels before `open` had been won.
  static void giveLevel(int open) {
    const WorldSet& set = FirstWorldSet.holds(open) ? FirstWorldSet : SecondWorldSet;
    settings().setBool("SecondWorld_UnLock", &set == &SecondWorldSet);
    settings().setInt(set.openLevel, open);
    settings().setInt(set.caps, (open - 1) % CapsForNextBlock);
    for (int level = set.firstLevel(); level < open; ++level) {
      for (int tier = 1; tier <= 3; ++tier) settings().setInt(tierKey(level, tier), 1);
    }
    settings().setInt("TotalCoin", 3000);
    settings().setInt("TotalRuby", 500);
    settings().flush();
  }

  int random(int max) { return std::uniform_int_distribution<int>(0, max)(dice_); }

  static void findButtons(Node& from, std::vector<Button*>& found) {
    if (!from.shown()) return;
    auto* button = dynamic_cast<Button*>(&from);
    if (button && button->enabled && button->action) found.push_back(button);
    for (const auto& child : from.children()) findButtons(*child, found);
  }

  /// Advances the stage. Half of the time the automatic player cooks, since otherwise no level would ever be won.
  void pass(float seconds) {
    constexpr float Frame = 1.0f / 60;
    for (float time = 0; time < seconds; time += Frame) {
      if (auto* kitchen = dynamic_cast<Kitchen*>(stage().scene()); kitchen && cooks_) cook_.play(*kitchen, Frame);
      stage().play(Frame);
    }
  }

  void act() {
    if (random(40) == 0) cooks_ = !cooks_;
    std::vector<Button*> buttons;
    findButtons(*stage().scene(), buttons);
    if (random(60) == 0) {
      stage().pressBackKey();
    } else if (!buttons.empty() && random(3) != 0) {
      const Button& button = *buttons[random(static_cast<int>(buttons.size()) - 1)];
      tapOn(button);
    } else {
      tap({static_cast<float>(random(1024)), static_cast<float>(random(768))});
    }
    watch();
  }

  /// If a video was requested, watches it to the end, closes it early, or gets none.
  void watch() {
    const bool asked = std::ranges::count(platform_.calls, "show rewarded") > 0;
    platform_.calls.clear();
    if (!asked || !platform_.listener) return;
    if (random(2) == 0) platform_.watchVideo();
    if (random(2) == 0) platform_.listener->onAdDismissed("rewarded");
  }

  AutoPlayer cook_;
  bool cooks_ = true;
  std::mt19937 dice_{static_cast<unsigned>(GetParam())};
};

/// Returns an early and a late level of every kitchen, and two levels whose caps open another world.
std::vector<int> levelsToPlay() {
  std::vector<int> levels{FirstWorldSet.lastLevel(), lastLevelOf(SecondWorldSet.firstWorld)};
  for (int world = 1; world <= WorldCount; ++world) {
    levels.insert(levels.end(), {firstLevelOf(world) + 2, lastLevelOf(world) - 5});
  }
  return levels;
}

INSTANTIATE_TEST_SUITE_P(Level, MonkeyTest, testing::ValuesIn(levelsToPlay()));

TEST_P(MonkeyTest, TheGameSurvivesRandomTaps) {
  constexpr float TimeOfPlay = 15 * 60;
  constexpr float LongestLock = 12;
  const std::array openLevels{FirstWorldSet.openLevel, SecondWorldSet.openLevel};
  std::array open{0, 0};
  float locked = 0;
  for (float time = 0; time < TimeOfPlay;) {
    const float wait = static_cast<float>(random(90)) / 60;
    pass(wait);
    time += wait;
    locked = stage().inputOn ? 0 : locked + wait;
    ASSERT_LT(locked, LongestLock) << "after " << time << " s";
    if (stage().ended()) begin();
    act();
    ASSERT_GE(game().TotalCoin, 0);
    ASSERT_GE(game().TotalRuby, 0);
    for (int booster = 1; booster <= 9; ++booster) ASSERT_GE(boosterCount(static_cast<Booster>(booster)), 0) << booster;
    for (size_t set = 0; set < open.size(); ++set) {
      const int before = std::exchange(open[set], settings().getInt(openLevels[set]));
      ASSERT_GE(open[set], before) << "levels were taken away";
    }
  }
}

}  // namespace
