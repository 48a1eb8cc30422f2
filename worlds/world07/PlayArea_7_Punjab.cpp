/*
 * Defines the Punjabi kitchen as a constant table, with one helper that builds the film of the
 * naan while it bakes. Raw chicken and naan go from their sources to the same tandoors and on to
 * the same plates, where the recipes keep their toppings apart. Lassi and fish come from stations
 * that start by themselves and serve their own glasses and plates. Names link sources, stations
 * and foods, and the upgrade screen changes the kitchen through the shared count, time and coin
 * keys.
 */
#include "worlds/world07/PlayArea_7_Punjab.h"

namespace {

/// The naan rests for half a second, flips over, and flips again a second later.
Film naanFlips() {
  // Six pictures at 0.03 seconds make one flip of 0.18 seconds. Pictures 7 and 8 are left out
  // because the table uses them for the baked and the burnt naan.
  Film film{"PA7_Naan_Raw_Ani_%d.png", 1, 6, 0.03f};
  // A reference, so that the insertions below change the film that is returned.
  std::vector<std::string>& pictures = film.pictures;
  // This has to be a copy: inserting into a vector moves its elements, and a vector's own range
  // must not be inserted into itself.
  const std::vector<std::string> flip = pictures;
  // A pause is made by repeating a picture. With the flip's own first picture, the naan rests for
  // 17 x 0.03 = 0.51 seconds.
  pictures.insert(pictures.begin(), 16, flip.front());
  // The last picture now shows 34 times, or 1.02 seconds, before the second flip.
  pictures.insert(pictures.end(), 33, flip.back());
  // The film ends up with 16 + 6 + 33 + 6 = 61 pictures and lasts 1.83 seconds.
  pictures.insert(pictures.end(), flip.begin(), flip.end());
  return film;
}

}  // namespace

