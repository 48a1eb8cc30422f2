/*
 * Stocks the shop of world 7 from a constant table that the base class turns into cards. Items
 * reach the kitchen through the value keys they raise, and those with a lock depend on an unlock
 * key that the kitchen's table ties to a level.
 */
#include "worlds/world07/PlayArea_7_UpgradeScreen.h"

#include "worlds/world07/PlayArea_7_Punjab.h"

namespace {

using namespace UpgradeIcon;

// The 13 items match the 13 places by index, in rows of four, four and five. Tandoors and plates
// start at 2 and end at 4, the number of spots their stations have, so a higher value needs more
// spots first. The first step of the Tandoor Oven costs 3700 and gives a third tandoor as well as
// a time of 4 instead of 5. Fish Plate adds plates, while Fish Fry Pan raises the earnings and
// shortens the frying; both wait for the same unlock.
const UpgradeTable Shelf{
    .kitchen = PlayArea_7_Punjab::Menu,
    .cards = "PA7_Upgrade_Item_",
    .items = {
        {.name = "Tandoor Oven", .prices = {3700, 7500}, .value = {"PA7_Combine_Stove", {2, 3, 4}, Stove},        .also = {{"PA7_Combine_FryTime", {5, 4, 3}, Clock}}},
        {.name = "Plates",       .prices = {2700, 7500}, .value = {"PA7_Combinea_Plates", {2, 3, 4}, Plate}},
        {.name = "Raw Naan",     .prices = {2000, 4000}, .value = {"PA7_Naan_Raw_Coin", {5, 7, 9}, Coin}},
        {.name = "Chicken",      .prices = {1200, 3700}, .value = {"PA7_Chicken_Raw_Coin", {6, 8, 10}, Coin}},
        {.name = "Pulav",        .prices = {1800, 3000}, .value = {"PA7_Chicken_Rice_Coin", {5, 7, 9}, Coin},     .locks = {"PA7_Chicken_Rice_UnLock"}, .discount = 300},
        {.name = "Green Sabji",  .prices = {1500, 3000}, .value = {"PA7_Naan_GreenSabji_Coin", {4, 6, 8}, Coin},  .locks = {"PA7_Naan_Green_UnLock"}},
        {.name = "Red Sabji",    .prices = {1300, 3700}, .value = {"PA7_Naan_RedSabji_Coin", {4, 6, 8}, Coin},    .locks = {"PA7_Naan_Red_UnLock"}},
        {.name = "Onion Salad",  .prices = {1500, 3700}, .value = {"PA7_Chicken_Onion_Coin", {4, 6, 8}, Coin},    .locks = {"PA7_Chicken_Onion_UnLock"}},
        {.name = "Lassi",        .prices = {2000, 7000}, .value = {"PA7_Lassi_FryTime", {6, 4, 3}, Clock}},
        {.name = "Lassi Glass",  .prices = {2100, 4500}, .value = {"PA7_Lassi_Glass", {1, 2, 3}, Glass},          .also = {{"PA7_Lassi_Glass_Coin", {8, 10, 12}, Coin}}},
        {.name = "Strawberry",   .prices = {1500, 3700}, .value = {"PA7_Lassi_Strawbarry_Coin", {3, 5, 7}, Coin}, .locks = {"PA7_Lassi_Strawberry_UnLock"}},
        {.name = "Fish Plate",   .prices = {2200, 6000}, .value = {"PA7_Macchi_Plates", {1, 2, 3}, Plate},        .locks = {"PA7_Macchi_UnLock"}},
        {.name = "Fish Fry Pan", .prices = {1500, 2700}, .value = {"PA7_Macchi_Raw_Coin", {5, 7, 9}, Coin},       .locks = {"PA7_Macchi_UnLock"},       .also = {{"PA7_Macchi_FryTime", {5, 4, 3}, Clock}}},
    },
    .places = {
        {{224, 597}, {224, 527}}, {{416, 597}, {416, 527}}, {{608, 597}, {608, 527}}, {{800, 597}, {800, 527}},
        {{224, 420}, {224, 352}}, {{416, 420}, {416, 352}}, {{608, 420}, {608, 352}}, {{800, 420}, {800, 352}},
        {{140, 245}, {140, 175}}, {{330, 245}, {330, 175}}, {{521, 245}, {521, 175}}, {{712, 245}, {712, 175}}, {{902, 245}, {902, 175}},
    },
};

}  // namespace

// Hands over the table and does nothing to the cards afterwards, so they appear just as the base
// class sets them up.
PlayArea_7_UpgradeScreen::PlayArea_7_UpgradeScreen() : UpgradeScreen(Shelf) {}
