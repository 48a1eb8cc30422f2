/*
 * Sets up the kitchen of world 3 as a single table that Kitchen runs. Food reaches the customer by
 * two routes. Raw chicken and raw BBQ go from a source to a cook bank, whose recipe yields the
 * cooked part, and from there to a plate in a rack. Soup and nachos come from fillers, which
 * supply their racks directly. In the racks, moves add toppings one at a time, and every state
 * except the empty one carries the number of the dish it can be served as. The dish list then ties
 * that number to the coin keys that the upgrade screen raises.
 */
#include "worlds/world03/PlayArea_Chicken_View.h"

#include "kitchen/KitchenPictures.h"

namespace {

using Verb = TapRow::Verb;

}  // namespace

// A move reads: this part, onto this content, gives that content. A chicken plate thus goes from
// empty to chicken (dish 1), red chicken (2) and salad chicken (4), and salad can't go onto plain
// chicken. Toppings must therefore unlock in that order: red chatni at level 34 before salad at
// 40, yellow at 33 before green at 38. Dish numbers are labels, not positions; 3 and 7 are unused.
// The raw nachos, their rack and their filler share one unlock key so that they open together.
// Parts, racks and banks are linked by name, so rename one everywhere, including in `taps`.
const KitchenTable PlayArea_Chicken_View::Menu{
    .world = 3,
    .background = "CV_BG.png",
    .counter = "CV_Table.png",
    .orderPicture = "CV_Customer_Item_%d.png",

    .dishes = {
        {1, {"CV_Chicken_Raw_Coin"}},
        {2, {"CV_Chicken_Raw_Coin", "CV_Chicken_RedChatni_Coin"}},
        {4, {"CV_Chicken_Raw_Coin", "CV_Chicken_RedChatni_Coin", "CV_Chicken_Salad_Coin"}},
        {5, {"CV_BBQ_Raw_Coin"}},
        {6, {"CV_BBQ_Raw_Coin", "CV_BBQ_YellowChatni_Coin"}},
        {8, {"CV_BBQ_Raw_Coin", "CV_BBQ_YellowChatni_Coin", "CV_BBQ_GrenChatni_Coin"}},
        {9, {"CV_Soup_Bowl_Coin"}},
        {10, {"CV_Soup_Bowl_Coin", "CV_Soup_Stick_Coin"}},
        {11, {"CV_Nachos_Raw_Coin"}},
        {12, {"CV_Nachos_Raw_Coin", "CV_Nachos_Chatni_Coin"}},
    },

    .sources = {
        {.part = "raw chicken",   .picture = "CV_Chicken_Raw.png",        .place = {52, 272}},
        {.part = "red chatni",    .picture = "CV_Chicken_Red_Chatni.png", .place = {128, 424}, .unlock = "CV_Chicken_RedChatni_UnLock", .level = 34},
        {.part = "salad",         .picture = "CV_Chicken_Salad.png",      .place = {97, 355},  .unlock = "CV_Chicken_Salad_UnLock",     .level = 40},
        {.part = "raw BBQ",       .picture = "CV_BBQ_Raw.png",            .place = {619, 136}},
        {.part = "yellow chatni", .picture = "CV_BBQ_YellowSource.png",   .place = {787, 141}, .unlock = "CV_BBQ_YellowChatni_UnLock",  .level = 33},
        {.part = "green chatni",  .picture = "CV_BBQ_GreenSource.png",    .place = {930, 146}, .unlock = "CV_BBQ_GreenChatni_UnLock",   .level = 38},
        {.part = "soup stick",    .picture = "CV_Soup_Stick_1.png",       .place = {977, 247}, .unlock = "CV_Soup_Stick_UnLock",        .level = 54, .mirrored = true, .sound = ""},
        {.part = "raw nachos",    .picture = "CV_Nachos_Raw.png",         .place = {78, 144},  .unlock = "CV_Nachos_UnLock",            .level = 50},
        {.part = "nachos chatni", .picture = "CV_Nachos_Chatni.png",      .place = {271, 144}, .unlock = "CV_Nachos_Chatni_UnLock",     .level = 56},
    },

    .cookBanks = {
        {.name = "pan",
         .spots = {{{182, 264}, 1}, {{218, 347}, 0.9f}, {{249, 415}, 0.8f}},
         .count = "CV_Chicken_Stove",
         .time = "CV_Chicken_FryTime",
         .recipes = {{"raw chicken", "chicken", "CV_Chicken_Texture_1.png", "CV_Chicken_Texture_2.png", "CV_Chicken_Texture_3.png"}},
         .pan = "CV_Chicken_Pan_1.png",
         .ring = {77, 27},
         .simmer = "Prtcl_FryPanOil.plist",
         .hops = true},
        {.name = "grill",
         .spots = {{{817, 240}, 1,    "CV_BBQ_Lock_1.png", {808, 247}},
                   {{781, 327}, 0.9f, "CV_BBQ_Lock_2.png", {779, 329}},
                   {{753, 400}, 0.8f, "CV_BBQ_Lock_3.png", {750, 403}}},
         .count = "CV_BBQ_Stove",
         .time = "CV_BBQ_FryTime",
         .recipes = {{"raw BBQ", "BBQ", "CV_BBQ_Stove_1.png", "CV_BBQ_Stove_2.png", "CV_BBQ_Stove_3.png"}},
         .ring = {54, 50},
         .simmer = "lvl43_BBQredsmoke.plist"},
    },

    .racks = {
        {.name = "chicken plate",
         .spots = {{{325, 254}, 1}, {{346, 338}, 0.9f}, {{358, 416}, 0.8f}},
         .count = "CV_Chicken_Plates",
         .contents = {{"empty",         "CV_Chicken_Serving_Plate_1.png"},
                      {"chicken",       "CV_Chicken_Serving_Plate_2.png", {1}},
                      {"red chicken",   "CV_Chicken_Serving_Plate_3.png", {2}},
                      {"salad chicken", "CV_Chicken_Serving_Plate_5.png", {4}}},
         .moves = {{"chicken",    "empty",       "chicken"},
                   {"red chatni", "chicken",     "red chicken"},
                   {"salad",      "red chicken", "salad chicken"}}},
        {.name = "BBQ plate",
         .spots = {{{648, 260}, 1}, {{635, 341}, 0.9f}, {{619, 417}, 0.8f}},
         .count = "CV_BBQ_Plates",
         .contents = {{"empty",      "CV_BBQ_Plates_1.png"},
                      {"BBQ",        "CV_BBQ_Plates_2.png", {5}},
                      {"yellow BBQ", "CV_BBQ_Plates_3.png", {6}},
                      {"green BBQ",  "CV_BBQ_Plates_5.png", {8}}},
         .moves = {{"BBQ",           "empty",      "BBQ"},
                   {"yellow chatni", "BBQ",        "yellow BBQ"},
                   {"green chatni",  "yellow BBQ", "green BBQ"}}},
        {.name = "soup bowl",
         .spots = {{{926, 290}}, {{891, 360}}, {{858, 428}}},
         .count = "CV_Soup_Bowl",
         .contents = {{"empty",      "CV_Soup_Bowl_1.png"},
                      {"soup",       "CV_Soup_Bowl_2.png", {9}},
                      {"stick soup", "CV_Soup_Bowl_3.png", {10}}},
         .moves = {{"soup",       "empty", "soup"},
                   {"soup stick", "soup",  "stick soup"}},
         .steam = "SoupBowlParticle.plist",
         .steamPlace = {2, 8},
         .tapSound = "Common_Tap.wav",
         .pulses = true},
        {.name = "nachos plate",
         .spots = {{{481, 256}, 1}, {{482, 338}, 0.9f}, {{481, 414}, 0.8f}},
         .count = "CV_Nachos_Plates",
         .unlock = "CV_Nachos_UnLock",
         .contents = {{"empty",         "CV_Nachos_Plate_1.png"},
                      {"nachos",        "CV_Nachos_Plate_2.png", {11}},
                      {"chatni nachos", "CV_Nachos_Plate_3.png", {12}}},
         .moves = {{"nachos",        "empty",  "nachos"},
                   {"nachos chatni", "nachos", "chatni nachos"}}},
    },

    .fillers = {
        {.rack = "soup bowl", .part = "soup", .time = "CV_Soup_FryTime",
         .machine = "CV_Soup_Kadhai.png", .place = {983, 402}, .ring = {0, -24}},
        {.rack = "nachos plate", .part = "nachos", .time = "CV_Nachos_FryTime",
         .unlock = "CV_Nachos_UnLock",
         .machine = "CV_Nachos_Oil.png", .place = {437, 153}, .ring = {72, 26},
         .inside = "CV_Nachos_Inside_Oil_1.png",
         .serves = Filler::Serves::Plates, .fills = Filler::Fills::First},
    },

    .scenery = {{.picture = "CV_Soup_Stove.png", .place = {980, 366}}},

    .taps = {
        {Verb::Dustbin, "pan"}, {Verb::Dustbin, "grill"},
        {Verb::Serve, "soup bowl"}, {Verb::Take, "soup stick"},
        {Verb::Take, "raw chicken"}, {Verb::Move, "pan"}, {Verb::Serve, "chicken plate"},
        {Verb::Take, "red chatni"}, {Verb::Take, "salad"},
        {Verb::Take, "raw BBQ"}, {Verb::Serve, "BBQ plate"}, {Verb::Move, "grill"},
        {Verb::Take, "yellow chatni"}, {Verb::Take, "green chatni"}, {Verb::Take, "nachos chatni"},
        {Verb::Serve, "nachos plate"},
    },

    .burnTime = 15,
    .wakingBoosters = {Booster::Cupcake, Booster::MagicHat},
};

// Unlike the kitchen of world 1, this constructor sets no mark in the settings; it only hands over
// the table. Menu is static and so outlives every kitchen built from it.
PlayArea_Chicken_View::PlayArea_Chicken_View() : Kitchen(Menu) {}

// Works the names out from Menu on each call, so there is no second list to keep up to date when a
// picture in the table changes. The registry in worlds/Worlds.cpp makes the same call on the same
// Menu through Eatery, without going through this method; a picture added only here would
// therefore not appear in the list that the registry gives out.
std::vector<std::string> PlayArea_Chicken_View::pictures() { return picturesOf(Menu); }
