/*
 * Holds the shop's boosters in a table fixed at compile time and finds an entry by the booster's
 * number. The lookup goes by position alone, so the rows must stay in the order of those numbers.
 */
#pragma once

#include <array>

#include "app/Boosters.h"

/// A booster as the shop offers it, three at a time.
struct Ware {
  const char* name;
  int price;  // diamonds
  const char* title;
  const char* text;
  // The amount is written out in each of these texts, so a change of the pack size means changing
  // all eight.
  const char* bought;
};

/// All that is for sale, in the order of the boosters' numbers.
inline constexpr std::array<Ware, 8> Catalogue{{
    {"Add Customers",   150, "Add More Customers", "Adds 3 customers to this level!",                            "+3 Add Customers Boosters Added"},
    {"Add Time",       150, "Add 30 Seconds",     "Adds 30 seconds to this level!",                             "+3 Add Time Boosters Added"},
    {"Second Chance", 150, "Second Chance",     "Gives you a second chance to complete your goal!",             "+3 Second Chance Boosters Added"},
    {"Instant Cook",   100, "Instant Cook",       "Cooks your food instantly!",                                 "+3 Instant Cook Boosters Added"},
    {"Burn Proof",     100, "Burn Proof",         "Keeps your food from burning!",                           "+3 Burn Proof Boosters Added"},
    {"Double Coins",    100, "Double Your Coins",  "Doubles your coins!",                                     "+3 Double Coins Boosters Added"},
    {"Instant Serve",  100, "Instant Serve",         "Use this to serve all customers at once!",                    "+3 Instant Serve Boosters Added"},
    {"Magic Hat",      100, "Magic Hat",          "Use this to serve any customer without preparing the food!", "+3 Magic Hat Boosters Added"},
}};

// Boosters are numbered from 1 and the array from 0: booster 4 gives Catalogue[3], Instant Cook
// for 100 diamonds. The number isn't checked here, so it must be from 1 to 8.
inline const Ware& wareOf(Booster booster) { return Catalogue[static_cast<int>(booster) - 1]; }