// The plate has no recipe that joins naan with rice or onion, or chicken with a sabji, which keeps
// the shared plates from mixing dishes. Each second topping needs the first, so rice (154) unlocks
// before onion (160) and green sabji (153) before red (158). Dish 8 lists coins of 5 + 4 + 4 = 13
// at the shelf's first values. Plates and tandoors have four spots, as their counts run from 2 to
// 4. A fish plate answers orders 11 and 12 alike. Keys such as Combinea and Strawbarry are spelled
// the same on the shelf and must stay so.
const KitchenTable PlayArea_7_Punjab::Menu{
    .background = "PA7_BG_BackPart.png",
    .counter = "PA7_Table_BG.png",
    .orderPicture = "PA7_Customer_Item_%d.png",

    .dishes = {
        {1,  {"PA7_Chicken_Raw_Coin"}},
        {2,  {"PA7_Chicken_Raw_Coin", "PA7_Chicken_Rice_Coin"}},
        {4,  {"PA7_Chicken_Raw_Coin", "PA7_Chicken_Rice_Coin", "PA7_Chicken_Onion_Coin"}},
        {5,  {"PA7_Naan_Raw_Coin"}},
        {6,  {"PA7_Naan_Raw_Coin", "PA7_Naan_GreenSabji_Coin"}},
        {8,  {"PA7_Naan_Raw_Coin", "PA7_Naan_GreenSabji_Coin", "PA7_Naan_RedSabji_Coin"}},
        {9,  {"PA7_Lassi_Glass_Coin"}},
        {10, {"PA7_Lassi_Glass_Coin", "PA7_Lassi_Strawbarry_Coin"}},
        {11, {"PA7_Macchi_Raw_Coin"}},
        {12, {"PA7_Macchi_Raw_Coin"}},
    },

    .unlocks = {
        {153, "PA7_Naan_Green_UnLock"},    {154, "PA7_Chicken_Rice_UnLock"}, {158, "PA7_Naan_Red_UnLock"},
        {160, "PA7_Chicken_Onion_UnLock"}, {170, "PA7_Macchi_UnLock"},       {174, "PA7_Lassi_Strawberry_UnLock"},
    },

    .sources = {
        {.part = "raw naan",    .picture = "PA7_Naan_Raw.png",         .place = {75, 146}},
        {.part = "raw chicken", .picture = "PA7_Chicken_Raw.png",      .place = {226, 146}},
        {.part = "green sabji", .picture = "PA7_Naan_GreenSabji.png",  .place = {382, 150}, .unlock = "PA7_Naan_Green_UnLock"},
        {.part = "red sabji",   .picture = "PA7_Naan_RedSabji.png",    .place = {520, 150}, .unlock = "PA7_Naan_Red_UnLock"},
        {.part = "rice",        .picture = "PA7_Chicken_Rice.png",     .place = {652, 150}, .unlock = "PA7_Chicken_Rice_UnLock"},
        {.part = "onion",       .picture = "PA7_Chicken_Onion.png",    .place = {662, 270}, .unlock = "PA7_Chicken_Onion_UnLock"},
        {.part = "strawberry",  .picture = "PA7_Lassi_Strawberry.png", .place = {940, 274}, .unlock = "PA7_Lassi_Strawberry_UnLock", .sound = ""},
    },

    .stations = {
        // Chicken and naan share the tandoors and the plates, but have their own toppings.
        {.name = "plate",
         .spots = {{{405, 264}, 1}, {{549, 264}, 1}, {{421, 369}, 0.9f}, {{553, 369}, 0.9f}},
         .count = "PA7_Combinea_Plates",
         .foods = {{"",              {},                            "PA7_Chicken_Plate_1.png"},
                   {"chicken",       {{"chicken"}},                 "PA7_Chicken_Plate_2.png", {1}},
                   {"rice chicken",  {{"rice", "chicken"}},         "PA7_Chicken_Plate_3.png", {2}},
                   {"onion chicken", {{"onion", "rice chicken"}},   "PA7_Chicken_Plate_4.png", {4}},
                   {"naan",          {{"naan"}},                    "PA7_Naan_Plate_2.png",    {5}},
                   {"green naan",    {{"green sabji", "naan"}},     "PA7_Naan_Plate_3.png",    {6}},
                   {"red naan",      {{"red sabji", "green naan"}}, "PA7_Naan_Plate_4.png",    {8}}},
         .pulses = true},
        {.name = "tandoor",
         .spots = {{{88, 274}}, {{240, 274}}, {{130, 380}}, {{268, 380}}},
         .count = "PA7_Combine_Stove",
         .foods = {{""},
                   {.name = "chicken", .made = {{"raw chicken"}}, .picture = "PA7_Chicken_Texture_2.png",
                    .working = "PA7_Chicken_Texture_1.png", .burnt = "PA7_Chicken_Texture_3.png",
                    .entrance = Food::Entrance::Hops},
                   {.name = "naan", .made = {{"raw naan"}}, .picture = "PA7_Naan_Raw_Ani_7.png",
                    .working = naanFlips(), .burnt = "PA7_Naan_Raw_Ani_8.png"}},
         .time = "PA7_Combine_FryTime",
         .feeds = "plate",
         .under = "PA7_Chicken_Stove_%d.png",
         .food = {0, 14}, .ring = {52, -26},
         .steam = {{"lvl43_BBQredsmoke.plist", Steam::When::Full, {0, 34}, 0.6f}}},

        // The churn fills all empty glasses at once.
        {.name = "glass",
         .spots = {{{878, 326}, 1}, {{1000, 326}, 1}, {{932, 390}, 0.95f}},
         .count = "PA7_Lassi_Glass",
         .foods = {{"",                 {},                        "PA7_Lassi_Glass_1.png"},
                   {"lassi",            {{"lassi"}},               "PA7_Lassi_Glass_2.png", {9}},
                   {"strawberry lassi", {{"strawberry", "lassi"}}, "PA7_Lassi_Glass_3.png", {10}}},
         .tapSound = "Common_Tap.wav", .pulses = true},
        {.name = "churn",
         .spots = {{{958, 153}}},
         .foods = {{"", {}, "PA7_Lassi_Raw_Ani_4.png"},
                   {.name = "lassi", .working = {"PA7_Lassi_Raw_Ani_%d.png", 1, 4, 0.2f, true}}},
         .time = "PA7_Lassi_FryTime",
         .feeds = "glass", .fillsAll = true, .automatic = true, .startDelay = 0.5f,
         .ring = {-42, -52},
         .startSound = ""},

        // The pan fills all empty fish plates at once.
        {.name = "fish plate",
         .spots = {{{782, 252}, 1}, {{760, 325}, 0.9f}, {{738, 388}, 0.8f}},
         .count = "PA7_Macchi_Plates",
         .unlock = "PA7_Macchi_UnLock",
         .foods = {{"",     {},         "PA7_Macchi_Plate_1.png"},
                   {"fish", {{"fish"}}, "PA7_Macchi_Plate_2.png", {11, 12}}},
         .tapSound = "Food_GiveTap.wav", .pulses = true},
        {.name = "fish pan",
         .spots = {{{795, 146}}},
         .unlock = "PA7_Macchi_UnLock",
         .foods = {{""}, {.name = "fish", .working = "PA7_Macchi_Texture_1.png"}},
         .time = "PA7_Macchi_FryTime",
         .feeds = "fish plate", .fillsAll = true, .automatic = true,
         .under = "PA7_Macchi_Raw.png",
         .food = {0, 14}, .ring = {-42, -36},
         .steam = {{"Prtcl_FryPanOil.plist", Steam::When::Working, {0, 10}, 0.65f}}},
    },
};

// The table is built during static initialization, including the call to naanFlips, so no global
// object in another source file should construct this kitchen.
PlayArea_7_Punjab::PlayArea_7_Punjab() : Kitchen(Menu) {}
