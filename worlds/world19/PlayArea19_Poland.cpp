/*
 * Defines the Polish kitchen entirely as data: the dishes customers order, the ingredients on the
 * counter and the stations that turn one into the other. An ingredient goes from a source to a
 * station, a cooking station hands its result to the station named in .feeds, and toppings are
 * added there until the food carries the number of an ordered dish. The parts are joined by name
 * only, so a source's part, a recipe's inputs and a station's name must agree letter for letter.
 * Coin, count and time keys connect the table to the upgrade screen, which raises or lowers their
 * values.
 */
#include "worlds/world19/PlayArea19_Poland.h"

// A recipe pair names what is added and what must already be there. Raw zurek cooks in the pot
// into "zurek", which has no dish number; bread makes it dish 1, meat dish 2 and sour cream dish
// 4. Toppings can't be skipped, so their unlocks follow the same order: meat at level 514 before
// sour cream at 520, green sauce at 513 before red at 518. Each .count station has three spots,
// matching the highest count on sale. PA14_salad_UnLock is the sour cream's key in .unlocks, in
// .sources and on the upgrade shelf, so change it in all three or none.
const KitchenTable PlayArea19_Poland::Menu{
    .background = "PA19_Back_BG.png",
    .counter = "PA19_Table_BG.png",
    .orderPicture = "PA19_Customer_Item_%d.png",

    .dishes = {
        {1,  {"PA19_Zurek_Raw_Coin", "PA19_Zurek_Bread_Coin"}},
        {2,  {"PA19_Zurek_Raw_Coin", "PA19_Zurek_Bread_Coin", "PA19_Zurek_Meat_Coin"}},
        {4,  {"PA19_Zurek_Raw_Coin", "PA19_Zurek_Bread_Coin", "PA19_Zurek_Meat_Coin", "PA19_Zurek_Salad_Coin"}},
        {5,  {"PA19_Kebab_Raw_Coin", "PA19_Kebab_Bread_Coin", "PA19_Kebab_Cabbage_Coin"}},
        {6,  {"PA19_Kebab_Raw_Coin", "PA19_Kebab_Bread_Coin", "PA19_Kebab_Cabbage_Coin", "PA19_Kebab_GreenSauce_Coin"}},
        {8,  {"PA19_Kebab_Raw_Coin", "PA19_Kebab_Bread_Coin", "PA19_Kebab_Cabbage_Coin", "PA19_Kebab_GreenSauce_Coin",
              "PA19_Kebab_RedSauce_Coin"}},
        {9,  {"PA19_Cholodnik_Coin"}},
        {10, {"PA19_Cholodnik_Coin"}},
        {11, {"PA19_Kolaczki_Raw_Coin"}},
        {12, {"PA19_Kolaczki_Raw_Coin"}},
    },

    .unlocks = {
        {513, "PA19_GreenChatney_UnLock"}, {514, "PA19_MeatRaw_UnLock"},  {518, "PA19_RedSauce_UnLock"},
        {520, "PA14_salad_UnLock"},        {530, "PA19_Kolaczki_UnLock"},
    },

    .scenery = {
        {.picture = "PA19_Zurek_Stove.png", .place = {882, 233}},
    },

    .sources = {
        {.part = "raw zurek",    .picture = "PA19_Zurek_Raw.png",      .place = {706, 234}},
        {.part = "zurek bread",  .picture = "PA19_Bread_Raw.png",      .place = {670, 322}},
        {.part = "meat",         .picture = "PA19_Meat_Raw.png",       .place = {791, 322}, .unlock = "PA19_MeatRaw_UnLock"},
        {.part = "sour cream",   .picture = "PA19_Salad_Raw.png",      .place = {912, 322}, .unlock = "PA14_salad_UnLock"},
        {.part = "raw kebab",    .picture = "PA19_Kebeb_Meat_Raw.png", .place = {120, 131}},
        {.part = "flatbread",    .picture = "PA19_Kebeb_Bread.png",    .place = {300, 131}, .sound = ""},
        {.part = "cabbage",      .picture = "PA19_Cabbage_Raw.png",    .place = {198, 238}},
        {.part = "green sauce",  .picture = "PA19_Green_Sauce.png",    .place = {225, 320}, .unlock = "PA19_GreenChatney_UnLock"},
        {.part = "red sauce",    .picture = "PA19_Red_Sauce.png",      .place = {246, 398}, .unlock = "PA19_RedSauce_UnLock"},
        {.part = "raw kolaczki", .picture = "PA19_Kolaczki_Raw.png",   .place = {507, 128}, .unlock = "PA19_Kolaczki_UnLock"},
    },

    .stations = {
        // Zurek: one pot fills all empty bowls, and every order includes at least bread.
        {.name = "zurek plate",
         .spots = {{{664, 401}}, {{781, 401}}, {{898, 401}}},
         .count = "PA19_Zurek_Plates",
         .foods = {{"",                 {},                             "PA19_Zurek_Plate_1.png"},
                   {"zurek",            {{"zurek"}},                    "PA19_Zurek_Plate_2.png"},
                   {"bread zurek",      {{"zurek bread", "zurek"}},     "PA19_Zurek_Plate_3.png", {1}},
                   {"meat zurek",       {{"meat", "bread zurek"}},      "PA19_Zurek_Plate_4.png", {2}},
                   {"sour cream zurek", {{"sour cream", "meat zurek"}}, "PA19_Zurek_Plate_5.png", {4}}},
         .tapSound = "Common_Tap.wav", .pulses = true},
        {.name = "zurek pot",
         .spots = {{{882, 247}}},
         .foods = {{""}, {.name = "zurek", .made = {{"raw zurek"}}, .picture = "PA19_Zurek_Ani_7.png",
                          .working = {"PA19_Zurek_Ani_%d.png", 1, 6}, .burnt = "PA19_Zurek_Ani_8.png"}},
         .time = "PA19_Zurek_FryTime",
         .feeds = "zurek plate", .fillsAll = true,
         .under = "PA19_Zurak_Pan.png",
         .food = {0, 8}, .ring = {67, -24}},

        // Kebab: flatbread on a plate, fried meat on it, then cabbage and the sauces.
        {.name = "kebab plate",
         .spots = {{{331, 240}, 1}, {{344, 323}, 0.93f}, {{354, 399}, 0.88f}},
         .count = "PA19_Kebab_Plates",
         .foods = {{"",                  {},                                   "PA19_Kebab_Plate_1.png"},
                   {"flatbread",         {{"flatbread"}},                      "PA19_Kebab_Plate_2.png"},
                   {"kebab",             {{"kebab", "flatbread"}},             "PA19_Kebab_Plate_3.png"},
                   {"cabbage kebab",     {{"cabbage", "kebab"}},               "PA19_Kebab_Plate_4.png", {5}},
                   {"green sauce kebab", {{"green sauce", "cabbage kebab"}},   "PA19_Kebab_Plate_5.png", {6}},
                   {"red sauce kebab",   {{"red sauce", "green sauce kebab"}}, "PA19_Kebab_Plate_6.png", {8}}}},
        {.name = "kebab pan",
         .spots = {{{66, 256}, 1}, {{102, 334}, 0.9f}, {{135, 404}, 0.8f}},
         .count = "PA19_Kebab_Stove",
         .foods = {{""}, {.name = "kebab", .made = {{"raw kebab"}}, .picture = "PA19_Kebeb_FryPan_7.png",
                          .working = {"PA19_Kebeb_FryPan_%d.png", 2, 6}, .burnt = "PA19_Kebeb_FryPan_8.png"}},
         .time = "PA19_Kebab_FryTime",
         .feeds = "kebab plate",
         .under = "PA19_Kebeb_FryPan_1.png",
         .food = {0, 6}, .ring = {-44, 28}},

        // Kolaczki are served straight from their ovens and never burn.
        {.name = "kolaczki oven",
         .spots = {{{506, 230}, 1, "PA19_Kolaczki_Oven_Lock_1.png", {506, 230}},
                   {{506, 307}, 1, "PA19_Kolaczki_Oven_Lock_1.png", {506, 307}},
                   {{506, 384}, 1, "PA19_Kolaczki_Oven_Lock_1.png", {506, 384}}},
         .count = "PA19_Kolaczki_Oven",
         .unlock = "PA19_Kolaczki_UnLock",
         .foods = {{"", {}, "PA19_Kolaczki_Oven_1.png"},
                   {.name = "kolaczki", .made = {{"raw kolaczki"}}, .picture = "PA19_KolaczkiInsidePan_2.png",
                    .dishes = {11, 12}, .working = "PA19_KolaczkiInsidePan_1.png",
                    .flight = "PA19_Customer_Item_11.png"}},
         .time = "PA19_Kolaczki_FryTime",
         .ring = {76, 18},
         .tapSound = "Common_Tap.wav"},

        // Cold beet soup: the ladle fills all empty bowls by itself.
        {.name = "chlodnik bowl",
         .spots = {{{836, 126}, 1.12f}, {{746, 126}, 1.12f}, {{656, 126}, 1.12f}},
         .count = "PA19_Cholodnik_Bowl",
         .foods = {{"",         {},             "PA19_Chlodnik_Bowl_1.png"},
                   {"chlodnik", {{"chlodnik"}}, "PA19_Chlodnik_Bowl_2.png", {9, 10}}},
         .tapSound = "Common_Tap.wav", .pulses = true},
        {.name = "chlodnik pot",
         .spots = {{{950, 124}}},
         .foods = {{""}, {"chlodnik"}},
         .time = "PA19_Chlodnik_FryTime",
         .feeds = "chlodnik bowl", .fillsAll = true, .automatic = true, .startDelay = 0.5f, .handOnDelay = 0.5f,
         .under = "PA19_Chlodnik_Raw.png",
         .ring = {-5, -34},
         .startSound = ""},
    },

    .curtain = true,
};

// Passes the same Menu object that the upgrade screen of this world names as its kitchen, so play
// and shop can't drift apart. Menu is a static member and exists once however many kitchens are
// created. Because it is const, what changes during a level has to be kept outside it, and a new
// kitchen starts from the same table.
PlayArea19_Poland::PlayArea19_Poland() : Kitchen(Menu) {}
