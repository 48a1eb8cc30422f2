/*
 * Lists what the player can buy for the world 8 kitchen and hands the list to the UpgradeScreen
 * base class, adding no behaviour of its own. Items meet the kitchen through string keys: the
 * Pakoda Fry Pan item carries PA8_Pakoda_Stove, the same key that the pakoda pan in Menu names as
 * its count. A misspelled key still compiles, so both tables must change together.
 */
#include "worlds/world08/PlayArea_8_UpgradeScreen.h"

#include "worlds/world08/PlayArea_8_Monsoon.h"

namespace {

using namespace UpgradeIcon;

// Each item has two prices and three values, so Pakoda Batter goes 7, 9, 11 for 2500 and then
// 7000. Fry times fall, as in 5, 4, 3, while coins and counts rise. Counts end at 3 and the
// stations that use them have three spots each, so a higher value would have no spot to fill. The
// locks repeat the unlock keys of Menu, and both corn items wait for PA8_Corn_UnLock. Items and
// places are both 15 long and pair up by position, so add or remove them together.
const UpgradeTable Shelf{
    .kitchen = PlayArea_8_Monsoon::Menu,
    .cards = "PA8_Upgrade_Item_",
    .items = {
        {.name = "Pakoda Batter",    .prices = {2500, 7000}, .value = {"PA8_Pakoda_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "Pakoda Fry Pan",   .prices = {2500, 6500}, .value = {"PA8_Pakoda_FryTime", {5, 4, 3}, Clock},   .also = {{"PA8_Pakoda_Stove", {1, 2, 3}, Stove}}},
        {.name = "Pakoda Plate",     .prices = {2800, 7000}, .value = {"PA8_Pakoda_Plates", {1, 2, 3}, Plate}},
        {.name = "Ketchup",          .prices = {1200, 3200}, .value = {"PA8_Pakoda_Red_Coin", {5, 7, 9}, Coin},   .locks = {"PA8_Pakoda_Red_UnLock"}},
        {.name = "Pakoda Salad",     .prices = {1500, 4500}, .value = {"PA8_Pakoda_Salad_Coin", {4, 6, 8}, Coin}, .locks = {"PA8_Pakoda_Salad_UnLock"}},
        {.name = "Eggs",             .prices = {3000, 6500}, .value = {"PA8_Egg_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "Omelette Pan",     .prices = {3200, 7000}, .value = {"PA8_Egg_FryTime", {5, 4, 3}, Clock},      .also = {{"PA8_Egg_Stove", {1, 2, 3}, Stove}}},
        {.name = "Omelette Plate",   .prices = {3200, 6500}, .value = {"PA8_Egg_Plates", {1, 2, 3}, Plate}},
        {.name = "Omelette Salad",   .prices = {2000, 5000}, .value = {"PA8_Salad_Raw_Coin", {4, 6, 8}, Coin},    .locks = {"PA8_Egg_Salad_UnLock"}},
        {.name = "Bread",            .prices = {2500, 5700}, .value = {"PA8_Bread_Raw_Coin", {5, 7, 9}, Coin},    .locks = {"PA8_Egg_Bread_UnLock"}},
        {.name = "Corn Grill Stove", .prices = {2000, 6000}, .value = {"PA8_Corn_FryTime", {5, 4, 3}, Clock},     .locks = {"PA8_Corn_UnLock"}, .also = {{"PA8_Corn_Raw_Coin", {8, 10, 12}, Coin}}},
        {.name = "Corn Plate",       .prices = {2800, 6000}, .value = {"PA8_Corn_Plates", {1, 2, 3}, Plate},      .locks = {"PA8_Corn_UnLock"}},
        {.name = "Whipped Cream",    .prices = {1200, 3500}, .value = {"PA8_choco_Cream_Coin", {2, 4, 6}, Coin},  .locks = {"PA8_Choco_Cream_UnLock"}},
        {.name = "Hot Choco Glass",  .prices = {2500, 5700}, .value = {"PA8_choco_Bowl", {1, 2, 3}, Glass}},
        {.name = "Shake Maker",      .prices = {3000, 7000}, .value = {"PA8_Choco_FryTime", {6, 4, 3}, Clock},    .also = {{"PA8_choco_Glass_Coin", {5, 7, 9}, Coin}}},
    },
    .places = {
        {{139, 597}, {139, 527}}, {{331, 597}, {331, 527}}, {{521, 597}, {521, 527}}, {{711, 597}, {711, 527}}, {{903, 597}, {903, 527}},
        {{139, 421}, {139, 352}}, {{331, 421}, {331, 352}}, {{521, 421}, {521, 352}}, {{711, 421}, {711, 352}}, {{903, 421}, {903, 352}},
        {{139, 244}, {139, 175}}, {{331, 244}, {331, 175}}, {{521, 244}, {521, 175}}, {{711, 244}, {711, 175}}, {{903, 244}, {903, 175}},
    },
};

}  // namespace

// Shelf has static lifetime, so it stays valid while the game runs, however the base class keeps
// it.
PlayArea_8_UpgradeScreen::PlayArea_8_UpgradeScreen() : UpgradeScreen(Shelf) {}
