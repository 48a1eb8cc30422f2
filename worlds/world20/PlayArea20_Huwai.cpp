/*
 * Describes the Hawaiian beach bar as one constant table and gives it to Kitchen, which runs the
 * level from it. Three lines of work stand side by side: meat from a pan onto rice, noodles from a
 * pan into a bowl, and ice from a machine into dishes that then get syrup and a topping. In each,
 * the cooking station passes its result to the serving station named in .feeds, and a food can
 * answer an order once it lists dish numbers. The same table also supplies the picture list, so
 * the artwork is named in one place.
 */
#include "worlds/world20/PlayArea20_Huwai.h"

#include "kitchen/KitchenPictures.h"

// Dishes are known by their number, not their position, and several numbers can share one food:
// banana gola answers 7, 9 and 12. Order of assembly matters. Rice must be in the dish before meat
// fits, while noodles go into an empty bowl. Ice becomes dish 5 with syrup, and then takes ice
// cream or banana but not both, as each is added to plain gola. One run of the machine fills all
// empty gola dishes; its pictures are 2 to 7 while working, 8 when done and 9 to 12 when burnt.
// The praised dishes are exactly those served from the gola dish.
const KitchenTable PlayArea20_Huwai::Menu{
    .world = 20,
    .background = "PA20_Back_BG.png",
    .counter = "PA20_Table_BG.png",
    .orderPicture = "PA20_Customer_Item_%d.png",

    .dishes = {
        {1, {"PA20_Noodles_Raw_Coin"}},
        {2, {"PA20_Noodles_Raw_Coin", "PA20_Egg_Raw_Coin"}},
        {3, {"PA20_Noodles_Raw_Coin", "PA20_Egg_Raw_Coin", "PA20_Brocolli_Raw_Coin"}},
        {8, {"PA20_Noodles_Raw_Coin", "PA20_Egg_Raw_Coin", "PA20_Brocolli_Raw_Coin"}},
        {11, {"PA20_Noodles_Raw_Coin", "PA20_Egg_Raw_Coin", "PA20_Brocolli_Raw_Coin"}},
        {4, {"PA20_Rice_Raw_Coin", "PA20_Meat_Raw_Coin"}},
        {5, {"PA20_Gola_Raw_Coin", "PA20_Color_Raw_Coin"}},
        {6, {"PA20_Gola_Raw_Coin", "PA20_Color_Raw_Coin", "PA20_WhiteCream_Raw_Coin"}},
        {10, {"PA20_Gola_Raw_Coin", "PA20_Color_Raw_Coin", "PA20_WhiteCream_Raw_Coin"}},
        {7, {"PA20_Gola_Raw_Coin", "PA20_Color_Raw_Coin", "PA20_Banana_Raw_Coin"}},
        {9, {"PA20_Gola_Raw_Coin", "PA20_Color_Raw_Coin", "PA20_Banana_Raw_Coin"}},
        {12, {"PA20_Gola_Raw_Coin", "PA20_Color_Raw_Coin", "PA20_Banana_Raw_Coin"}},
    },

    .unlocks = {
        {543, "PA20_Egg_UnLock"}, {545, "PA20_Icecream_UnLock"}, {550, "PA20_Brocolli_UnLock"}, {555, "PA20_Banana_UnLock"},
    },

    .sources = {
        {.part = "raw noodles", .picture = "PA20_Noddles_Raw.png",      .place = {934, 143}},
        {.part = "egg",         .picture = "PA20_Egg_Raw.png",          .place = {793, 136}, .unlock = "PA20_Egg_UnLock"},
        {.part = "broccoli",    .picture = "PA20_Brocolli_Raw.png",     .place = {667, 136}, .unlock = "PA20_Brocolli_UnLock"},
        {.part = "raw meat",    .picture = "PA20_Meat_Raw.png",         .place = {96, 143}},
        {.part = "rice",        .picture = "PA20_Rice_Raw.png",         .place = {317, 138}},
        // The machine stands on it, so that a tap on the idle machine starts it.
        {.part = "ice block",   .picture = "PA20_Gola_Stand.png",       .place = {511, 151}},
        {.part = "syrup",       .picture = "PA20_Gola_Color_Raw.png",   .place = {376, 277}},
        {.part = "ice cream",   .picture = "PA20_Gola_Icecream.png",    .place = {510, 291}, .unlock = "PA20_Icecream_UnLock"},
        {.part = "banana",      .picture = "PA20_Banana_Raw.png",       .place = {645, 277}, .unlock = "PA20_Banana_UnLock"},
    },

    .stations = {
        {.name = "meat dish",
         .spots = {{{235, 250}, 1}, {{259, 327}, 0.95f}, {{280, 400}, 0.9f}},
         .count = "PA20_Meat_Dish",
         .foods = {{"",          {},                 "PA20_Meat_Dish_1.png"},
                   {"rice",      {{"rice"}},         "PA20_Meat_Dish_2.png"},
                   {"meat rice", {{"meat", "rice"}}, "PA20_Meat_Dish_3.png", {4}}},
         .tapSound = "Common_Tap.wav", .pulses = true},
        {.name = "meat pan",
         .spots = {{{94, 258}, 1}, {{125, 334}, 0.9f}, {{154, 402}, 0.8f}},
         .count = "PA20_Meat_Pan",
         .foods = {{""}, {.name = "meat", .made = {{"raw meat"}}, .picture = "PA20_Meat_Ani_7.png",
                          .working = {"PA20_Meat_Ani_%d.png", 1, 6, 0.5f}, .burnt = "PA20_Meat_Ani_8.png"}},
         .time = "PA20_Meat_FryTime",
         .feeds = "meat dish",
         .under = "PA20_Meat_Pan.png",
         .ring = {-52, 34}},

        {.name = "noodle bowl",
         .spots = {{{810, 250}, 1}, {{790, 327}, 0.95f}, {{771, 400}, 0.9f}},
         .count = "PA20_Noodles_Dish",
         .foods = {{"",                 {},                        "PA20_Noodles_Bowl_1.png"},
                   {"noodles",          {{"noodles"}},             "PA20_Noodles_Bowl_2.png", {1}},
                   {"egg noodles",      {{"egg", "noodles"}},      "PA20_Noodles_Bowl_3.png", {2}},
                   {"broccoli noodles", {{"broccoli", "noodles"}}, "PA20_Noodles_Bowl_4.png", {3, 8, 11}}},
         .tapSound = "Common_Tap.wav", .pulses = true},
        {.name = "noodle pan",
         .spots = {{{946, 258}, 1}, {{914, 334}, 0.9f}, {{884, 402}, 0.8f}},
         .count = "PA20_Noodles_Pan",
         .foods = {{""}, {.name = "noodles", .made = {{"raw noodles"}}, .picture = "PA20_Noodles_Texture_2.png",
                          .working = "PA20_Noodles_Texture_1.png", .burnt = "PA20_Noodles_Texture_3.png"}},
         .time = "PA20_Noodles_FryTime",
         .feeds = "noodle bowl",
         .under = "PA20_Noodles_Pan.png",
         .ring = {52, 34}},

        {.name = "gola dish",
         .spots = {{{402, 389}}, {{520, 389}}, {{638, 389}}},
         .count = "PA20_Gola_Dish",
         .foods = {{"",               {},                      "PA20_Gola_Dish_1.png"},
                   {"ice",            {{"ice"}},               "PA20_Gola_Dish_2.png"},
                   {"gola",           {{"syrup", "ice"}},      "PA20_Gola_Dish_3.png", {5}},
                   {"ice cream gola", {{"ice cream", "gola"}}, "PA20_Gola_Dish_4.png", {6, 10}},
                   {"banana gola",    {{"banana", "gola"}},    "PA20_Gola_Dish_5.png", {7, 9, 12}}},
         .tapSound = "Common_Tap.wav", .pulses = true},
        {.name = "gola machine",
         .spots = {{{511, 151}}},
         .foods = {{"", {}, "PA20_Gola_Raw_1.png"},
                   {.name = "ice", .made = {{"ice block"}}, .picture = "PA20_Gola_Raw_8.png",
                    .working = {"PA20_Gola_Raw_%d.png", 2, 7, 0.2f, true}, .burnt = {"PA20_Gola_Raw_%d.png", 9, 12, 0.375f}}},
         .time = "PA20_Gola_FryTime",
         .feeds = "gola dish", .fillsAll = true,
         .ring = {-62, 62},
         .startSound = "Common_Tap.wav",
         .pulses = true},
    },

    .bubbleY = 130,
    .bubbleSize = 1.12f,
    .curtain = true,
    .clockStarts = 0,
    .praisedDishes = {5, 6, 7, 9, 10, 12},
};

// Nothing is set up here beyond the base class: stations, unlock levels and pictures come from
// Menu. To change the kitchen, edit the table, and keep its keys in step with the upgrade shelf of
// this world.
PlayArea20_Huwai::PlayArea20_Huwai() : Kitchen(Menu) {}

// Derives the picture names from Menu instead of keeping a second list, so a picture added to the
// table needs no entry here. The result is a new vector that belongs to the caller.
std::vector<std::string> PlayArea20_Huwai::pictures() { return picturesOf(Menu); }
