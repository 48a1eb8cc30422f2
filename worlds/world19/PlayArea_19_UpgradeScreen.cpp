/*
 * Offers the upgrades of the Polish kitchen through a single table that the constructor gives to
 * UpgradeScreen. Every coin, count and time key in that kitchen's Menu has its place among these
 * items, either as the main value or under .also. A new key in the kitchen therefore needs an
 * entry here too if players are to improve it. Lock keys repeat those of the kitchen's unlock
 * list.
 */
#include "worlds/world19/PlayArea_19_UpgradeScreen.h"

#include "worlds/world19/PlayArea19_Poland.h"

namespace {

using namespace UpgradeIcon;

// Some purchases move two values at once: the Meat Fry Pan goes from time 5 with one pan to 4 with
// two, then 3 with three. Kolaczki are split instead, with time and coins under Raw Kolaczki and
// the number of ovens under Oven, both behind one lock. Shop names differ from kitchen names, so
// follow the key: Chilli Sauce raises the green sauce. The spellings Chlodnik and Cholodnik both
// occur in keys and match those in the kitchen's Menu.
const UpgradeTable Shelf{
    .kitchen = PlayArea19_Poland::Menu,
    .cards = "PA19_Upgrade_Item_",
    .items = {
        {.name = "Zurek Bowl",     .prices = {3750, 7700}, .value = {"PA19_Zurek_Plates", {1, 2, 3}, Bowl}},
        {.name = "Raw Zurek",      .prices = {2750, 5600}, .value = {"PA19_Zurek_Raw_Coin", {6, 8, 10}, Coin}},
        {.name = "Zurek Soup Pan", .prices = {3250, 5600}, .value = {"PA19_Zurek_FryTime", {5, 4, 3}, Clock}},
        {.name = "Bread",          .prices = {2800, 4700}, .value = {"PA19_Zurek_Bread_Coin", {2, 4, 6}, Coin}},
        {.name = "Sausages",       .prices = {3200, 5700}, .value = {"PA19_Zurek_Meat_Coin", {5, 7, 9}, Coin},       .locks = {"PA19_MeatRaw_UnLock"}},
        {.name = "Sour Cream",     .prices = {2750, 4800}, .value = {"PA19_Zurek_Salad_Coin", {4, 6, 8}, Coin},      .locks = {"PA14_salad_UnLock"}},
        {.name = "Meat Fry Pan",   .prices = {4700, 7500}, .value = {"PA19_Kebab_FryTime", {5, 4, 3}, Clock},        .also = {{"PA19_Kebab_Stove", {1, 2, 3}, Stove}}},
        {.name = "Raw Meat",       .prices = {3250, 5600}, .value = {"PA19_Kebab_Raw_Coin", {5, 7, 9}, Coin}},
        {.name = "Kebab Plate",    .prices = {5600, 8500}, .value = {"PA19_Kebab_Plates", {1, 2, 3}, Plate}},
        {.name = "Flatbread",      .prices = {2800, 5600}, .value = {"PA19_Kebab_Bread_Coin", {2, 4, 6}, Coin}},
        {.name = "Cabbage",        .prices = {2300, 4700}, .value = {"PA19_Kebab_Cabbage_Coin", {2, 4, 6}, Coin}},
        {.name = "Chilli Sauce",   .prices = {2750, 5600}, .value = {"PA19_Kebab_GreenSauce_Coin", {5, 7, 9}, Coin}, .locks = {"PA19_GreenChatney_UnLock"}},
        {.name = "Tomato Sauce",   .prices = {2800, 5600}, .value = {"PA19_Kebab_RedSauce_Coin", {4, 6, 8}, Coin},   .locks = {"PA19_RedSauce_UnLock"}},
        {.name = "Chlodnik Bowl",  .prices = {4200, 7500}, .value = {"PA19_Cholodnik_Bowl", {1, 2, 3}, Bowl}},
        {.name = "Raw Chlodnik",   .prices = {4700, 6000}, .value = {"PA19_Chlodnik_FryTime", {6, 4, 3}, Clock},     .also = {{"PA19_Cholodnik_Coin", {8, 10, 12}, Coin}}},
        {.name = "Raw Kolaczki",   .prices = {3750, 7500}, .value = {"PA19_Kolaczki_FryTime", {5, 4, 3}, Clock},     .locks = {"PA19_Kolaczki_UnLock"}, .also = {{"PA19_Kolaczki_Raw_Coin", {7, 9, 11}, Coin}}},
        {.name = "Oven",           .prices = {4700, 7700}, .value = {"PA19_Kolaczki_Oven", {1, 2, 3}, Stove},        .locks = {"PA19_Kolaczki_UnLock"}},
    },
    .places = {
        {{123, 597}, {123, 527}}, {{290, 597}, {290, 527}}, {{456, 597}, {456, 527}}, {{612, 597}, {612, 527}}, {{756, 597}, {756, 527}}, {{900, 597}, {900, 527}},
        {{123, 418}, {123, 352}}, {{290, 418}, {290, 352}}, {{456, 418}, {456, 352}}, {{612, 418}, {612, 352}}, {{756, 418}, {756, 352}}, {{900, 418}, {900, 352}},
        {{140, 241}, {140, 175}}, {{328, 241}, {328, 175}}, {{516, 241}, {516, 175}}, {{704, 241}, {704, 175}}, {{892, 241}, {892, 175}},
    },
    .map = &Doors::MainLevelScreen_2,
    .skin = NarrowUpgradeSkin,
};

}  // namespace

// The base class receives the finished table, so prices, values and card places are edited in
// Shelf and the constructor stays as it is.
PlayArea_19_UpgradeScreen::PlayArea_19_UpgradeScreen() : UpgradeScreen(Shelf) {}
