/*
 * Fills the upgrade shop of the harbor stall from one constant table. The constructor hands the
 * table to UpgradeScreen, and the class adds no state or methods of its own. Each row ties a card
 * to its prices, to the value keys it changes and, where needed, to the unlock key it waits for.
 */
#include "worlds/world12/PlayArea_12_UpgradeScreen.h"

#include "worlds/world12/PlayArea_12.h"

namespace {

using namespace UpgradeIcon;

// A row pairs two prices with three levels of a value, the first level being the one before
// anything is bought: Fish goes from 7 to 9 for 3000, then to 11 for 6500. Clock values fall, the
// others rise. With .also one purchase moves two values, so Curry Pan goes from 5 and 1 to 4 and
// 2. Keep .places as long as .items: 5, 5 and 4 make fourteen.
const UpgradeTable Shelf{
    .kitchen = PlayArea_12::Menu,
    .cards = "PA12_Upgrade_Item_",
    .items = {
        {.name = "Fish",             .prices = {3000, 6500}, .value = {"PA12_Fish_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "Curry Pan",        .prices = {3200, 7000}, .value = {"PA12_Fish_FryTime", {5, 4, 3}, Clock},          .also = {{"PA12_Fish_Stove", {1, 2, 3}, Stove}}},
        {.name = "Fish Curry Plate", .prices = {3200, 6500}, .value = {"PA12_Fish_Plates", {1, 2, 3}, Plate}},
        {.name = "Rice",             .prices = {2500, 5700}, .value = {"PA12_Fish_Rice_Coin", {5, 7, 9}, Coin},         .locks = {"PA12_Rice_UnLock"}},
        {.name = "Roti Canai",       .prices = {2000, 5000}, .value = {"PA12_Fish_Roti_Coin", {4, 6, 8}, Coin},         .locks = {"PA12_Roti_UnLock"}},
        {.name = "Noodles",          .prices = {2500, 7000}, .value = {"PA12_Noodles_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "Noodle Fry Pan",   .prices = {3200, 7000}, .value = {"PA12_Noodles_FryTime", {5, 4, 3}, Clock},       .also = {{"PA12_Noodles_Stove", {1, 2, 3}, Stove}}},
        {.name = "Noodle Bowl",      .prices = {2800, 7000}, .value = {"PA12_Noodles_Plates", {1, 2, 3}, Bowl}},
        {.name = "Prawns",           .prices = {1200, 3200}, .value = {"PA12_Noodles_Prawns_Coin", {5, 7, 9}, Coin},    .locks = {"PA12_Prawns_UnLock"}},
        {.name = "Egg Ribbons",      .prices = {1500, 4500}, .value = {"PA12_Noodles_EggRibbon_Coin", {4, 6, 8}, Coin}, .locks = {"PA12_EggRibbon_UnLock"}},
        {.name = "Bakso",            .prices = {3000, 7000}, .value = {"PA12_Bakso_FryTime", {6, 4, 3}, Clock},         .also = {{"PA12_Bakso_Bowl_Coin", {5, 7, 9}, Coin}}},
        {.name = "Bakso Bowl",       .prices = {2500, 5700}, .value = {"PA12_Bakso_Bowl", {1, 2, 3}, Bowl}},
        {.name = "Durian",           .prices = {2000, 6000}, .value = {"PA12_Durian_FryTime", {5, 4, 3}, Clock},        .locks = {"PA12_Durian_UnLock"}, .also = {{"PA12_Durian_Raw_Coin", {8, 10, 12}, Coin}}},
        {.name = "Durian Plate",     .prices = {2800, 6000}, .value = {"PA12_Durian_Plates", {1, 2, 3}, Plate},         .locks = {"PA12_Durian_UnLock"}},
    },
    .places = {
        {{155, 591}, {155, 527}}, {{339, 591}, {339, 527}}, {{523, 591}, {523, 527}}, {{709, 591}, {709, 527}}, {{895, 591}, {895, 527}},
        {{155, 416}, {155, 352}}, {{339, 416}, {339, 352}}, {{523, 416}, {523, 352}}, {{709, 416}, {709, 352}}, {{895, 416}, {895, 352}},
        {{173, 239}, {173, 175}}, {{407, 239}, {407, 175}}, {{641, 239}, {641, 175}}, {{875, 239}, {875, 175}},
    },
    .map = &Doors::MainLevelScreen_2,
};

}  // namespace

// Shelf is local to this file, so the tables of the same name in other worlds do not clash.
PlayArea_12_UpgradeScreen::PlayArea_12_UpgradeScreen() : UpgradeScreen(Shelf) {}
