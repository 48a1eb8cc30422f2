#pragma once

#include "app/GameState.h"

/// The nine boosters. The shop sells the first eight, in this order.
enum class Booster {
  AddCustomer = 1,  // these three rescue a lost level
  AddTime,
  SecondChance,
  InstantCook,      // these three are switched on before a level
  BurnProof,
  DoubleCoin,
  InstantServe,     // these three are used in a level
  MagicHat,
  Cupcake,
};

/// What the player knows it by.
const char* nameOf(Booster booster);
/// Its picture, for all that the shop sells.
std::string iconOf(Booster booster);

/// How many of them the player has.
StoredInt& boosterCount(Booster booster);

/// Whether the player has met a booster yet. The three that rescue are known from the start.
bool boosterUnlocked(Booster booster);
void unlockBooster(Booster booster);
void unlockAllBoosters();
