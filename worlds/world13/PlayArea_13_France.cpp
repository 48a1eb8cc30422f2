/*
 * Describes a whole kitchen as data, in one constant table that the base class Kitchen is built
 * from. Raw food goes from a source into a station that cooks it, then through that station's
 * .feeds to a plate station, where toppings turn it into a dish that can be served. Sources, foods
 * and stations refer to each other by name. Prices, counts, cooking times and unlocks are string
 * keys that the upgrade screen of this world uses too, so a key renamed here has to be renamed
 * there.
 */
#include "worlds/world13/PlayArea_13_France.h"

#include "kitchen/KitchenPictures.h"

// A pair in .made is the added part and the food already there. Dough becomes a croissant in the
// oven and serves dish 1 on the plate, dish 2 with jam, and dish 4 with cream on top of the jam;
// cream has no recipe on a plain croissant. The unlock levels follow such chains: jam 338 before
// cream 344, sauce 334 before potatoes 342, chocolate 333 before banana 340 and strawberry 350.
// Keep that order, or a topping opens before the food it needs. Names in .feeds and .taps must
// match letter for letter.
const KitchenTable PlayArea_13_France::Menu{
    .world = 13,
    .background = "PA13_Back_BG.png",
    .counter = "PA13_Table.png",
    .orderPicture = "PA13_Customer_Item_%d.png",

    .dishes = {
        {1,  {"PA13_Croissant_Dought_Raw_Coin"}},
        {2,  {"PA13_Croissant_Dought_Raw_Coin", "PA13_Berry_Jam_Coin"}},
        {4,  {"PA13_Croissant_Dought_Raw_Coin", "PA13_Berry_Jam_Coin", "PA13_White_Cream_Coin"}},
        {5,  {"PA13_Duck_Raw_Coin"}},
        {6,  {"PA13_Duck_Raw_Coin", "PA13_Duck_Soup_Coin"}},
        {8,  {"PA13_Duck_Raw_Coin", "PA13_Duck_Soup_Coin", "PA13_Duck_Poteto_Coin"}},
        {9,  {"PA13_Crapes_Raw_Coin", "PA13_Choclete_Coin"}},
        {10, {"PA13_Crapes_Raw_Coin", "PA13_Choclete_Coin", "PA13_Banana_Coin"}},
        {11, {"PA13_Crapes_Raw_Coin", "PA13_Choclete_Coin", "PA13_Strewberry_Coin"}},
        {12, {"PA13_Crapes_Raw_Coin", "PA13_Choclete_Coin", "PA13_Strewberry_Coin"}},
    },

    .unlocks = {
        {333, "PA13_Crapes_UnLock"}, {334, "PA13_BBQ_Sauce_UnLock"}, {338, "PA13_BerryJam_UnLock"},
        {340, "PA13_Banana_UnLock"}, {342, "PA13_Potato_UnLock"}, {344, "PA13_WhiteCream_UnLock"},
        {350, "PA13_Strewberry_UnLock"},
    },

    .sources = {
        {.part = "batter",     .picture = "PA13_Crepes_Raw.png",      .place = {101, 141}, .unlock = "PA13_Crapes_UnLock"},
        {.part = "chocolate",  .picture = "PA13_Crepes_Choclete.png", .place = {234, 246}, .unlock = "PA13_Crapes_UnLock"},
        {.part = "banana",     .picture = "PA13_Banana.png",          .place = {259, 337}, .unlock = "PA13_Banana_UnLock"},
        {.part = "strawberry", .picture = "PA13_Strawberry.png",      .place = {283, 401}, .unlock = "PA13_Strewberry_UnLock"},
        {.part = "dough",      .picture = "PA13_Croissant_Dough.png", .place = {265, 139}},
        {.part = "raw duck",   .picture = "PA13_Duck_Raw.png",        .place = {401, 141}},
        {.part = "jam",        .picture = "PA13_Berry_Jam.png",       .place = {781, 394}, .unlock = "PA13_BerryJam_UnLock"},
        {.part = "cream",      .picture = "PA13_White_Cream.png",     .place = {886, 394}, .unlock = "PA13_WhiteCream_UnLock"},
        {.part = "sauce",      .picture = "PA13_BBQ_Soup.png",        .place = {818, 275}, .unlock = "PA13_BBQ_Sauce_UnLock"},
        {.part = "potatoes",   .picture = "PA13_Potato.png",          .place = {940, 282}, .unlock = "PA13_Potato_UnLock"},
    },

    .stations = {
        {.name = "crepe pan",
         .spots = {{{84, 274}, 0.97f}, {{122, 350}, 0.88f}, {{156, 418}, 0.79f}},
         .count = "PA13_Crabes_Stove",
         .unlock = "PA13_Crapes_UnLock",
         .foods = {{""}, {.name = "crepe", .made = {{"batter"}}, .picture = "PA13_Crapes_Texture_6.png",
                          .working = {"PA13_Crapes_Texture_%d.png", 1, 5, 0.12f}, .burnt = "PA13_Crapes_Texture_7.png"}},
         .time = "PA13_Crepes_FryTime",
         .feeds = "crepe plate",
         .under = "PA13_Crapes_Pan.png",
         .food = {0, 6},
         .ring = {58, 24}},
        {.name = "crepe plate",
         .spots = {{{385, 250}, 1}, {{397, 331}, 0.93f}, {{402, 403}, 0.85f}},
         .count = "PA13_Crabes_Plates",
         .unlock = "PA13_Crapes_UnLock",
         .foods = {{"",                 {},                                  "PA13_Crapes_Plate_1.png"},
                   {"crepe",            {{"crepe"}},                         "PA13_Crapes_Plate_2.png"},
                   {"chocolate crepe",  {{"chocolate", "crepe"}},            "PA13_Crapes_Plate_3.png", {9}},
                   {"banana crepe",     {{"banana", "chocolate crepe"}},     "PA13_Crapes_Plate_4.png", {10}},
                   {"strawberry crepe", {{"strawberry", "chocolate crepe"}}, "PA13_Crapes_Plate_5.png", {11, 12}}}},

        // Croissants and ducks take turns in the same ovens, and on the same plates.
        {.name = "oven",
         .spots = {{{546, 136}}, {{679, 138}}, {{816, 141}}, {{949, 142}}},
         .count = "PA13_Combine_Stove",
         .foods = {{""},
                   {.name = "croissant", .made = {{"dough"}}, .picture = "PA13_ Croissant_Texture_2.png",
                    .working = "PA13_ Croissant_Texture_1.png", .burnt = "PA13_ Croissant_Texture_3.png"},
                   {.name = "duck", .made = {{"raw duck"}}, .picture = "PA13_Duck_Texture_2.png",
                    .working = "PA13_Duck_Texture_1.png", .burnt = "PA13_Duck_Texture_3.png"}},
         .time = "PA13_Combine_FryTime",
         .feeds = "oven plate",
         .under = "PA13_Oven_%d.png",
         .lid = "PA13_Oven_Door_%d.png",
         .food = {0, 1},
         .ring = {48, 44}},
        {.name = "oven plate",
         .spots = {{{546, 268}, 1}, {{684, 268}, 1}, {{544, 387}, 0.9f}, {{668, 387}, 0.9f}},
         .count = "PA13_Combine_Plates",
         .foods = {{"",                {},                            "PA13_Crusion_Plate_1.png"},
                   {"croissant",       {{"croissant"}},               "PA13_Crusion_Plate_2.png", {1}},
                   {"jam croissant",   {{"jam", "croissant"}},        "PA13_Crusion_Plate_3.png", {2}},
                   {"cream croissant", {{"cream", "jam croissant"}},  "PA13_Crusion_Plate_4.png", {4}},
                   {.name = "duck",          .made = {{"duck"}},                   .picture = "PA13_Duck_Plate_2.png", .dishes = {5}, .leaves = "PA13_Duck_Plate_1.png"},
                   {.name = "sauce duck",    .made = {{"sauce", "duck"}},          .picture = "PA13_Duck_Plate_3.png", .dishes = {6}, .leaves = "PA13_Duck_Plate_1.png"},
                   {.name = "potatoes duck", .made = {{"potatoes", "sauce duck"}}, .picture = "PA13_Duck_Plate_4.png", .dishes = {8}, .leaves = "PA13_Duck_Plate_1.png"}},
         .pulses = true},
    },

    .bubbleSize = 1.1f,

    .tutorialKey = "FirstTimePA13PA",
    .lessons = {
        {.step = 0, .done = 100, .welcome = "Welcome Chef! Customer wants a croissant dough Let's get cooking!",
         .taps = {{"dough", "Customer Wants a croissant dough!"}, {"oven"}, {"oven plate"},
                  {"raw duck", "Customer wants a Duck.Let's get cooking!"}, {"oven"}, {"oven plate"}}},
    },
};

// Base classes are constructed before the members of the derived class, so the table could not be
// an ordinary member here: it would not exist yet when Kitchen receives it. As a static it is
// ready without a kitchen object, which also lets the upgrade screen use it, and it outlives the
// kitchens built from it.
PlayArea_13_France::PlayArea_13_France() : Kitchen(Menu) {}

// The list comes from the table, so there is no second list of file names to keep in step when a
// food or station changes. Only Menu is read, not the state of a running level, so the result does
// not depend on when this is called. The vector is returned by value and belongs to the caller.
std::vector<std::string> PlayArea_13_France::pictures() { return picturesOf(Menu); }
