#pragma once

#include <array>

#include "app/Boosters.h"

/// A booster as the shop offers it, three at a time.
struct Ware {
  const char* name;
  int price;  // diamonds
  const char* title;
  const char* text;
  const char* bought;
};

/// All that is for sale, in the order of the boosters' numbers.
inline constexpr std::array<Ware, 8> Catalogue{{
    {"Add Customer",   150, "Add More Customers", "Adds 3 Customer to this Level!",                            "+3 Add Customer Booster Added"},
    {"Buy Time",       150, "Add 30 Seconds",     "Add 30 seconds to this Level!",                             "+3 Add Time Booster Added"},
    {"Get 2nd Chance", 150, "Get 2nd Chance",     "Get 2nd Golden Chance to complete your Target",             "+3 Second Chance Booster Added"},
    {"Instant Cook",   100, "Instant Cook",       "Cook your food instantly.",                                 "+3 Instant Cook Booster Added"},
    {"Burn Proof",     100, "Burn Proof",         "Prevent your Food from Burning!",                           "+3 Burn Proof Booster Added"},
    {"Double Coin",    100, "Double your coins",  "Get the Double coins.",                                     "+3 Paisa Double Booster Added"},
    {"Instant Serve",  100, "InstaServe",         "Use this to serve customers at a time.",                    "+3 InstaServe Booster Added"},
    {"Magic Hat",      100, "Magic Hat",          "Use this to serve any customer without preparing the food", "+3 Magic Dish Booster Added"},
}};

inline const Ware& wareOf(Booster booster) { return Catalogue[static_cast<int>(booster) - 1]; }
