#pragma once

#include "engine/Settings.h"

/// An integer in the settings store that can be used like a variable. Changes are saved by the next settings().flush(),
/// so flush only after all changes that belong together.
class StoredInt {
 public:
  explicit constexpr StoredInt(const char* key) : key_(key) {}
  StoredInt(const StoredInt&) = delete;

  operator int() const { return settings().getInt(key_); }
  StoredInt& operator=(int value) {
    settings().setInt(key_, value);
    return *this;
  }
  StoredInt& operator=(const StoredInt& other) { return *this = int(other); }
  StoredInt& operator+=(int by) { return *this = *this + by; }
  StoredInt& operator-=(int by) { return *this = *this - by; }

 private:
  const char* key_;
};

/// State shared by all screens: what the player owns and has chosen, and what one screen passes to the next. The only
/// instance is created at start-up.
struct GameState {
  GameState();
  ~GameState();
  GameState(const GameState&) = delete;

  // Kept in the store.
  StoredInt TotalCoin{"TotalCoin"};
  StoredInt TotalRuby{"TotalRuby"};  // called diamonds in the game
  StoredInt SoudONOFF{"SoudONOFF"};
  StoredInt MusicONOFF{"MusicONOFF"};
  StoredInt TotalCandyBooster{"TotalLoliPopBooster"};
  StoredInt TotalMagicDishBooster{"TotalMagicDishBooster"};
  StoredInt TotalInstaServeBooster{"TotalInstaServeBooster"};
  StoredInt TotalInstantCookBooster{"TotalInstantCookBooster"};
  StoredInt TotalBurnProofBooster{"TotalBurnProofBooster"};
  StoredInt TotalPaisaDoubleBooster{"TotalPaisaDoubleBooster"};
  StoredInt TotalAddCustomerBooster{"TotalAddCustomerBooster"};
  StoredInt TotalAddTimeBooster{"TotalAddTimeBooster"};
  StoredInt TotalAddSecondChanceBooster{"TotalAddSecondChanceBooster"};

  // The shape of the window.
  float ratio = 4.0f / 3;  // width over height
  void setAspectRatio(float widthOverHeight);
  bool wide() const { return ratio >= 2; }  // wide windows have larger controls, spread out along their edges

  // The level to play.
  int SelectedLevel = 1;
  int SelectedSubLevel = 1;          // the tier, 1 to 3
  int SelectedWorld = 1;             // the world set, 1 or 2
  int SelectedLevelScreenLevel = 0;  // the world that the level map shows; 0 for the newest

  // Boosters chosen for the level.
  bool InstantCookUse = false;
  bool BurnproofUse = false;
  bool DoubleMoneyUse = false;
  void forgetBoosters() { InstantCookUse = BurnproofUse = DoubleMoneyUse = false; }

  // The result of the level just played.
  int CurrentViewCoin = 0;
  int CurrentViewDish = 0;
  int CurrentViewSmiley = 0;

  // Cues from one screen to the next.
  int tryAgainLvl = 0;                    // the level to offer again, with its tier
  int tryAgainLvl2 = 0;
  bool isBackUpgrade = false;             // back from an upgrade screen
  bool scrollChnage = false;              // the gift box has opened a world; the chooser shows it being unlocked
  bool isbtnAnimated = false;             // the gift box has opened a block of levels; the second set's map shows it
  bool isPlayAreaFullyCompleted = false;  // the gift box has completed the first set; the chooser celebrates it
  bool indicationShown = false;           // the lesson on the first upgrade is running; the upgrade screen continues it
  int RateusCNT = 0;                      // wins since start-up or the first review prompt

  // Which kinds of daily tasks count their events; see refreshDailyTasks().
  bool isServeCustomerDT = false;
  bool isKeyCNTDT = false;
  bool isDishCNTDT = false;
  bool isTipsCNTDT = false;
  bool isComboCNTDT = false;
  bool isBoosterCNTDT = false;
  bool isCupcakeCNTDT = false;
  bool isCoinCNTDT = false;
};

GameState& game();
