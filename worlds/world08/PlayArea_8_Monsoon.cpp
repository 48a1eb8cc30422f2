/*
 * Describes the kitchen of world 8 almost wholly as data: one constant table goes to the Kitchen
 * base class, and the constructor adds falling rain as the sole extra step. Within the table the
 * entries refer to each other by string. A source gives a part, a cooking station turns it into a
 * food, the station named in feeds receives it, and the finished plate carries the numbers of the
 * dishes it can serve. Count, time, coin and unlock keys are shared with the table in
 * PlayArea_8_UpgradeScreen.cpp, so a key must be spelled alike in both.
 */
#include "worlds/world08/PlayArea_8_Monsoon.h"

#include "engine/Stage.h"

namespace {

// The numbers 1 and 3 bound the %d in the name, which gives PA8_Rain_Ani_1.png to
// PA8_Rain_Ani_3.png. Being at namespace scope, the film lives as long as the program and cannot
// go out of scope while the kitchen plays it.
const Film Rain{"PA8_Rain_Ani_%d.png", 1, 3, 0.2f, true};

}  // namespace

// A recipe pairs the part being added with the food already there, so toppings go on in one fixed
// order. Batter becomes pakoda in the pan, red chutney makes it a chutney pakoda (dish 2), and
// salad makes that a salad pakoda (dish 4). No recipe puts salad on a plain pakoda, so salad must
// not unlock before chutney: level 190 against 184. Omelettes work alike, with bread at 183 and
// salad at 188. A plate of corn serves both 11 and 12, whose entries differ in boosterCoins. Many
// pictures carry the PA7 prefix, so changes to those images also show here.
const KitchenTable PlayArea_8_Monsoon::Menu{
    .background = "PA8_Back_BG.png",
    .counter = "PA8_Table_BG.png",
    .orderPicture = "PA8_Customer_Item_%d.png",

    .dishes = {
        {1,  {"PA8_Pakoda_Raw_Coin"}},
        {2,  {"PA8_Pakoda_Raw_Coin", "PA8_Pakoda_Red_Coin"}},
        {4,  {"PA8_Pakoda_Raw_Coin", "PA8_Pakoda_Red_Coin", "PA8_Pakoda_Salad_Coin"}},
        {5,  {"PA8_Egg_Raw_Coin"}},
        {6,  {"PA8_Egg_Raw_Coin", "PA8_Bread_Raw_Coin"}},
        {8,  {"PA8_Egg_Raw_Coin", "PA8_Bread_Raw_Coin", "PA8_Salad_Raw_Coin"}},
        {9,  {"PA8_choco_Glass_Coin"}},
        {10, {"PA8_choco_Glass_Coin", "PA8_choco_Cream_Coin"}},
        {11, {"PA8_Corn_Raw_Coin"}},
        {.id = 12, .coins = {"PA8_Corn_Raw_Coin"}, .boosterCoins = {"PA8_Corn_Raw_Coin", "CV_Nachos_Chatni_Coin"}},
    },

    .unlocks = {
        {183, "PA8_Egg_Bread_UnLock"},    {184, "PA8_Pakoda_Red_UnLock"}, {188, "PA8_Egg_Salad_UnLock"},
        {190, "PA8_Pakoda_Salad_UnLock"}, {200, "PA8_Corn_UnLock"},       {204, "PA8_Choco_Cream_UnLock"},
    },

    .sources = {
        {.part = "batter",         .picture = "PA7_Pakoda_Raw.png",       .place = {340, 132}},
        {.part = "red chutney",    .picture = "PA7_Pakoda_RedChatni.png", .place = {308, 256}, .unlock = "PA8_Pakoda_Red_UnLock"},
        {.part = "salad",          .picture = "PA7_Pakoda_Onion.png",     .place = {333, 350}, .unlock = "PA8_Pakoda_Salad_UnLock"},
        {.part = "egg",            .picture = "PA8_Egg_Raw.png",          .place = {600, 134}},
        {.part = "bread",          .picture = "PA8_Bread_Raw.png",        .place = {755, 258}, .unlock = "PA8_Egg_Bread_UnLock"},
        {.part = "omelette salad", .picture = "PA8_Egg_Salad.png",        .place = {726, 350}, .unlock = "PA8_Egg_Salad_UnLock"},
        {.part = "cream",          .picture = "PA7_Choco_Cream.png",      .place = {860, 134}, .unlock = "PA8_Choco_Cream_UnLock", .sound = ""},
    },

    .stations = {
        // Pakoda: fried in a deep pan, then topped with chutney, then with salad.
        {.name = "pakoda pan",
         .spots = {{{185, 248}, 1}, {{218, 324}, 0.9f}, {{248, 394}, 0.8f}},
         .count = "PA8_Pakoda_Stove",
         .foods = {{""}, {.name = "pakoda", .made = {{"batter"}}, .picture = "PA7_Pakoda_Texture_2.png",
                          .working = "PA7_Pakoda_Texture_1.png", .burnt = "PA7_Pakoda_Texture_3.png",
                          .entrance = Food::Entrance::Hops}},
         .time = "PA8_Pakoda_FryTime",
         .feeds = "pakoda plate",
         .under = "PA7_Pakoda_Pan.png",
         .food = {0, 13},
         .ring = {40, -20},
         .steam = {{"Prtcl_FryPanOil.plist", Steam::When::Always, {0, 10}, 0.65f}}},
        {.name = "pakoda plate",
         .spots = {{{414, 248}, 1}, {{425, 328}, 0.93f}, {{434, 398}, 0.86f}},
         .count = "PA8_Pakoda_Plates",
         .foods = {{"",               {},                            "PA7_Pakoda_Plate_1.png"},
                   {"pakoda",         {{"pakoda"}},                  "PA7_Pakoda_Plate_2.png", {1}},
                   {"chutney pakoda", {{"red chutney", "pakoda"}},   "PA7_Pakoda_Plate_3.png", {2}},
                   {"salad pakoda",   {{"salad", "chutney pakoda"}}, "PA7_Pakoda_Plate_5.png", {4}}}},

        // Omelettes: fried, then topped with bread, then with salad.
        {.name = "omelette stove",
         .spots = {{{532, 246}, 1}, {{530, 326}, 0.9f}, {{528, 396}, 0.8f}},
         .count = "PA8_Egg_Stove",
         .foods = {{""}, {.name = "omelette", .made = {{"egg"}}, .picture = "PA8_Egg_Ani_4.png",
                          .working = {"PA8_Egg_Ani_%d.png", 1, 3, 0.2f}, .burnt = "PA8_Egg_Ani_5.png"}},
         .time = "PA8_Egg_FryTime",
         .feeds = "omelette plate",
         .under = "PA8_Egg_Stove.png",
         .food = {0, 4},
         .ring = {40, -20},
         .steam = {{"Oven_Smoke_Particle.plist", Steam::When::Working, {0, 10}}}},
        {.name = "omelette plate",
         .spots = {{{651, 248}, 1}, {{636, 328}, 0.93f}, {{623, 398}, 0.86f}},
         .count = "PA8_Egg_Plates",
         .foods = {{"",               {},                                     "PA8_Plate_%d_1.png"},
                   {"omelette",       {{"omelette"}},                         "PA8_Plate_%d_2.png", {5}},
                   {"bread omelette", {{"bread", "omelette"}},                "PA8_Plate_%d_3.png", {6}},
                   {"salad omelette", {{"omelette salad", "bread omelette"}}, "PA8_Plate_%d_4.png", {8}}}},

        // Hot chocolate and corn: machines fill all empty glasses and plates at once.
        {.name = "glass",
         .spots = {{{854, 250}, 1}, {{820, 328}, 0.92f}, {{789, 398}, 0.84f}},
         .count = "PA8_choco_Bowl",
         .foods = {{"",                {},                           "PA7_Choco_Glass_1.png"},
                   {"hot chocolate",   {{"hot chocolate"}},          "PA7_Choco_Glass_2.png", {9}},
                   {"cream chocolate", {{"cream", "hot chocolate"}}, "PA7_Choco_Glass_3.png", {10}}},
         .steam = {{"SoupBowlParticle.plist", Steam::When::Full, {0, 20}}},
         .tapSound = "Common_Tap.wav", .pulses = true},
        {.name = "choco machine",
         .spots = {{{958, 292}}},
         .foods = {{""},
                   {.name = "hot chocolate", .working = "PA8_Choco_back_2.png", .entrance = Food::Entrance::Rises}},
         .time = "PA8_Choco_FryTime",
         .feeds = "glass", .fillsAll = true, .automatic = true, .startDelay = 0.5f, .handOnDelay = 0.5f,
         .under = "PA8_ChocoMachine.png",
         .over = "PA8_Choco_back_5.png",
         .food = {-20, -37}, .ring = {40, -19},
         .steam = {{"CoffeeParticle.plist", Steam::When::Working, {-20, 5}, 0.8f}},
         .startSound = ""},
        {.name = "corn plate",
         .spots = {{{52, 248}, 1}, {{100, 328}, 0.93f}, {{143, 398}, 0.86f}},
         .count = "PA8_Corn_Plates",
         .unlock = "PA8_Corn_UnLock",
         .foods = {{"",     {},         "PA8_Corn_Plate_1.png"},
                   {"corn", {{"corn"}}, "PA8_Corn_Plate_2.png", {11, 12}}}},
        {.name = "corn grill",
         .spots = {{{108, 136}}},
         .unlock = "PA8_Corn_UnLock",
         .foods = {{""}, {.name = "corn", .working = "PA8_Corn_Inside_1.png"}},
         .time = "PA8_Corn_FryTime",
         .feeds = "corn plate", .fillsAll = true, .automatic = true,
         .under = "PA8_Corn_Oven.png",
         .food = {0, 14}, .ring = {62, -30}},
    },
};

// The base class is built from Menu before this body runs, so floor() and play() are called on a
// finished Kitchen. The plain pointer from add is used only here to set up the sprite; this class
// neither stores nor deletes it. The sprite starts on the first picture of the film, so that list
// must not be empty.
PlayArea_8_Monsoon::PlayArea_8_Monsoon() : Kitchen(Menu) {
  // It rains in the street, behind the customers.
  Sprite* rain = floor().add<Sprite>(Rain.pictures.front(), Stage::Middle);
  // Depth is what keeps the rain behind the customers; a value above theirs would draw it over
  // them.
  rain->z = -5;
  rain->opacity = 180;
  // Runs the film on the one sprite made above, so the rain does not need a sprite for each
  // picture. It comes last, when depth and opacity are already set.
  play(Rain, 1, *rain);
}
