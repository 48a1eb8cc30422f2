/*
 * Offers the upgrades of the world 10 kitchen by passing a constant table to UpgradeScreen. The
 * keys are those that Menu in PlayArea_10_SouthIndian.cpp uses for counts, times, coins and
 * unlocks, which is what ties an item to stations and dishes. One coin key can matter to several
 * dishes: PA10_Chole_Coin is listed by dishes 6 and 8.
 */
#include "worlds/world10/PlayArea_10_UpgradeScreen.h"

#include "worlds/world10/PlayArea_10_SouthIndian.h"

namespace {

using namespace UpgradeIcon;

// A chutney dosa, dish 4, lists three coin keys, found here under Dosa Batter, Sambar and White
// Chutney. Their first values are 5, 5 and 4, together 14, and their last are 9, 9 and 8, together
// 26. The Sambar item covers both the cooking time of the pot and the coins, the latter through
// also. The locks repeat the keys of Menu exactly, down to the small b in PA10_banana_UnLock. The
// 15 places stand in rows of five, six and four, so an added item needs a place at the same
// position in the list.
const UpgradeTable Shelf{
    .kitchen = PlayArea_10_SouthIndian::Menu,
    .cards = "PA10_Upgrade_Item_",
    .items = {
        {.name = "Puttu Steamer",   .prices = {3000, 6500}, .value = {"PA10_Puttu_FryTime", {5, 4, 3}, Clock},      .also = {{"PA10_Puttu_Stove", {1, 2, 3}, Stove}}},
        {.name = "Raw Puttu",       .prices = {2000, 3500}, .value = {"PA10_Puttu_Raw_Coin", {6, 8, 10}, Coin}},
        {.name = "Puttu Plate",     .prices = {1800, 5000}, .value = {"PA10_Puttu_Plate", {1, 2, 3}, Plate}},
        {.name = "Chole Curry",     .prices = {2200, 5500}, .value = {"PA10_Chole_Coin", {5, 7, 9}, Coin}},
        {.name = "Banana",          .prices = {1200, 3500}, .value = {"PA10_Banana_Coin", {4, 6, 8}, Coin},         .locks = {"PA10_banana_UnLock"}},
        {.name = "Dosa Pan",        .prices = {2800, 5500}, .value = {"PA10_Dosa_FryTime", {5, 4, 3}, Clock},       .also = {{"PA10_Dosa_Stove", {1, 2, 3}, Stove}}},
        {.name = "Dosa Batter",     .prices = {2000, 5000}, .value = {"PA10_Dosa_Raw_Coin", {5, 7, 9}, Coin}},
        {.name = "Dosa Plate",      .prices = {2200, 5000}, .value = {"PA10_Dosa_Plate", {1, 2, 3}, Plate}},
        {.name = "Sambar",          .prices = {2500, 6000}, .value = {"PA10_Sambhar_FryTime", {5, 4, 3}, Clock},    .locks = {"PA10_Sambhar_UnLock"},   .also = {{"PA10_Sambhar_Raw_Coin", {5, 7, 9}, Coin}}},
        {.name = "Sambar Bowl",     .prices = {3000, 5000}, .value = {"PA10_Sambhar_Bowl", {1, 2, 3}, Bowl},        .locks = {"PA10_Sambhar_UnLock"}},
        {.name = "White Chutney",   .prices = {1800, 4000}, .value = {"PA10_Dosa_White_Raw_Coin", {4, 6, 8}, Coin}, .locks = {"PA10_Dosa_White_UnLock"}},
        {.name = "Coconut",         .prices = {3000, 5500}, .value = {"PA10_Coconut", {1, 2, 3}, Plate}},
        {.name = "Coconut Bunch",   .prices = {2500, 5000}, .value = {"PA10_Coconut_FryTime", {6, 4, 3}, Clock},    .also = {{"PA10_Coconut_Coin", {5, 7, 9}, Coin}}},
        {.name = "Paniyaram Plate", .prices = {2800, 5000}, .value = {"PA10_Paniyaram_Plate", {1, 2, 3}, Plate},    .locks = {"PA10_Paniyaram_UnLock"}},
        {.name = "Paniyaram Pan",   .prices = {3000, 6000}, .value = {"PA10_Paniyaram_FryTime", {5, 4, 3}, Clock},  .locks = {"PA10_Paniyaram_UnLock"}, .also = {{"PA10_Paniyaram_Raw_Coin", {8, 10, 12}, Coin}}},
    },
    .places = {
        {{143, 599}, {143, 527}}, {{328, 599}, {328, 527}}, {{514, 599}, {514, 527}}, {{701, 599}, {701, 527}}, {{882, 599}, {882, 527}},
        {{123, 419}, {123, 352}}, {{288, 419}, {288, 352}}, {{445, 419}, {445, 352}}, {{608, 419}, {608, 352}}, {{766, 419}, {766, 352}}, {{921, 419}, {921, 352}},
        {{181, 239}, {181, 175}}, {{397, 239}, {397, 175}}, {{626, 239}, {626, 175}}, {{853, 239}, {853, 175}},
    },
    .skin = NarrowUpgradeSkin,
};

}  // namespace

// Only Shelf sets this screen apart from the upgrade screens of the other worlds.
PlayArea_10_UpgradeScreen::PlayArea_10_UpgradeScreen() : UpgradeScreen(Shelf) {}
