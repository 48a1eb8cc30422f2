/*
 * Describes a whole kitchen as data and hands it to the base class, which runs it. Parts come from
 * the sources, go through a cooking station or straight onto a plate, and end as a food that
 * carries a dish number. The lists refer to each other by plain strings: a station feeds another
 * by its name, a recipe names a source's part or another food, and coin, count, time and unlock
 * keys are the ones the upgrade screen sells or checks. A misspelled string therefore breaks a
 * link without any compile error.
 */
#include "worlds/world04/PlayArea_IceCream.h"

// Toppings build on the previous food: gems need a cream donut, which needs a donut. Unlock levels
// follow that order, with cream at 63 and gems at 65, and the cupcake at 72 before its toppings at
// 74, 76 and 78. Dish 7 lists three coin keys, which come to 7 + 5 + 4 = 16 at the shelf's first
// values and 28 at its last. Plates, pans and griddles have three spots because their counts are
// sold up to 3. The freezer stands where the oven appears and is hidden by the same key. Keep the
// mixed spellings Pancake and PanCake, as keys must match exactly.
const KitchenTable PlayArea_IceCream::Menu{
    .background = "IV_Back_Part.png",
    .counter = "IV_BG.png",
    .orderPicture = "IV_Customer_Item_%d.png",

    .dishes = {
        {1, {"IV_Candy_Raw_Coin"}},
        {2, {"IV_Candy_Raw_Coin", "IV_Candy_DryFruit_Coin"}},
        {3, {"IV_Candy_Raw_Coin", "IV_Candy_Choclete_Coin"}},
        {4, {"IV_Candy_Raw_Coin", "IV_Candy_Mango_Coin"}},
        {5, {"IV_Donut_Raw_Coin"}},
        {6, {"IV_Donut_Raw_Coin", "IV_Donut_Choclete_Coin"}},
        {7, {"IV_Donut_Raw_Coin", "IV_Donut_Choclete_Coin", "IV_Donut_Gems_Coin"}},
        {8, {"IV_Pancake_Raw_Coin"}},
        {9, {"IV_Pancake_Raw_Coin", "IV_PanCake_Honey_Coin"}},
    },

    .unlocks = {
        {63, "IV_Donut_Cream_UnLock"},    {65, "IV_Donut_Gems_UnLock"},     {67, "IV_PanCake_Chatni_UnLock"}, {72, "IV_Candy_UnLock"},
        {74, "IV_Candy_DryFruit_UnLock"}, {76, "IV_Candy_Choclete_UnLock"}, {78, "IV_Candy_Mango_UnLock"},
    },

    .scenery = {{.picture = "IV_Freezer.png", .place = {90, 108}, .hiddenBy = "IV_Candy_UnLock"}},

    .sources = {
        {.part = "dry fruit",   .picture = "IV_Candy_Kaju.png",     .place = {72, 230},  .unlock = "IV_Candy_DryFruit_UnLock", .sound = ""},
        {.part = "chocolate",   .picture = "IV_Candy_Cream.png",    .place = {126, 323}, .unlock = "IV_Candy_Choclete_UnLock", .sound = ""},
        {.part = "mango",       .picture = "IV_Candy_Mango.png",    .place = {172, 404}, .unlock = "IV_Candy_Mango_UnLock",    .sound = ""},
        {.part = "raw donut",   .picture = "IV_Donut_Raw.png",      .place = {308, 102}},
        {.part = "cream",       .picture = "IV_Donut_Cream.png",    .place = {600, 102}, .unlock = "IV_Donut_Cream_UnLock"},
        {.part = "gems",        .picture = "IV_DonutGems.png",      .place = {470, 102}, .unlock = "IV_Donut_Gems_UnLock"},
        {.part = "raw pancake", .picture = "IV_Pancake_Raw.png",    .place = {944, 102}},
        {.part = "honey",       .picture = "IV_Pancake_Chatni.png", .place = {760, 102}, .unlock = "IV_PanCake_Chatni_UnLock"},
    },

    .stations = {
        {.name = "cupcake plate",
         .spots = {{{242, 225}, 1}, {{275, 320}, 0.88f}, {{304, 402}, 0.77f}},
         .count = "IV_Candy_Plate",
         .unlock = "IV_Candy_UnLock",
         .foods = {{"",                  {},                         "IV_Candy_Plate_1.png"},
                   {"cupcake",           {{"cupcake"}},              "IV_Candy_Plate_2.png", {1}},
                   {"dry fruit cupcake", {{"dry fruit", "cupcake"}}, "IV_Candy_Plate_3.png", {2}},
                   {"chocolate cupcake", {{"chocolate", "cupcake"}}, "IV_Candy_Plate_4.png", {3}},
                   {"mango cupcake",     {{"mango", "cupcake"}},     "IV_Candy_Plate_5.png", {4}}},
         .tapSound = "Common_Tap.wav",
         .pulses = true},
        {.name = "cupcake oven",
         .spots = {{{90, 112}}},
         .unlock = "IV_Candy_UnLock",
         .foods = {{""}, {"cupcake"}},
         .time = "IV_Candy_Fry_Time",
         .feeds = "cupcake plate", .fillsAll = true, .automatic = true,
         .under = "IV_Candy_Raw.png",
         .ring = {62, 40},
         .startSound = ""},

        {.name = "donut plate",
         .spots = {{{596, 225}, 1}, {{586, 320}, 0.88f}, {{577, 402}, 0.77f}},
         .count = "IV_Donut_Plate",
         .foods = {{"",            {},                        "IV_Donut_Plate_1.png"},
                   {"donut",       {{"donut"}},               "IV_Donut_Plate_2.png", {5}},
                   {"cream donut", {{"cream", "donut"}},      "IV_Donut_Plate_3.png", {6}},
                   {"gems donut",  {{"gems", "cream donut"}}, "IV_Donut_Plate_4.png", {7}}},
         .pulses = true},
        {.name = "donut pan",
         .spots = {{{414, 228}, 1}, {{426, 322}, 0.88f}, {{437, 404}, 0.77f}},
         .count = "IV_Donut_Stove",
         .foods = {{""}, {.name = "donut", .made = {{"raw donut"}}, .picture = "IV_Donut_Texture_2.png",
                          .working = "IV_Donut_Texture_1.png", .burnt = "IV_Donut_Texture_3.png"}},
         .time = "IV_Donut_Fry_Time",
         .feeds = "donut plate",
         .under = "IV_Donut_Pan.png",
         .food = {-20, 8}, .ring = {62, 20}},

        {.name = "pancake plate",
         .spots = {{{772, 225}, 1}, {{740, 320}, 0.88f}, {{712, 402}, 0.77f}},
         .count = "IV_PanCake_Plate",
         .foods = {{"",              {},                     "IV_PanCake_Plate_1.png"},
                   {"pancake",       {{"pancake"}},          "IV_PanCake_Plate_2.png", {8}},
                   {"honey pancake", {{"honey", "pancake"}}, "IV_PanCake_Plate_3.png", {9}}},
         .pulses = true},
        {.name = "griddle",
         .spots = {{{950, 228}, 1}, {{897, 322}, 0.88f}, {{849, 404}, 0.77f}},
         .count = "IV_PanCake_Stove",
         .foods = {{""}, {.name = "pancake", .made = {{"raw pancake"}}, .picture = "IV_PanCake_Texture_2.png",
                          .working = {"IV_Cupcake_insideStove_%d.png", 1, 4, 0.35f},
                          .burnt = "IV_PanCake_Texture_3.png"}},
         .time = "IV_PanCake_Fry_Time",
         .feeds = "pancake plate",
         .under = "IV_PanCake_Stove.png",
         .jug = {"IV_Cupcake_Ani_%d.png", 1, 3, 0.3f},
         .food = {0, 4}, .ring = {54, 34}},
    },

    .floorSize = 1.1f,
    .figureSize = 0.9f,
    .bubblePlace = {148, 116},
    .goalOutline = {231, 112, 63},
    .exitDelays = {1.0f},
    .praisedDishes = {},
};

// The loop runs each time this kitchen is built, also for a player who already has the boosters,
// so unlocking one twice must stay harmless. It comes after the base class has been set up with
// the table, and it does not depend on the level being played.
PlayArea_IceCream::PlayArea_IceCream() : Kitchen(Menu) {
  // World 2 usually unlocks these boosters. From here on, they are available in any case.
  for (const Booster booster : {Booster::Cupcake, Booster::MagicHat, Booster::InstantServe}) unlockBooster(booster);
}
