#pragma once

#include "engine/Settings.h"

/// A number in the settings store that reads and writes like a variable. Writes reach the disk with the next
/// settings().flush(), all that belong together in one.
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

/// What the game's screens hand to each other and what they all know of the player. There is one, made at
/// start-up.
struct GameState {
  GameState();
  ~GameState();
  GameState(const GameState&) = delete;

  // Kept in the store.
  StoredInt TotalCoin{"TotalCoin"};
  StoredInt TotalRuby{"TotalRuby"};  // the player reads "Diamond"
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
  void fit(float shape);
  bool wide() const { return ratio >= 2; }  // such windows spread and enlarge what stands at their edges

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
  bool scrollChnage = false;              // the gift box has opened a world; its chooser shows how it unlocks
  bool isbtnAnimated = false;             // or a block of levels, which then pops in on the second set's map
  bool isPlayAreaFullyCompleted = false;  // or it ended the first set, which the chooser celebrates
  bool indicationShown = false;           // a hint is on screen
  int RateusCNT = 0;                      // wins since the start, for the review prompt

  // Which daily tasks are among today's three and not finished.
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
