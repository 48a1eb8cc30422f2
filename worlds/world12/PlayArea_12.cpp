/*
 * Defines the world 12 kitchen as one table, which the constructor passes to Kitchen and
 * pictures() turns into a picture list. Noodles and fish start from a part in sources, cook on a
 * station and move to the one named in feeds, where toppings are added. Bakso and durian need no
 * part: their pot and board fill all their bowls or plates in one go. Food, part and station names
 * are matched as text, so renaming one means renaming it wherever it is used.
 */
#include "worlds/world12/PlayArea_12.h"

#include "kitchen/KitchenPictures.h"

// Toppings branch for noodles but stack for fish. Prawns and egg ribbons both go on plain noodles,
// giving dish 2 or dish 4, and no recipe takes both. Roti needs a fish that already has rice, so
// its level, 308, must not come before that of rice, 303. Pictures are spelled Noddles while the
// keys say Noodles; these are separate strings, so do not change one to match the other. Stations
// with a count have three spots, which caps the useful count at 3. The settings from bubbleY
// onwards are ones that the tables of worlds 8 and 10 leave at their defaults.
const KitchenTable PlayArea_12::Menu{
    .world = 12,
    .background = "PA12_BackBG.png",
    .counter = "PA12_Table.png",
    .orderPicture = "PA12_Customer_Item_%d.png",

    .dishes = {
        {1,  {"PA12_Noodles_Raw_Coin"}},
        {2,  {"PA12_Noodles_Raw_Coin", "PA12_Noodles_Prawns_Coin"}},
        {4,  {"PA12_Noodles_Raw_Coin", "PA12_Noodles_EggRibbon_Coin"}},
        {5,  {"PA12_Fish_Raw_Coin"}},
        {6,  {"PA12_Fish_Raw_Coin", "PA12_Fish_Rice_Coin"}},
        {8,  {"PA12_Fish_Raw_Coin", "PA12_Fish_Rice_Coin", "PA12_Fish_Roti_Coin"}},
        {9,  {"PA12_Bakso_Bowl_Coin"}},
        {10, {"PA12_Bakso_Bowl_Coin"}},
        {11, {"PA12_Durian_Raw_Coin"}},
        {12, {"PA12_Durian_Raw_Coin"}},
    },

    .unlocks = {
        {303, "PA12_Rice_UnLock"},      {304, "PA12_Prawns_UnLock"}, {308, "PA12_Roti_UnLock"},
        {310, "PA12_EggRibbon_UnLock"}, {320, "PA12_Durian_UnLock"},
    },

    .sources = {
        {.part = "raw noodles", .picture = "PA12_Noddles_Raw.png",         .place = {534, 130}},
        {.part = "prawns",      .picture = "PA12_Noddles_Prawns.png",      .place = {940, 295}, .unlock = "PA12_Prawns_UnLock"},
        {.part = "egg ribbons", .picture = "PA12_Noddles_Egg_Ribbons.png", .place = {906, 374}, .unlock = "PA12_EggRibbon_UnLock"},
        {.part = "raw fish",    .picture = "PA12_FishHead.png",            .place = {323, 130}},
        {.part = "rice",        .picture = "PA12_Rice.png",                .place = {479, 319}, .unlock = "PA12_Rice_UnLock"},
        {.part = "roti",        .picture = "PA12_Roti.png",                .place = {620, 319}, .unlock = "PA12_Roti_UnLock"},
    },

    .stations = {
        {.name = "bakso bowl",
         .spots = {{{62, 286}}, {{160, 290}}, {{218, 374}}},
         .count = "PA12_Bakso_Bowl",
         .foods = {{"",      {},          "PA12_Bakso_Bowl_1.png"},
                   {"bakso", {{"bakso"}}, "PA12_Bakso_Bowl_2.png", {9, 10}}},
         .tapSound = "Common_Tap.wav", .pulses = true},
        {.name = "bakso pot",
         .spots = {{{104, 382}}},
         .foods = {{""}, {"bakso"}},
         .time = "PA12_Bakso_FryTime",
         .feeds = "bakso bowl", .fillsAll = true, .alone = true, .rests = 0.5f,
         .under = "PA12_Bakso_Raw.png",
         .ring = {6, -15},
         .startSound = ""},

        {.name = "noodle bowl",
         .spots = {{{822, 259}, 1}, {{797, 334}, 0.92f}, {{778, 402}, 0.85f}},
         .count = "PA12_Noodles_Plates",
         .foods = {{"",              {},                           "PA12_Noddles_Bowl_1.png"},
                   {"noodles",       {{"noodles"}},                "PA12_Noddles_Bowl_2.png", {1}},
                   {"prawn noodles", {{"prawns", "noodles"}},      "PA12_Noddles_Bowl_3.png", {2}},
                   {"egg noodles",   {{"egg ribbons", "noodles"}}, "PA12_Noddles_Bowl_4.png", {4}}}},
        {.name = "noodle pan",
         .spots = {{{728, 142}}, {{844, 142}}, {{960, 142}}},
         .count = "PA12_Noodles_Stove",
         .foods = {{"", {}, "PA12_Noddles_Stove_0.png"},
                   {.name = "noodles", .made = {{"raw noodles"}}, .picture = "PA12_Noddles_Stove_2.png",
                    .working = "PA12_Noddles_Stove_1.png", .burnt = "PA12_Noddles_Stove_3.png"}},
         .time = "PA12_Noodles_FryTime",
         .feeds = "noodle bowl",
         .ring = {42, 42}},

        {.name = "fish plate",
         .spots = {{{434, 400}}, {{549, 400}}, {{658, 400}}},
         .count = "PA12_Fish_Plates",
         .foods = {{"",          {},                      "PA12_Fish_Plate_%d_1.png"},
                   {"fish",      {{"fish"}},              "PA12_Fish_Plate_%d_2.png", {5}},
                   {"rice fish", {{"rice", "fish"}},      "PA12_Fish_Plate_%d_3.png", {6}},
                   {"roti fish", {{"roti", "rice fish"}}, "PA12_Fish_Plate_%d_4.png", {8}}}},
        {.name = "fish stove",
         .spots = {{{424, 236}}, {{551, 236}}, {{679, 236}}},
         .count = "PA12_Fish_Stove",
         .foods = {{"", {}, "PA12_Fish_Stove_0.png"},
                   {.name = "fish", .made = {{"raw fish"}}, .picture = "PA12_Fish_Stove_2.png",
                    .working = "PA12_Fish_Stove_1.png", .burnt = "PA12_Fish_Stove_3.png"}},
         .time = "PA12_Fish_FryTime",
         .feeds = "fish plate",
         .ring = {46, 32},
         .steam = {{"Oven_Smoke_Particle.plist", Steam::When::Full, {0, 10}, 0.6f}}},

        {.name = "durian plate",
         .spots = {{{283, 258}, 1}, {{307, 329}, 0.95f}, {{326, 398}, 0.9f}},
         .count = "PA12_Durian_Plates",
         .unlock = "PA12_Durian_UnLock",
         .foods = {{"",       {},           "PA12_Durian_Plate_1.png"},
                   {"durian", {{"durian"}}, "PA12_Durian_Plate_2.png", {11, 12}}}},
        {.name = "durian board",
         .spots = {{{106, 144}}},
         .unlock = "PA12_Durian_UnLock",
         .foods = {{""}, {"durian"}},
         .time = "PA12_Durian_FryTime",
         .feeds = "durian plate", .fillsAll = true, .alone = true,
         .under = "PA12_Durian_Raw.png",
         .ring = {58, 48}},
    },

    .bubbleY = 127,
    .bubbleSize = 1.15f,
    .clockStarts = 0,
    .comboCoins = {2, 4, 6, 8},
    .boostersServeTheirTarget = true,
};

// The body is empty because Menu holds all that is special about this kitchen. Designated
// initializers must follow the order in which KitchenTable declares its fields, so a setting added
// to Menu cannot go just anywhere.
PlayArea_12::PlayArea_12() : Kitchen(Menu) {}

// Reads the same table as the constructor, so the list follows Menu when a dish or station
// changes. Entries with a %d, such as PA12_Fish_Plate_%d_1.png, are patterns and not file names.
std::vector<std::string> PlayArea_12::pictures() { return picturesOf(Menu); }
