/*
 * Describes what the Irish pub's shop sells, at what price and where each card sits, and passes
 * that description to UpgradeScreen. The class itself holds no state and overrides nothing; a
 * change to the shop is a change to the table. Items that depend on a later ingredient carry a
 * lock key, and items for the same ingredient share one key so that they open together.
 */
#include "worlds/world18/PlayArea_18_UpgradeScreen.h"

#include "worlds/world18/PlayArea_18_An_Irish_Tale.h"

namespace {

using namespace UpgradeIcon;

// The 17 items and 17 places match by position, so inserting or moving an item means doing the
// same in .places. Clock values fall because less time is better, while coins, plates and ovens
// rise: the Oven goes from 5 and one oven to 4 and two for 5000, then to 3 and three for 8000.
// Three mushroom items wait for PA18_Mushroom_UnLock and both soup items for PA18_Chess_UnLock.
// Keys are plain strings that the compiler can't check, so keep spellings such as
// PA18_Mashroom_FryTime exactly.
const UpgradeTable Shelf{
    .kitchen = PlayArea_18_An_Irish_Tale::Menu,
    .cards = "PA18_Upgrade_Item_",
    .items = {
        {.name = "Oven",               .prices = {5000, 8000}, .value = {"PA18_Pie_FryTime", {5, 4, 3}, Clock},      .also = {{"PA18_Pie_Oven", {1, 2, 3}, Stove}}},
        {.name = "Pie Plate",          .prices = {4000, 7000}, .value = {"PA18_Pie_Plates", {1, 2, 3}, Plate}},
        {.name = "Raw Shepherd's Pie", .prices = {2800, 4500}, .value = {"PA18_Pie_Raw_Coin", {6, 8, 10}, Coin}},
        {.name = "Fried Potatoes",     .prices = {2200, 4000}, .value = {"PA18_Potato_Raw_Coin", {2, 4, 6}, Coin},   .locks = {"PA18_Potato_UnLock"}},
        {.name = "Broccoli",           .prices = {2500, 5400}, .value = {"PA18_Broccoli_Raw_Coin", {4, 6, 8}, Coin}, .locks = {"PA18_Broccoli_UnLock"}},
        {.name = "Salad",              .prices = {2200, 4500}, .value = {"PA18_Salad_Raw_Coin", {4, 6, 8}, Coin},    .locks = {"PA18_Salad_UnLock"}},
        {.name = "Raw Boxty",          .prices = {3000, 5000}, .value = {"PA18_Boxty_Raw_Coin", {6, 8, 10}, Coin}},
        {.name = "Boxty Fry Pan",      .prices = {3500, 5500}, .value = {"PA18_Boxty_FryTime", {5, 4, 3}, Clock}},
        {.name = "Boxty Plate",        .prices = {4500, 7500}, .value = {"PA18_Boxty_Plates", {1, 2, 3}, Plate}},
        {.name = "Baked Beans",        .prices = {2500, 5000}, .value = {"PA18_Beans_Raw_Coin", {3, 5, 7}, Coin},    .locks = {"PA18_Beans_UnLock"}},
        {.name = "Mushroom",           .prices = {2800, 5500}, .value = {"PA18_Mushroom_Raw_Coin", {4, 6, 8}, Coin}, .locks = {"PA18_Mushroom_UnLock"}},
        {.name = "Mushroom Pan",       .prices = {2500, 5000}, .value = {"PA18_Mashroom_FryTime", {5, 4, 3}, Clock}, .locks = {"PA18_Mushroom_UnLock"}},
        {.name = "Mushroom Bowl",      .prices = {3000, 5500}, .value = {"PA18_Mushroom_Bowl", {1, 2, 3}, Bowl},     .locks = {"PA18_Mushroom_UnLock"}},
        {.name = "Coffee Machine",     .prices = {4500, 7500}, .value = {"PA18_Coffee_FryTime", {6, 4, 3}, Clock},   .also = {{"PA18_Coffee_Coin", {8, 10, 12}, Coin}}},
        {.name = "Irish Coffee Glass", .prices = {2800, 5000}, .value = {"PA18_Coffee_Cup", {1, 2, 3}, Glass}},
        {.name = "Cheese Soup Pot",    .prices = {3000, 5500}, .value = {"PA18_Soup_FryTime", {5, 4, 3}, Clock},     .locks = {"PA18_Chess_UnLock"}, .also = {{"PA18_Soup_Raw_Coin", {7, 9, 11}, Coin}}},
        {.name = "Cheese Soup Bowl",   .prices = {2800, 5500}, .value = {"PA18_Soup_Bowl", {1, 2, 3}, Bowl},         .locks = {"PA18_Chess_UnLock"}},
    },
    .places = {
        {{112, 607}, {112, 527}}, {{276, 597}, {276, 527}}, {{432, 602}, {432, 527}}, {{588, 599}, {588, 527}}, {{744, 599}, {744, 527}}, {{900, 599}, {900, 527}},
        {{112, 422}, {112, 352}}, {{276, 419}, {276, 352}}, {{432, 419}, {432, 352}}, {{588, 422}, {588, 352}}, {{744, 424}, {744, 352}}, {{900, 419}, {900, 352}},
        {{120, 241}, {120, 175}}, {{316, 251}, {316, 175}}, {{512, 251}, {512, 175}}, {{708, 251}, {708, 175}}, {{904, 241}, {904, 175}},
    },
    .map = &Doors::MainLevelScreen_2,
    .skin = NarrowUpgradeSkin,
    .nameSize = 25,
};

}  // namespace

// The unnamed namespace keeps this Shelf private to its source file, which lets the other worlds'
// upgrade screens use the same name without a clash at link time.
PlayArea_18_UpgradeScreen::PlayArea_18_UpgradeScreen() : UpgradeScreen(Shelf) {}
