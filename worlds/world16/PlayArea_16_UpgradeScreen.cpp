/*
 * Fills the upgrade shop of the Thai kitchen from one constant table, which the constructor passes
 * on to UpgradeScreen. The table holds the cards with their prices, levels and locks, and beside
 * them the positions on the shelf and the size of the names. Nothing is computed in this file, so
 * what the shop offers can be read straight from the rows.
 */
#include "worlds/world16/PlayArea_16_UpgradeScreen.h"

#include "worlds/world16/PlayArea_16_Thai.h"

namespace {

using namespace UpgradeIcon;

// The order of .places is not strictly left to right: the first entry is at x 276 and the second
// at 120. Sorting the list would therefore change which entry comes first, so leave it alone when
// adding cards. Both lists hold fifteen entries, the places in rows of 6, 5 and 4. The icon is
// chosen apart from the key: Iced Coffee Glass changes PA16_Coffee_Plates but shows a Glass. Both
// pad thai cards wait for the same unlock, so noodles and bowl open together.
const UpgradeTable Shelf{
    .kitchen = PlayArea_16_Thai::Menu,
    .cards = "PA16_Upgrade_Item_",
    .items = {
        {.name = "Raw Rice",            .prices = {3000, 6500}, .value = {"PA16_Rice_Raw_Coin", {5, 7, 9}, Coin}},
        {.name = "Rice Cooker",         .prices = {3200, 7000}, .value = {"PA16_Rice_FryTime", {5, 4, 3}, Clock},        .also = {{"PA16_Rice_Stove", {1, 2, 3}, Stove}}},
        {.name = "Sticky Rice Dish",    .prices = {3200, 6500}, .value = {"PA16_Rice_Plates", {1, 2, 3}, Plate}},
        {.name = "Mango",               .prices = {2500, 5700}, .value = {"PA16_Mango_Raw_Coin", {2, 4, 6}, Coin}},
        {.name = "Coconut Cream",       .prices = {2200, 5500}, .value = {"PA16_Rice_Coconut_Coin", {4, 6, 8}, Coin},    .locks = {"PA16_CoconutCream_UnLock"}},
        {.name = "Sesame Seeds",        .prices = {3200, 6000}, .value = {"PA16_Rice_Seeds_Coin", {5, 7, 9}, Coin},      .locks = {"PA16_SeedRaw_UnLock"}},
        {.name = "Meat Grill",          .prices = {3500, 7000}, .value = {"PA16_BBQ_FryTime", {5, 4, 3}, Clock},         .also = {{"PA16_BBQ_Stove", {1, 2, 3}, Stove}}},
        {.name = "Grilled Meat Dish",   .prices = {3000, 7500}, .value = {"PA16_BBQ_Plates", {1, 2, 3}, Plate}},
        {.name = "Raw Meat",            .prices = {2800, 6500}, .value = {"PA16_BBQ_Raw_Coin", {5, 7, 9}, Coin}},
        {.name = "Peanut Sauce",        .prices = {3000, 6000}, .value = {"PA16_BBQ_PeanutSauce_Coin", {5, 7, 9}, Coin}, .locks = {"PA16_PeanutSauce_UnLock"}},
        {.name = "Hot Red Sauce",       .prices = {2500, 5500}, .value = {"PA16_BBQ_RedSauce_Coin", {4, 6, 8}, Coin},    .locks = {"PA16_RedSauce_UnLock"}},
        {.name = "Iced Coffee Machine", .prices = {4500, 8000}, .value = {"PA16_Coffee_FryTime", {6, 4, 3}, Clock},      .also = {{"PA16_Coffee_Glass_Coin", {5, 7, 9}, Coin}}},
        {.name = "Iced Coffee Glass",   .prices = {3000, 6000}, .value = {"PA16_Coffee_Plates", {1, 2, 3}, Glass}},
        {.name = "Pad Thai Bowl",       .prices = {3000, 6500}, .value = {"PA16_Noodles_Plates", {1, 2, 3}, Bowl},       .locks = {"PA16_Noodles_UnLock"}},
        {.name = "Pad Thai (Noodles)",  .prices = {2500, 6200}, .value = {"PA16_Noodles_FryTime", {5, 4, 3}, Clock},     .locks = {"PA16_Noodles_UnLock"}, .also = {{"PA16_Noodles_Raw_Coin", {8, 10, 12}, Coin}}},
    },
    .places = {
        {{276, 603}, {276, 527}}, {{120, 603}, {120, 527}}, {{432, 603}, {432, 527}}, {{588, 603}, {588, 527}}, {{744, 603}, {744, 527}}, {{900, 603}, {900, 527}},
        {{134, 428}, {134, 352}}, {{324, 428}, {324, 352}}, {{514, 428}, {514, 352}}, {{704, 428}, {704, 352}}, {{892, 428}, {892, 352}},
        {{215, 251}, {215, 175}}, {{413, 251}, {413, 175}}, {{611, 251}, {611, 175}}, {{809, 251}, {809, 175}},
    },
    .map = &Doors::MainLevelScreen_2,
    .nameSize = 24,
};

}  // namespace

// Shelf must stay above this line, since a name has to be declared before it is used.
PlayArea_16_UpgradeScreen::PlayArea_16_UpgradeScreen() : UpgradeScreen(Shelf) {}
