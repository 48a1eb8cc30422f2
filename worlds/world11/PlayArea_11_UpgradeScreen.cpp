/*
 * Supplies the goods of the world 11 upgrade screen as data and leaves the rest to UpgradeScreen.
 * An item names the value it changes, the three steps of that value and, where needed, the unlock
 * key it waits for. Item names and keys differ widely here: Blini items use Pancake keys, Golubtsy
 * items use Cabbage keys and Tea items use Coffee keys, so search by key when tracing an item into
 * the kitchen.
 */
#include "worlds/world11/PlayArea_11_UpgradeScreen.h"

#include "worlds/world11/PlayArea_11_Russian.h"

namespace {

using namespace UpgradeIcon;

// Which value leads varies: Frying Pan and Steaming Pot put the stove count first and the time in
// also, while Tea Kettle puts coins first. Strawberry Cream waits for PA11_Mimosa_UnLock, but the
// two Mimosa items wait for PA11_Pestry_UnLock, so go by the key. PA11_Pancake_White_Cream has the
// Coin icon although its key lacks the _Coin ending. Places run six, five and five for the 16
// items and match them by position. The map field holds the address of a Doors entry, so that
// object must exist for as long as the screen may use it.
const UpgradeTable Shelf{
    .kitchen = PlayArea_11_Russian::Menu,
    .cards = "PA11_Upgrade_Item_",
    .items = {
        {.name = "Frying Pan",       .prices = {2500, 6500}, .value = {"PA11_Pancake_Stove", {1, 2, 3}, Stove},             .also = {{"PA11_Pancake_FryTime", {5, 4, 3}, Clock}}},
        {.name = "Blini Batter",     .prices = {2500, 7000}, .value = {"PA11_Pancake_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "Blini Plates",     .prices = {2800, 7000}, .value = {"PA11_Pancake_Plates", {1, 2, 3}, Plate}},
        {.name = "White Cream",      .prices = {900, 3000},  .value = {"PA11_Pancake_White_Cream", {2, 4, 6}, Coin}},
        {.name = "Smoked Salmon",    .prices = {1500, 4500}, .value = {"PA11_Pancake_Smoked_Salmon_Coin", {4, 6, 8}, Coin}, .locks = {"PA11_Smoked_Salmon_UnLock"}},
        {.name = "Caviar",           .prices = {1200, 3200}, .value = {"PA11_Pancake_Caviour_Coin", {5, 7, 9}, Coin},       .locks = {"PA11_Caviour_UnLock"}},
        {.name = "Steaming Pot",     .prices = {3200, 7000}, .value = {"PA11_Cabbage_Stove", {1, 2, 3}, Stove},             .also = {{"PA11_Cabbage_FryTime", {5, 4, 3}, Clock}}},
        {.name = "Raw Golubtsy",     .prices = {3000, 6500}, .value = {"PA11_Cabbage_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "Golubtsy Plates",  .prices = {3200, 6500}, .value = {"PA11_Cabbage_Plates", {1, 2, 3}, Plate}},
        {.name = "Ketchup",          .prices = {2500, 5700}, .value = {"PA11_Cabbage_Ketchup_Coin", {5, 7, 9}, Coin},       .locks = {"PA11_Ketchup_UnLock"}},
        {.name = "Sour Cream",       .prices = {2000, 5000}, .value = {"PA11_Pestry_SourCream_Coin", {4, 6, 8}, Coin},      .locks = {"PA11_Sour_Cream_UnLock"}},
        {.name = "Mimosa Salad",     .prices = {2000, 6000}, .value = {"PA11_Pestry_Raw_Coin", {8, 10, 12}, Coin},          .locks = {"PA11_Pestry_UnLock"}, .also = {{"PA11_Pestry_FryTime", {5, 4, 3}, Clock}}},
        {.name = "Mimosa Plates",    .prices = {2800, 6000}, .value = {"PA11_Pestry_Plates", {1, 2, 3}, Plate},             .locks = {"PA11_Pestry_UnLock"}},
        {.name = "Tea Kettle",       .prices = {3000, 7000}, .value = {"PA11_Coffee_Cup_Coin", {5, 7, 9}, Coin},            .also = {{"PA11_Coffee_FryTime", {6, 4, 3}, Clock}}},
        {.name = "Tea Cups",         .prices = {2500, 5700}, .value = {"PA11_Coffee_Cup", {1, 2, 3}, Glass}},
        {.name = "Strawberry Cream", .prices = {2000, 3500}, .value = {"PA11_Coffee_Strawberry_Coin", {2, 4, 6}, Coin},     .locks = {"PA11_Mimosa_UnLock"}},
    },
    .places = {
        {{142, 596}, {132, 527}}, {{289, 597}, {289, 527}}, {{456, 597}, {456, 527}}, {{622, 597}, {622, 527}}, {{770, 597}, {770, 527}}, {{910, 597}, {910, 527}},
        {{133, 418}, {133, 352}}, {{330, 418}, {330, 352}}, {{514, 418}, {514, 352}}, {{696, 418}, {696, 352}}, {{892, 418}, {892, 352}},
        {{140, 244}, {140, 175}}, {{326, 244}, {326, 175}}, {{520, 244}, {520, 175}}, {{704, 244}, {704, 175}}, {{894, 244}, {894, 175}},
    },
    .map = &Doors::MainLevelScreen_2,
};

}  // namespace

// The base class receives the complete table, so the body has nothing to do and there is no order
// of calls to keep.
PlayArea_11_UpgradeScreen::PlayArea_11_UpgradeScreen() : UpgradeScreen(Shelf) {}
