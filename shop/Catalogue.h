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
    {.name = "Add Customer",
     .price = 150,
     .title = "Add More Customers",
     .text = "Adds 3 Customer to this Level!",
     .bought = "+3 Add Customer Booster Added"},
    {.name = "Buy Time",
     .price = 150,
     .title = "Add 30 Seconds",
     .text = "Add 30 seconds to this Level!",
     .bought = "+3 Add Time Booster Added"},
    {.name = "Get 2nd Chance",
     .price = 150,
     .title = "Get 2nd Chance",
     .text = "Get 2nd Golden Chance to complete your Target",
     .bought = "+3 Second Chance Booster Added"},
    {.name = "Instant Cook",
     .price = 100,
     .title = "Instant Cook",
     .text = "Cook your food instantly.",
     .bought = "+3 Instant Cook Booster Added"},
    {.name = "Burn Proof",
     .price = 100,
     .title = "Burn Proof",
     .text = "Prevent your Food from Burning!",
     .bought = "+3 Burn Proof Booster Added"},
    {.name = "Double Coin",
     .price = 100,
     .title = "Double your coins",
     .text = "Get the Double coins.",
     .bought = "+3 Paisa Double Booster Added"},
    {.name = "Instant Serve",
     .price = 100,
     .title = "InstaServe",
     .text = "Use this to serve customers at a time.",
     .bought = "+3 InstaServe Booster Added"},
    {.name = "Magic Hat",
     .price = 100,
     .title = "Magic Hat",
     .text = "Use this to serve any customer without preparing the food",
     .bought = "+3 Magic Dish Booster Added"},
}};

inline const Ware& wareOf(Booster booster) { return Catalogue[static_cast<int>(booster) - 1]; }
