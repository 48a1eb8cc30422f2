/*
 * Sets up the festival kitchen as one constant table, from which both the running kitchen and the
 * list of its pictures are taken. Ghevar and ghughra travel from a source to a pan, then to a
 * plate where toppings are added. The two sweets skip cooking and go from their trays to a shared
 * plate, while the kadhai needs no ingredient and fills the bowls. Stations, parts and foods find
 * each other by name, and the coin, count, time and unlock keys are shared with the upgrade
 * screen, so a rename has to be made in both places.
 */
#include "worlds/world06/PlayArea6_Rakshabandhan.h"

#include "kitchen/KitchenPictures.h"

// Dish numbers are identifiers, not positions: 3 and 7 are absent, and foods refer to the
// remaining numbers. The pudding bowl answers orders for both 9 and 10, which earn by the same
// key. Dry fruit goes only on cream ghevar and onion only on chatni ghughra, so cream (124) and
// chatni (123) unlock before dry fruit (130) and onion (128). The sweet plate appears with kaju
// katli at 140, ahead of laddu at 146, and has two spots because its count is sold only up to 2.
// Gughra, Ghughra and Ghugra all occur in keys; none may be tidied alone.
const KitchenTable PlayArea6_Rakshabandhan::Menu{
    .world = 6,
    .background = "PA6_BackPart.png",
    .counter = "PA6_Table.png",
    .orderPicture = "PA6_Customer_Item_%d.png",

    .dishes = {
        {1, {"PA6_Gever_Raw_Coin"}},
        {2, {"PA6_Gever_Raw_Coin", "PA6_Gever_Cream_Coin"}},
        {4, {"PA6_Gever_Raw_Coin", "PA6_Gever_Cream_Coin", "PA6_Gever_DryFruit_Coin"}},
        {5, {"PA6_Gughra_Raw_Coin"}},
        {6, {"PA6_Gughra_Raw_Coin", "PA6_Ghughra_RedChatni_Coin"}},
        {8, {"PA6_Gughra_Raw_Coin", "PA6_Ghughra_RedChatni_Coin", "PA6_Ghughra_Onion_Coin"}},
        {9, {"PA6_Milk_Bowl_Coin"}},
        {10, {"PA6_Milk_Bowl_Coin"}},
        {11, {"PA6_Sweet_RawOne_Coin"}},
        {12, {"PA6_Sweet_RawTwo_Coin"}},
    },

    .unlocks = {
        {123, "PA6_Ghugra_RedChatni_UnLock"}, {124, "PA6_Gever_Cream_UnLock"}, {128, "PA6_Ghugra_Onion_UnLock"},
        {130, "PA6_Gever_DryFruit_UnLock"},   {140, "PA6_SweetOne_UnLock"},    {146, "PA6_SweetTwo_UnLock"},
    },

    .sources = {
        {.part = "raw ghevar",  .picture = "PA6_Gever_Raw.png",       .place = {96, 136}},
        {.part = "cream",       .picture = "PA6_Gever_Cream.png",     .place = {237, 262}, .unlock = "PA6_Gever_Cream_UnLock"},
        {.part = "dry fruit",   .picture = "PA6_Gever_DryFruits.png", .place = {264, 350}, .unlock = "PA6_Gever_DryFruit_UnLock"},
        {.part = "raw ghughra", .picture = "PA6_Gugra_Raw.png",       .place = {634, 128}},
        {.part = "red chatni",  .picture = "PA6_Gugra_RedChatni.png", .place = {472, 128}, .unlock = "PA6_Ghugra_RedChatni_UnLock"},
        {.part = "onion",       .picture = "PA6_Gugra_Onion.png",     .place = {330, 128}, .unlock = "PA6_Ghugra_Onion_UnLock"},
        {.part = "kaju katli",  .picture = "PA6_Sweet_raw_1.png",     .place = {762, 244}, .unlock = "PA6_SweetOne_UnLock", .sound = ""},
        {.part = "laddu",       .picture = "PA6_Sweet_raw_2.png",     .place = {861, 244}, .unlock = "PA6_SweetTwo_UnLock", .sound = ""},
    },

    .stations = {
        {.name = "ghevar pan",
         .spots = {{{94, 258}, 1}, {{132, 339}, 0.9f}, {{166, 408}, 0.8f}},
         .count = "PA6_Gever_Stove",
         .foods = {{""}, {.name = "ghevar", .made = {{"raw ghevar"}}, .picture = "PA6_Gever_Texture_2.png",
                          .working = "PA6_Gever_Texture_1.png", .burnt = "PA6_Gever_Texture_3.png", .comes = Food::Comes::Hops}},
         .time = "PA6_Gever_FryTime",
         .feeds = "ghevar plate",
         .under = "PA6_Gever_Pan_1.png",
         .food = {0, 10},
         .ring = {64, 24},
         .steam = {{"Prtcl_FryPanOil.plist"}}},
        {.name = "ghevar plate",
         .spots = {{{362, 249}, 1}, {{376, 332}, 0.9f}, {{388, 405}, 0.8f}},
         .count = "PA6_Gever_Plate",
         .foods = {{"",                 {},                              "PA6_Gever_Plate_1.png"},
                   {"ghevar",           {{"ghevar"}},                    "PA6_Gever_Plate_2.png", {1}},
                   {"cream ghevar",     {{"cream", "ghevar"}},           "PA6_Gever_Plate_3.png", {2}},
                   {"dry fruit ghevar", {{"dry fruit", "cream ghevar"}}, "PA6_Gever_Plate_5.png", {4}}},
         .pulses = true},

        {.name = "ghughra pan",
         .spots = {{{646, 258}, 1}, {{637, 339}, 0.9f}, {{629, 408}, 0.8f}},
         .count = "PA6_Ghugra_Stove",
         .foods = {{""}, {.name = "ghughra", .made = {{"raw ghughra"}}, .picture = "PA6_Gugra_Texture_2.png",
                          .working = "PA6_Gugra_Texture_1.png", .burnt = "PA6_Gugra_Texture_3.png"}},
         .time = "PA6_Gughra_FryTime",
         .feeds = "ghughra plate",
         .under = "PA6_Gugra_Stove.png",
         .food = {0, 10},
         .ring = {-62, 24}},
        {.name = "ghughra plate",
         .spots = {{{502, 249}, 1}, {{505, 332}, 0.9f}, {{507, 405}, 0.8f}},
         .count = "PA6_Ghugra_Plates",
         .foods = {{"",               {},                            "PA6_Gugra_Plate_1.png"},
                   {"ghughra",        {{"ghughra"}},                 "PA6_Gugra_Plate_2.png", {5}},
                   {"chatni ghughra", {{"red chatni", "ghughra"}},   "PA6_Gugra_Plate_3.png", {6}},
                   {"onion ghughra",  {{"onion", "chatni ghughra"}}, "PA6_Gugra_Plate_5.png", {8}}},
         .pulses = true},

        {.name = "sweet plate",
         .spots = {{{788, 332}, 1}, {{770, 405}, 0.9f}},
         .count = "PA6_Sweet_Plates",
         .unlock = "PA6_SweetOne_UnLock",
         .foods = {{"",           {},               "PA6_Sweet_Plate_1.png"},
                   {"kaju katli", {{"kaju katli"}}, "PA6_Sweet_Plate_2.png", {11}},
                   {"laddu",      {{"laddu"}},      "PA6_Sweet_Plate_3.png", {12}}},
         .pulses = true},

        {.name = "pudding bowl",
         .spots = {{{975, 250}, 1}, {{934, 333}, 0.93f}, {{898, 405}, 0.86f}},
         .count = "PA6_MilkShake_Bowl",
         .foods = {{"",        {},            "PA6_Milkshake_Bowl_1.png"},
                   {"pudding", {{"pudding"}}, "PA6_Milkshake_Bowl_2.png", {9, 10}}},
         .steam = {{"SoupBowlParticle.plist", Steam::When::Full, {0, 22}}},
         .tapSound = "Common_Tap.wav", .pulses = true},
        {.name = "kadhai",
         .spots = {{{866, 132}}},
         .foods = {{""}, {"pudding"}},
         .time = "PA6_MilkShake_FryTime",
         .feeds = "pudding bowl", .fillsAll = true, .alone = true, .rests = 0.5f,
         .under = "PA_6_MilkShake_Kadhai.png",
         .ring = {0, -38},
         .startSound = ""},
    },
};

// Passes on the table and adds no behavior, so a change to this kitchen's play belongs in the
// table.
PlayArea6_Rakshabandhan::PlayArea6_Rakshabandhan() : Kitchen(Menu) {}

// The list is worked out from the table on each call, so there is no second list of names to keep
// in step with it.
std::vector<std::string> PlayArea6_Rakshabandhan::pictures() { return picturesOf(Menu); }
