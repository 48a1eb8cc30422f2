#pragma once

#include <array>

#include "app/Boosters.h"

/// A level of the first world set that introduces a booster: first in the shop, then in the level-start dialog.
struct BoosterLesson {
  int level;
  Booster booster;
  bool repeatsUntilWon = true;    // repeats until the level's first tier is won, not just until the booster is unlocked
  const char* icon = nullptr;     // on the map's shop sign while this is the next booster to be unlocked
  const char* trouble = nullptr;  // what the dialog says about the level
  const char* help = nullptr;     // and about the booster; null if it is used during the level
};

constexpr std::array<BoosterLesson, 4> BoosterLessons{{
    {.level = 16, .booster = Booster::BurnProof, .icon = "Booster_Small_Icon_1.png",
     .trouble = "To complete the level, you can't burn a single dish!",
     .help = "Let's use the Burn Proof Booster! No dish can burn with it!"},
    {.level = 19, .booster = Booster::InstantCook, .repeatsUntilWon = false, .icon = "Booster_Small_Icon_2.png",
     .trouble = "Oops, a hard level. Gonna be tough to serve all customers!",
     .help = "The Instant Cook Booster cooks food instantly!"},
    {.level = 20, .booster = Booster::InstantServe},
    {.level = 23, .booster = Booster::DoubleCoin, .icon = "Booster_Small_Icon_4.png",
     .trouble = "Oops, a hard level. Gonna be tough to get all coins!",
     .help = "Use this booster to get double coins!"},
}};
