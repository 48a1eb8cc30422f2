/*
 * Sells improvements for the beach bar's three kinds of food: shaved ice first, then noodles, then
 * rice and meat. The table names the kitchen it serves, and its keys are the ones that the
 * kitchen's dishes and stations use for coins, counts and times. The constructor only forwards the
 * table to UpgradeScreen.
 */
#include "worlds/world20/PlayArea_20_UpgradeScreen.h"

#include "worlds/world20/PlayArea20_Huwai.h"

namespace {

using namespace UpgradeIcon;

// There are 14 items for 14 places, in rows of five, five and four, matched by position. Both pans
// get quicker and more numerous with one purchase: 3200 takes the noodle pan from time 5 and one
// pan to 4 and two, and 7000 to 3 and three. The count stops at three because the kitchen has
// three spots for each pan and dish. Ice Cream uses PA20_WhiteCream_Raw_Coin for its value but
// PA20_Icecream_UnLock for its lock, so search for both.
const UpgradeTable Shelf{
    .kitchen = PlayArea20_Huwai::Menu,
    .cards = "PA20_Upgrade_Item_",
    .items = {
        {.name = "Shaved Ice Dish",   .prices = {3000, 6500}, .value = {"PA20_Gola_Dish", {1, 2, 3}, Bowl}},
        {.name = "Ice Shaver",        .prices = {3200, 7000}, .value = {"PA20_Gola_FryTime", {6, 4, 3}, Clock},       .also = {{"PA20_Gola_Raw_Coin", {7, 9, 11}, Coin}}},
        {.name = "Flavours",          .prices = {3000, 4500}, .value = {"PA20_Color_Raw_Coin", {3, 5, 7}, Coin}},
        {.name = "Ice Cream",         .prices = {2500, 5700}, .value = {"PA20_WhiteCream_Raw_Coin", {3, 5, 7}, Coin}, .locks = {"PA20_Icecream_UnLock"}},
        {.name = "Cut Fruit",         .prices = {2000, 5000}, .value = {"PA20_Banana_Raw_Coin", {3, 5, 7}, Coin},     .locks = {"PA20_Banana_UnLock"}},
        {.name = "Saimin Bowl",       .prices = {2500, 7000}, .value = {"PA20_Noodles_Dish", {1, 2, 3}, Bowl}},
        {.name = "Noodle Fry Pan",    .prices = {3200, 7000}, .value = {"PA20_Noodles_FryTime", {5, 4, 3}, Clock},    .also = {{"PA20_Noodles_Pan", {1, 2, 3}, Stove}}},
        {.name = "Raw Noodles",       .prices = {2800, 4500}, .value = {"PA20_Noodles_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "Boiled Eggs",       .prices = {1200, 3200}, .value = {"PA20_Egg_Raw_Coin", {4, 6, 8}, Coin},        .locks = {"PA20_Egg_UnLock"}},
        {.name = "Broccoli",          .prices = {1500, 4500}, .value = {"PA20_Brocolli_Raw_Coin", {3, 5, 7}, Coin},   .locks = {"PA20_Brocolli_UnLock"}},
        {.name = "Spam Musubi Plate", .prices = {2500, 5700}, .value = {"PA20_Meat_Dish", {1, 2, 3}, Plate}},
        {.name = "Meat Fry Pan",      .prices = {3000, 7000}, .value = {"PA20_Meat_FryTime", {5, 4, 3}, Clock},       .also = {{"PA20_Meat_Pan", {1, 2, 3}, Stove}}},
        {.name = "Raw Pork Meat",     .prices = {2000, 4000}, .value = {"PA20_Meat_Raw_Coin", {5, 7, 9}, Coin}},
        {.name = "Rice & Seaweed",    .prices = {2800, 6000}, .value = {"PA20_Rice_Raw_Coin", {3, 5, 7}, Coin}},
    },
    .places = {
        {{148, 599}, {148, 527}}, {{332, 599}, {332, 527}}, {{516, 599}, {516, 527}}, {{702, 599}, {702, 527}}, {{888, 599}, {888, 527}},
        {{148, 422}, {148, 352}}, {{332, 422}, {332, 352}}, {{516, 422}, {516, 352}}, {{702, 422}, {702, 352}}, {{888, 422}, {888, 352}},
        {{181, 239}, {181, 175}}, {{400, 239}, {400, 175}}, {{628, 239}, {628, 175}}, {{856, 239}, {856, 175}},
    },
    .map = &Doors::MainLevelScreen_2,
};

}  // namespace

// Shelf is defined above in the same source file, so it is initialized before this constructor can
// use it from any later object here.
PlayArea_20_UpgradeScreen::PlayArea_20_UpgradeScreen() : UpgradeScreen(Shelf) {}
