/*
 * Lays out the upgrade shop for the Korean kitchen as one constant table and gives it to the base
 * class UpgradeScreen through the constructor. The table points at the kitchen's own Menu, so shop
 * and kitchen work from the same description. Each item ties prices to string keys such as
 * PA17_Egg_FryTime, and those strings are the link to the rest of the game, so their spelling
 * matters.
 */
#include "worlds/world17/PlayArea_17_UpgradeScreen.h"

#include "worlds/world17/PlayArea_17_Korean.h"

namespace {

using namespace UpgradeIcon;

// Two prices go with three values: the first value holds before any purchase, and each price buys
// the next. Pumpkin Porridge shows this with .also: 3500 takes the time from 6 to 4 and the coins
// from 8 to 10, then 6000 gives 3 and 12. Items and places pair up by position, 15 of each. From
// the seventh place on, a third number names the card, because position and card number part
// there: Eggs is seventh but uses card 9.
const UpgradeTable Shelf{
    .kitchen = PlayArea_17_Korean::Menu,
    .cards = "PA17_Upgrade_Item_",
    .items = {
        {.name = "Rice Bowl",        .prices = {1500, 2800}, .value = {"PA17_Rice_Raw_Coin", {2, 4, 6}, Coin}},
        {.name = "Bibimbap Bowl",    .prices = {4500, 8500}, .value = {"PA17_Bibimbap_Plate", {2, 3, 4}, Bowl}},
        {.name = "Spinach",          .prices = {1800, 3000}, .value = {"PA17_Spinach_Raw_Coin", {3, 5, 7}, Coin}},
        {.name = "Broccoli",         .prices = {1500, 3000}, .value = {"PA17_Broccoli_Raw_Coin", {2, 4, 6}, Coin}, .locks = {"PA17_Broccoli_UnLock"}},
        {.name = "Carrot",           .prices = {1500, 4500}, .value = {"PA17_Carrot_Raw_Coin", {2, 4, 6}, Coin}},
        {.name = "Radish",           .prices = {1800, 3200}, .value = {"PA17_Radish_Raw_Coin", {3, 5, 7}, Coin},   .locks = {"PA17_Raddish_UnLock"}},
        {.name = "Eggs",             .prices = {1700, 3500}, .value = {"PA17_Egg_Raw_Coin", {3, 5, 7}, Coin}},
        {.name = "Egg Fry Pan",      .prices = {5000, 9000}, .value = {"PA17_Egg_FryTime", {5, 4, 3}, Clock},      .also = {{"PA17_Egg_Stove", {2, 3, 4}, Stove}}},
        {.name = "Pumpkin Porridge", .prices = {3500, 6000}, .value = {"PA17_Soup_FryTime", {6, 4, 3}, Clock},     .locks = {"PA17_Soup_UnLock"}, .also = {{"PA17_Soup_Raw_Coin", {8, 10, 12}, Coin}}},
        {.name = "Porridge Bowl",    .prices = {4000, 7500}, .value = {"PA17_Soup_Bowl", {1, 2, 3}, Bowl},         .locks = {"PA17_Soup_UnLock"}},
        {.name = "Raw Bean Paste",   .prices = {3500, 6500}, .value = {"PA17_BeanPast_Raw_Coin", {4, 6, 8}, Coin}},
        {.name = "Wok",              .prices = {5000, 8000}, .value = {"PA17_Bean_FryTime", {5, 4, 3}, Clock},     .also = {{"PA17_Been_Stove", {1, 2, 3}, Stove}}},
        {.name = "Bean Bowl",        .prices = {4500, 7500}, .value = {"PA17_Been_Plate", {1, 2, 3}, Bowl}},
        {.name = "Noodles",          .prices = {4500, 6500}, .value = {"PA17_Noodles_Raw_Coin", {4, 6, 8}, Coin}},
        {.name = "Cucumber",         .prices = {2500, 5000}, .value = {"PA17_Cucumber_Raw_Coin", {3, 5, 7}, Coin}, .locks = {"PA17_Cucumber_UnLock"}},
    },
    // Mushrooms and meat, cards 7 and 8, aren't for sale.
    .places = {
        {{152, 599}, {152, 527}}, {{303, 599}, {303, 527}}, {{449, 599}, {449, 527}}, {{594, 599}, {594, 527}}, {{740, 599}, {740, 527}}, {{882, 599}, {882, 527}},
        {{200, 418}, {200, 352}, 9}, {{424, 418}, {424, 352}, 10}, {{648, 418}, {648, 352}, 11}, {{872, 418}, {872, 352}, 12},
        {{132, 243}, {132, 175}, 13}, {{324, 243}, {324, 175}, 14}, {{512, 243}, {512, 175}, 15}, {{704, 243}, {704, 175}, 16}, {{885, 243}, {885, 175}, 17},
    },
    .map = &Doors::MainLevelScreen_2,
    .skin = NarrowUpgradeSkin,
};

}  // namespace

// Shelf is built once and has static storage, so it outlasts the constructor call that passes it
// on.
PlayArea_17_UpgradeScreen::PlayArea_17_UpgradeScreen() : UpgradeScreen(Shelf) {}
