/*
 * Sets up the world 10 kitchen from a single table, which the constructor gives to Kitchen and
 * pictures() reads for its picture list. Stations form chains through feeds: batter goes to the
 * dosa pan and on to the dosa plate, and flour goes to the puttu steamer and on to the puttu
 * plate. Sambhar takes one step more, since the pot fills bowls and a bowl then goes over a dosa.
 * The stations with fillsAll make their food without a part from sources. Names and keys are plain
 * strings, so a typo is not caught when compiling.
 */
#include "worlds/world10/PlayArea_10_SouthIndian.h"

#include "kitchen/KitchenPictures.h"

// Dish numbers link the dishes to the plates. Plain puttu has none, so it serves no order until
// chole is added; chole puttu then serves 5 and 6. White chutney only goes on a sambhar dosa, so
// its level, 250, must not come before that of sambhar, 244. The sambhar pot and bowls share one
// unlock key, as neither is of use without the other. The first dosa pan and steamer have no lock
// picture, since their counts start at 1 in the upgrade table. The lesson taps only things without
// an unlock key, and includes chole because plain puttu is no dish.
const KitchenTable PlayArea_10_SouthIndian::Menu{
    .world = 10,
    .background = "PA10_Back_BG.png",
    .counter = "PA10_Table.png",
    .orderPicture = "PA10_Customer_Item_%d.png",

    .dishes = {
        {1,  {"PA10_Dosa_Raw_Coin"}},
        {2,  {"PA10_Dosa_Raw_Coin", "PA10_Sambhar_Raw_Coin"}},
        {4,  {"PA10_Dosa_Raw_Coin", "PA10_Sambhar_Raw_Coin", "PA10_Dosa_White_Raw_Coin"}},
        {5,  {"PA10_Puttu_Raw_Coin"}},
        {6,  {"PA10_Puttu_Raw_Coin", "PA10_Chole_Coin"}},
        {8,  {"PA10_Puttu_Raw_Coin", "PA10_Chole_Coin", "PA10_Banana_Coin"}},
        {9,  {"PA10_Coconut_Coin"}},
        {10, {"PA10_Coconut_Coin"}},
        {11, {"PA10_Paniyaram_Raw_Coin"}},
        {12, {"PA10_Paniyaram_Raw_Coin"}},
    },

    .unlocks = {
        {244, "PA10_Sambhar_UnLock"}, {248, "PA10_banana_UnLock"}, {250, "PA10_Dosa_White_UnLock"}, {260, "PA10_Paniyaram_UnLock"},
    },

    .scenery = {
        {.picture = "L10_Paniyaram_Raw.png", .place = {778, 126}, .unlock = "PA10_Paniyaram_UnLock"},
    },

    .sources = {
        {.part = "batter",        .picture = "PA10_Dosa_Raw.png",     .place = {182, 142}},
        {.part = "white chutney", .picture = "PA10_White_Chatni.png", .place = {378, 392}, .unlock = "PA10_Dosa_White_UnLock"},
        {.part = "flour",         .picture = "PA10_Puttu_Raw.png",    .place = {948, 142}},
        {.part = "chole",         .picture = "PA10_Chole.png",        .place = {806, 262}},
        {.part = "banana",        .picture = "PA10_Puttu_Banana.png", .place = {776, 384}, .unlock = "PA10_banana_UnLock"},
    },

    .stations = {
        // Dosas: baked on a flat pan, then a bowl of sambhar over them, then white chutney.
        {.name = "dosa pan",
         .spots = {{{195, 256}, 1},
                   {{221, 336}, 0.9f, "PA10_Dosa_Lock_2.png", {221, 336}},
                   {{245, 408}, 0.8f, "PA10_Dosa_Lock_3.png", {245, 408}}},
         .count = "PA10_Dosa_Stove",
         .foods = {{""}, {.name = "dosa", .made = {{"batter"}}, .picture = "PA10_Dosa_Ani_7.png",
                          .working = {"PA10_Dosa_Ani_%d.png", 1, 6, 0.2f}, .burnt = "PA10_Dosa_Ani_8.png"}},
         .time = "PA10_Dosa_FryTime",
         .feeds = "dosa plate",
         .under = "PA10_Dosa_Stove.png",
         .ring = {52, 26},
         .steam = {{"Prtcl_FryPanOil.plist", Steam::When::Always, {}, 0.6f}}},
        {.name = "dosa plate",
         .spots = {{{495, 249}, 1}, {{497, 332}, 0.9f}, {{495, 404}, 0.8f}},
         .count = "PA10_Dosa_Plate",
         .foods = {{"",             {},                                  "PA10_Dosa_Plate_1.png"},
                   {"dosa",         {{"dosa"}},                          "PA10_Dosa_Plate_2.png", {1}},
                   {"sambhar dosa", {{"sambhar", "dosa"}},               "PA10_Dosa_Plate_3.png", {2}},
                   {"chutney dosa", {{"white chutney", "sambhar dosa"}}, "PA10_Dosa_Plate_4.png", {4}}}},
        {.name = "sambhar bowl",
         .spots = {{{305, 250}}, {{371, 250}}, {{344, 306}}},
         .count = "PA10_Sambhar_Bowl",
         .unlock = "PA10_Sambhar_UnLock",
         .foods = {{"",        {},            "PA10_SambharBowl_1.png"},
                   {"sambhar", {{"sambhar"}}, "PA10_SambharBowl_2.png"}},
         .feeds = "dosa plate"},
        {.name = "sambhar pot",
         .spots = {{{318, 140}}},
         .unlock = "PA10_Sambhar_UnLock",
         .foods = {{""}, {"sambhar"}},
         .time = "PA10_Sambhar_FryTime",
         .feeds = "sambhar bowl", .fillsAll = true, .alone = true,
         .under = "PA10_Sambhar_Raw.png",
         .ring = {0, -38}},

        // Puttu: steamed, and served with chole, then with banana as well.
        {.name = "puttu steamer",
         .spots = {{{955, 270}, 1},
                   {{924, 352}, 0.9f, "PA10_Puttu_Lock_1.png", {924, 352}},
                   {{893, 424}, 0.8f, "PA10_Puttu_Lock_2.png", {893, 424}}},
         .count = "PA10_Puttu_Stove",
         .foods = {{"", {}, "PA10_Puttu_Texture_1.png"},
                   {.name = "puttu", .made = {{"flour"}}, .picture = "PA10_Puttu_Texture_2.png",
                    .working = "PA10_Puttu_Texture_1.png", .burnt = "PA10_Puttu_Texture_3.png"}},
         .time = "PA10_Puttu_FryTime",
         .feeds = "puttu plate",
         .ring = {42, 26}},
        {.name = "puttu plate",
         .spots = {{{671, 246}, 1}, {{656, 332}, 0.9f}, {{642, 404}, 0.8f}},
         .count = "PA10_Puttu_Plate",
         .foods = {{"",             {},                          "PA10_Puttu_Plate_1.png"},
                   {"puttu",        {{"puttu"}},                 "PA10_Puttu_Plate_2.png"},
                   {"chole puttu",  {{"chole", "puttu"}},        "PA10_Puttu_Plate_3.png", {5, 6}},
                   {"banana puttu", {{"banana", "chole puttu"}}, "PA10_Puttu_Plate_4.png", {8}}}},

        // Coconuts and paniyaram fill all their places at once.
        {.name = "coconut bowl",
         .spots = {{{52, 285}, 1}, {{88, 357}, 0.95f}, {{122, 424}, 0.9f}},
         .count = "PA10_Coconut",
         .foods = {{"",        {},            "PA10_Coconut_1.png"},
                   {"coconut", {{"coconut"}}, "PA10_Coconut_2.png", {9, 10}}},
         .tapSound = "Common_Tap.wav", .pulses = true},
        {.name = "coconut bunch",
         .spots = {{{50, 150}}},
         .foods = {{""}, {"coconut"}},
         .time = "PA10_Coconut_FryTime",
         .feeds = "coconut bowl", .fillsAll = true, .alone = true, .rests = 0.5f,
         .under = "PA10_Coconut_Raw.png",
         .ring = {36, 52},
         .startSound = ""},
        {.name = "paniyaram plate",
         .spots = {{{655, 137}}, {{570, 137}}, {{485, 137}}},
         .count = "PA10_Paniyaram_Plate",
         .unlock = "PA10_Paniyaram_UnLock",
         .foods = {{"",          {},              "L10_Paniyaram_Plate_1.png"},
                   {"paniyaram", {{"paniyaram"}}, "L10_Paniyaram_Plate_2.png", {11, 12}}}},
        {.name = "paniyaram pan",
         .spots = {{{778, 148}}},
         .unlock = "PA10_Paniyaram_UnLock",
         .foods = {{""}, {.name = "paniyaram", .working = "L10_Paniyari_insideStove.png"}},
         .time = "PA10_Paniyaram_FryTime",
         .feeds = "paniyaram plate", .fillsAll = true, .alone = true,
         .under = "PA10_Dosa_Lock_1.png",
         .ring = {60, 30}},
    },

    .tutorialKey = "FirstTime10PA",
    .lessons = {
        {.step = 0, .done = 100, .welcome = "Welcome Chef! Customer wants a Dosa Let's get cooking!",
         .taps = {{"batter", "Customer Wants a Dosa!"}, {"dosa pan"}, {"dosa plate"},
                  {"flour", "Customer wants a Puttu.Let's get cooking!"}, {"puttu steamer"}, {"chole"}, {"puttu plate"},
                  {"coconut bowl"}}},
    },
};

// All behaviour comes from the base class, so a change to this kitchen is a change to Menu. Since
// Menu is static and const, each kitchen of this class starts from the same data, and nothing that
// happens during play may be written back to it.
PlayArea_10_SouthIndian::PlayArea_10_SouthIndian() : Kitchen(Menu) {}

// Takes the pictures from the table the constructor uses, so there is no separate list to keep in
// step. An animated entry stands for several files: PA10_Dosa_Ani_%d.png with 1 and 6 means
// numbers 1 to 6, while 7 is the cooked dosa and 8 the burnt one. Keep that numbering when
// replacing the art.
std::vector<std::string> PlayArea_10_SouthIndian::pictures() { return picturesOf(Menu); }
