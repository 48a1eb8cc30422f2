#pragma once

#include <array>

#include "app/Boosters.h"

/// A level of the first world set that introduces a booster: first in the shop, then in the level-start dialog.
struct BoosterLesson {
  int level;
  Booster booster;
  bool everyTime = true;          // whether it comes again until the level's first tier is won
  const char* icon = nullptr;     // on the map's shop sign, which tells what opens next
  const char* trouble = nullptr;  // what the dialog says about the level
  const char* help = nullptr;     // and about the booster
};

constexpr std::array<BoosterLesson, 4> BoosterLessons{{
    {.level = 16, .booster = Booster::BurnProof, .icon = "Booster_Small_Icon_1.png",
     .trouble = "To Complete the level,You Can't Burn a Single Dish!",
     .help = "Let's use BURN PROOF Booster! Impossible to Burn a Dish with it!"},
    {.level = 19, .booster = Booster::InstantCook, .everyTime = false, .icon = "Booster_Small_Icon_2.png",
     .trouble = "Oops,a Hard Level.Gonna be Tough to Serve All Customer!",
     .help = "InstaCook Booster it'll Cook food instantly!"},
    {.level = 20, .booster = Booster::InstantServe},
    {.level = 23, .booster = Booster::DoubleCoin, .icon = "Booster_Small_Icon_4.png",
     .trouble = "Oops,a Hard Level.Gonna be Tough to Get All Coins!",
     .help = "to get Double Coins!"},
}};
