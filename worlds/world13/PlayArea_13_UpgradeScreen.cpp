/*
 * Fills the upgrade shop of the French bistro from one constant table, which the constructor
 * passes on to UpgradeScreen. The value and lock keys are the ones the kitchen's Menu uses for
 * prices, counts, cooking times and unlocks. That shared spelling is what connects a purchase here
 * to the kitchen, so odd spellings must stay the same on both sides.
 */
#include "worlds/world13/PlayArea_13_UpgradeScreen.h"

#include "worlds/world13/PlayArea_13_France.h"

namespace {

using namespace UpgradeIcon;

// Four cards have no lock: plates, duck, dough and oven, just what the first level needs. Four
// others share the crepe unlock of level 333. Ovens and their plates go from 2 to 4, and the Menu
// has four spots for each; crepe pans and plates go from 1 to 3 and have three spots. A higher
// count would need more spots there. For dish 2, dough and jam start at 6 and 3 and end at 10 and
// 7.
const UpgradeTable Shelf{
    .kitchen = PlayArea_13_France::Menu,
    .cards = "PA13_Upgrade_Item_",
    .items = {
        {.name = "Crepe Pan",         .prices = {3500, 7500}, .value = {"PA13_Crepes_FryTime", {5, 4, 3}, Clock},  .locks = {"PA13_Crapes_UnLock"}, .also = {{"PA13_Crabes_Stove", {1, 2, 3}, Stove}}},
        {.name = "Crepe Batter",      .prices = {3000, 7000}, .value = {"PA13_Crapes_Raw_Coin", {7, 9, 11}, Coin}, .locks = {"PA13_Crapes_UnLock"}},
        {.name = "Crepe Plate",       .prices = {2800, 6500}, .value = {"PA13_Crabes_Plates", {1, 2, 3}, Plate},   .locks = {"PA13_Crapes_UnLock"}},
        {.name = "Chocolate Syrup",   .prices = {2000, 4500}, .value = {"PA13_Choclete_Coin", {2, 4, 6}, Coin},    .locks = {"PA13_Crapes_UnLock"}},
        {.name = "Banana",            .prices = {1800, 5000}, .value = {"PA13_Banana_Coin", {4, 6, 8}, Coin},      .locks = {"PA13_Banana_UnLock"}},
        {.name = "Strawberry",        .prices = {2000, 4500}, .value = {"PA13_Strewberry_Coin", {4, 6, 8}, Coin},  .locks = {"PA13_Strewberry_UnLock"}},
        {.name = "Plates",            .prices = {5000, 8000}, .value = {"PA13_Combine_Plates", {2, 3, 4}, Plate}},
        {.name = "Raw Duck",          .prices = {2500, 5000}, .value = {"PA13_Duck_Raw_Coin", {5, 7, 9}, Coin}},
        {.name = "Croissant Dough",   .prices = {2800, 5500}, .value = {"PA13_Croissant_Dought_Raw_Coin", {6, 8, 10}, Coin}},
        {.name = "Oven",              .prices = {4500, 7500}, .value = {"PA13_Combine_Stove", {2, 3, 4}, Stove},   .also = {{"PA13_Combine_FryTime", {5, 4, 3}, Clock}}},
        {.name = "White Choco Syrup", .prices = {2000, 4500}, .value = {"PA13_White_Cream_Coin", {4, 6, 8}, Coin}, .locks = {"PA13_WhiteCream_UnLock"}},
        {.name = "Berry Jam",         .prices = {1800, 4200}, .value = {"PA13_Berry_Jam_Coin", {3, 5, 7}, Coin},   .locks = {"PA13_BerryJam_UnLock"}},
        {.name = "Baby Potatoes",     .prices = {2500, 4500}, .value = {"PA13_Duck_Poteto_Coin", {4, 6, 8}, Coin}, .locks = {"PA13_Potato_UnLock"}},
        {.name = "Barbecue Sauce",    .prices = {2500, 5000}, .value = {"PA13_Duck_Soup_Coin", {4, 6, 8}, Coin},   .locks = {"PA13_BBQ_Sauce_UnLock"}},
    },
    .places = {
        {{147, 599}, {147, 527}}, {{292, 599}, {292, 527}}, {{447, 599}, {447, 527}}, {{609, 599}, {609, 527}}, {{756, 599}, {756, 527}}, {{900, 599}, {900, 527}},
        {{198, 424}, {198, 352}}, {{393, 424}, {393, 352}}, {{596, 424}, {596, 352}}, {{820, 424}, {820, 352}},
        {{203, 240}, {203, 175}}, {{431, 240}, {431, 175}}, {{662, 240}, {662, 175}}, {{880, 240}, {880, 175}},
    },
    .map = &Doors::MainLevelScreen_2,
};

}  // namespace

// The table is a constant of this file, so it outlives any screen built from it.
PlayArea_13_UpgradeScreen::PlayArea_13_UpgradeScreen() : UpgradeScreen(Shelf) {}
