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

/// Returns the name that the player sees.
const char* nameOf(Booster booster);
/// Returns the name of the booster's picture. Only boosters that the shop sells have one.
std::string iconOf(Booster booster);

/// Returns the player's stock of `booster`, which can be changed through the reference.
StoredInt& boosterCount(Booster booster);

/// Returns whether the player has unlocked `booster`. The three that rescue a level are never locked.
bool boosterUnlocked(Booster booster);
void unlockBooster(Booster booster);
void unlockAllBoosters();
