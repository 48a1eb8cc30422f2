#pragma once

#include <array>

#include "app/Boosters.h"

inline constexpr int PackSize = 3;

/// Price and description of a booster in the shop.
struct ShopItem {
  int price;  // in diamonds, for PackSize of them
  const char* text;
};

/// Everything that is for sale, in the order of the Booster enum.
inline constexpr std::array<ShopItem, 8> Catalog{{
    {150, "Adds 3 customers to a level!"},
    {150, "Adds 30 seconds to a level!"},
    {150, "Gives you a second chance to complete your goal!"},
    {100, "Cooks your food instantly!"},
    {100, "Keeps your food from burning!"},
    {100, "Doubles your coins!"},
    {100, "Serves all customers at once!"},
    {100, "Serves any customer without preparing the food!"},
}};

inline const ShopItem& shopItemOf(Booster booster) { return Catalog[static_cast<int>(booster) - 1]; }
