/*
 * Describes the Korean kitchen as one constant table that the base class Kitchen is built from.
 * Three lines of food run side by side: bibimbap, built in the bowl and finished with an egg from
 * the pan; noodles on bean paste; and porridge, whose pot needs no ingredient from the sources. A
 * cooking station names the station it serves in .feeds, and a bowl or plate moves from one food
 * to the next whenever a recipe matches what is added. Parts, foods and stations are joined by
 * name only, so a renamed one must be changed wherever it appears.
 */
#include "worlds/world17/PlayArea_17_Korean.h"

#include "kitchen/KitchenPictures.h"

// The bowl needs an entry for each stage, so both orders meet in one food: rice, spinach, carrot
// and rice, carrot, spinach both end in "spinach and carrot", and the egg then makes the bibimbap
// for dishes 1 and 5. Two greens or two roots together have no recipe, nor has an egg on an
// unfinished bowl. Noodles need bean paste under them (dish 9), and cucumber needs the noodles
// (dish 10). In the pans the pictures run on: egg frames 1 to 3 while cooking, 4 when done, 5 when
// burnt. Porridge bowl and pot share one unlock, level 470, and must open together.
const KitchenTable PlayArea_17_Korean::Menu{
    .world = 17,
    .background = "PA17_Back_BG.png",
    .counter = "PA17_Table_BG.png",
    .orderPicture = "PA17_Customer_Item_%d.png",

    // Mushrooms and meat are part of the price, though nobody has to put them into the bowl.
    .dishes = {
        {1, {"PA17_Spinach_Raw_Coin", "PA17_Carrot_Raw_Coin", "PA17_Mashroom_Raw_Coin"}},
        {2, {"PA17_Spinach_Raw_Coin", "PA17_Radish_Raw_Coin", "PA17_Mashroom_Raw_Coin"}},
        {4, {"PA17_Broccoli_Raw_Coin", "PA17_Radish_Raw_Coin", "PA17_Mashroom_Raw_Coin"}},
        {5, {"PA17_Spinach_Raw_Coin", "PA17_Carrot_Raw_Coin", "PA17_Mashroom_Raw_Coin"}},
        {6, {"PA17_Broccoli_Raw_Coin", "PA17_Carrot_Raw_Coin", "PA17_Mashroom_Raw_Coin"}},
        {8, {"PA17_Broccoli_Raw_Coin", "PA17_Carrot_Raw_Coin", "PA17_MeatBBQ_Raw_Coin"}},
        {9, {"PA17_BeanPast_Raw_Coin", "PA17_Noodles_Raw_Coin"}},
        {10, {"PA17_BeanPast_Raw_Coin", "PA17_Noodles_Raw_Coin", "PA17_Cucumber_Raw_Coin"}},
        {11, {"PA17_Soup_Raw_Coin"}},
        {12, {"PA17_Soup_Raw_Coin"}},
    },

    .unlocks = {
        {453, "PA17_Broccoli_UnLock"}, {458, "PA17_Raddish_UnLock"}, {470, "PA17_Soup_UnLock"}, {474, "PA17_Cucumber_UnLock"},
    },

    .sources = {
        {.part = "spinach",        .picture = "PA17_Spinach.png",  .place = {206, 134}, .sound = ""},
        {.part = "broccoli",       .picture = "PA17_Broccoli.png", .place = {344, 134}, .unlock = "PA17_Broccoli_UnLock", .sound = ""},
        {.part = "carrot",         .picture = "PA17_Carrot.png",   .place = {284, 410}, .sound = ""},
        {.part = "radish",         .picture = "PA17_Raddish.png",  .place = {400, 410}, .unlock = "PA17_Raddish_UnLock", .sound = ""},
        {.part = "rice",           .picture = "PA17_Rice_Raw.png", .place = {494, 136}, .sound = ""},
        {.part = "raw egg",        .picture = "PA17_Egg_Raw.png",  .place = {521, 276}},
        {.part = "cucumber",       .picture = "PA17_Cucumber.png", .place = {672, 134}, .unlock = "PA17_Cucumber_UnLock"},
        {.part = "noodles",        .picture = "PA17_Noodles.png",  .place = {818, 134}},
        {.part = "raw bean paste", .picture = "PA17_Been_Raw.png", .place = {958, 138}},
    },

    .stations = {
        {.name = "porridge bowl",
         .spots = {{{82, 247}}, {{112, 331}, 0.9f}, {{140, 404}, 0.8f}},
         .count = "PA17_Soup_Bowl",
         .unlock = "PA17_Soup_UnLock",
         .foods = {{"",         {},             "PA17_Soup_Bowl_1.png"},
                   {"porridge", {{"porridge"}}, "PA17_Soup_Bowl_2.png", {11, 12}}},
         .tapSound = "Common_Tap.wav", .pulses = true},
        {.name = "porridge pot",
         .spots = {{{66, 132}}},
         .unlock = "PA17_Soup_UnLock",
         .foods = {{""}, {"porridge"}},
         .time = "PA17_Soup_FryTime",
         .feeds = "porridge bowl", .fillsAll = true, .alone = true,
         .under = "PA17_Soup_Raw.png",
         .ring = {44, -34},
         .startSound = ""},

        // A green and a root vegetable come onto the rice in any order, and last of all the egg.
        {.name = "bibimbap bowl",
         .spots = {{{240, 240}}, {{381, 240}}, {{256, 328}, 0.9f, "PA17_Bimibap_Lock_3.png", {256, 328}},
                   {{384, 328}, 0.9f, "PA17_Bimibap_Lock_4.png", {384, 328}}},
         .count = "PA17_Bibimbap_Plate",
         .foods = {{"",                         {},                                                               "PA17_Bibimbap_Plates_1.png"},
                   {"plain rice",               {{"rice"}},                                                       "PA17_Bibimbap_Plates_2.png"},
                   {"spinach rice",             {{"spinach", "plain rice"}},                                      "PA17_Bibimbap_Plates_3.png"},
                   {"broccoli rice",            {{"broccoli", "plain rice"}},                                     "PA17_Bibimbap_Plates_4.png"},
                   {"carrot rice",              {{"carrot", "plain rice"}},                                       "PA17_Bibimbap_Plates_5.png"},
                   {"radish rice",              {{"radish", "plain rice"}},                                       "PA17_Bibimbap_Plates_6.png"},
                   {"spinach and carrot",       {{"carrot", "spinach rice"}, {"spinach", "carrot rice"}},         "PA17_Bibimbap_Plates_7.png"},
                   {"spinach and radish",       {{"radish", "spinach rice"}, {"spinach", "radish rice"}},         "PA17_Bibimbap_Plates_8.png"},
                   {"broccoli and carrot",      {{"carrot", "broccoli rice"}, {"broccoli", "carrot rice"}},       "PA17_Bibimbap_Plates_9.png"},
                   {"broccoli and radish",      {{"radish", "broccoli rice"}, {"broccoli", "radish rice"}},       "PA17_Bibimbap_Plates_10.png"},
                   {"spinach carrot bibimbap",  {{"egg", "spinach and carrot"}},                                  "PA17_Bibimbap_Plates_11.png", {1, 5}},
                   {"spinach radish bibimbap",  {{"egg", "spinach and radish"}},                                  "PA17_Bibimbap_Plates_12.png", {8}},
                   {"broccoli carrot bibimbap", {{"egg", "broccoli and carrot"}},                                 "PA17_Bibimbap_Plates_13.png", {6, 2}},
                   {"broccoli radish bibimbap", {{"egg", "broccoli and radish"}},                                 "PA17_Bibimbap_Plates_14.png", {4}}},
         .pulses = true},
        {.name = "egg pan",
         .spots = {{{650, 240}}, {{643, 328}, 0.95f}, {{636, 404}, 0.9f}, {{524, 404}, 0.9f}},
         .count = "PA17_Egg_Stove",
         .foods = {{""}, {.name = "egg", .made = {{"raw egg"}}, .picture = "PA17_Egg_Ani_4.png",
                          .working = {"PA17_Egg_Ani_%d.png", 1, 3, 0.2f}, .burnt = "PA17_Egg_Ani_5.png"}},
         .time = "PA17_Egg_FryTime",
         .feeds = "bibimbap bowl",
         .under = "PA17_EggStove.png",
         .food = {-12, 6}, .ring = {40, 26}},

        {.name = "bean plate",
         .spots = {{{786, 240}}, {{764, 328}, 0.9f}, {{744, 404}, 0.8f}},
         .count = "PA17_Been_Plate",
         .foods = {{"",                 {},                                 "PA11_Been_Plate_1.png"},
                   {"bean paste",       {{"bean paste"}},                   "PA11_Been_Plate_2.png"},
                   {"noodles",          {{"noodles", "bean paste"}},        "PA11_Been_Plate_3.png", {9}},
                   {"cucumber noodles", {{"cucumber", "noodles"}},          "PA11_Been_Plate_4.png", {10}}},
         .pulses = true},
        {.name = "bean pan",
         .spots = {{{946, 246}}, {{911, 332}, 0.9f}, {{880, 404}, 0.8f}},
         .count = "PA17_Been_Stove",
         .foods = {{""}, {.name = "bean paste", .made = {{"raw bean paste"}}, .picture = "PA17_Been_InsideStove_5.png",
                          .working = {"PA17_Been_InsideStove_%d.png", 1, 4, 0.1f, true}, .burnt = "PA17_Been_InsideStove_6.png"}},
         .time = "PA17_Bean_FryTime",
         .feeds = "bean plate",
         .under = "PA17_Been_Pan.png",
         .food = {0, 8}, .ring = {49, 28}},
    },

    .bubbleY = 127, .bubbleSize = 1.15f, .backgroundLift = 30,
    .curtain = true,
    .clockStarts = 0, .judgedAfter = 2,
    .comboCoins = {2, 4, 6, 8},
};

// Hands the static table to the base class, which is constructed before anything this class could
// hold. Members that the table does not name, such as the lessons, keep the defaults of
// KitchenTable, so leaving out a setting is a choice of its default and not an error. Keep the
// named ones in the order in which the type declares them, or the table will not compile.
PlayArea_17_Korean::PlayArea_17_Korean() : Kitchen(Menu) {}

// Collects the picture names from the same table the kitchen is built from, so a new food or
// station needs no entry in a separate list. Names are written out in full there and do not follow
// from .world: the bean plate's pictures begin with PA11_, though the world is 17. A list made
// from the world's prefix would miss them. The caller gets a vector of its own and may change it
// without touching Menu.
std::vector<std::string> PlayArea_17_Korean::pictures() { return picturesOf(Menu); }
