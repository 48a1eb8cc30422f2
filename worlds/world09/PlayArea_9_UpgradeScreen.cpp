/*
 * Fills an UpgradeScreen with the goods for the world 9 kitchen; the class itself adds only this
 * table. An item gives a key, its three steps and an icon, and may carry a second key in also that
 * moves with it. The Pizza Oven, for example, takes PA9_Pizza_FryTime from 5 to 4 to 3 and
 * PA9_Pizza_Stove from 1 to 2 to 3 for the same two prices.
 */
#include "worlds/world09/PlayArea_9_UpgradeScreen.h"

#include "worlds/world09/PlayArea_9_Pizza.h"

namespace {

using namespace UpgradeIcon;

// Cards are placed by position: 16 items against 16 places in rows of six, six and four, so the
// Softy Stand, item 13, opens the third row at x 219. Six cards across leave about 150 units
// between neighbours, where the five of world 8 have about 190, and this table picks
// NarrowUpgradeSkin. The two softy items share PA9_Icecream_UnLock and so open together. Keys such
// as PA9_Masroom_Raw_Coin do not follow the item names; they count as written and must not be
// respelled here alone.
const UpgradeTable Shelf{
    .kitchen = PlayArea_9_Pizza::Menu,
    .cards = "PA9_Upgrade_Item_",
    .items = {
        {.name = "Pizza Oven",    .prices = {3500, 7000}, .value = {"PA9_Pizza_FryTime", {5, 4, 3}, Clock},     .also = {{"PA9_Pizza_Stove", {1, 2, 3}, Stove}}},
        {.name = "Pizza Plate",   .prices = {2300, 5700}, .value = {"PA9_Pizza_Plate", {1, 2, 3}, Plate}},
        {.name = "Pizza Base",    .prices = {1800, 6000}, .value = {"PA9_Pizza_Raw_Coin", {5, 7, 9}, Coin}},
        {.name = "Mushroom",      .prices = {2300, 4500}, .value = {"PA9_Masroom_Raw_Coin", {3, 5, 7}, Coin}},
        {.name = "Capsicum",      .prices = {1500, 3200}, .value = {"PA9_Mirchi_Raw_Coin", {2, 4, 6}, Coin},    .locks = {"PA9_Pizza_Mirchi_UnLock"}},
        {.name = "Olives",        .prices = {1800, 3500}, .value = {"PA9_Olive_Raw_Coin", {3, 5, 7}, Coin},     .locks = {"PA9_Pizza_Olive_UnLock"}},
        {.name = "Patty Fryer",   .prices = {3200, 6500}, .value = {"PA9_Burger_FryTime", {5, 4, 3}, Clock},    .also = {{"PA9_Burger_Stove", {1, 2, 3}, Stove}}},
        {.name = "Burger Plate",  .prices = {2300, 5500}, .value = {"PA9_Burger_Plate", {1, 2, 3}, Plate}},
        {.name = "Raw Patty",     .prices = {1500, 3500}, .value = {"PA9_Tikki_Raw_Coin", {3, 5, 7}, Coin}},
        {.name = "Burger Bun",    .prices = {2200, 4500}, .value = {"PA9_Burger_Raw_Coin", {4, 6, 8}, Coin}},
        {.name = "Tomato",        .prices = {2300, 5000}, .value = {"PA9_Tomato_Raw_Coin", {4, 6, 8}, Coin},    .locks = {"PA9_Burger_Tomato_UnLock"}},
        {.name = "Lettuce",       .prices = {2300, 4500}, .value = {"PA9_Cabbage_Raw_Coin", {3, 5, 7}, Coin},   .locks = {"PA9_Burger_Salad_UnLock"}},
        {.name = "Softy Stand",   .prices = {2200, 4500}, .value = {"PA9_Corn_Stand", {1, 2, 3}, Bowl},         .locks = {"PA9_Icecream_UnLock"}},
        {.name = "Softy Machine", .prices = {1800, 5000}, .value = {"PA9_Icecream_Corn_Coin", {5, 7, 9}, Coin}, .locks = {"PA9_Icecream_UnLock"}},
        {.name = "Cola Glass",    .prices = {1800, 3500}, .value = {"PA9_Drink_Glass", {1, 2, 3}, Glass}},
        {.name = "Cola Machine",  .prices = {2200, 5000}, .value = {"PA9_Drink_FryTime", {6, 4, 3}, Clock},     .also = {{"PA9_Drink_Glass_Coin", {8, 10, 12}, Coin}}},
    },
    .places = {
        {{150, 598}, {150, 527}}, {{304, 598}, {304, 527}}, {{472, 598}, {472, 527}}, {{628, 598}, {628, 527}}, {{773, 598}, {773, 527}}, {{917, 598}, {917, 527}},
        {{148, 421}, {148, 352}}, {{304, 421}, {304, 352}}, {{471, 421}, {471, 352}}, {{626, 421}, {626, 352}}, {{772, 421}, {772, 352}}, {{916, 421}, {916, 352}},
        {{219, 243}, {219, 175}}, {{437, 243}, {437, 175}}, {{627, 243}, {627, 175}}, {{864, 243}, {864, 175}},
    },
    .skin = NarrowUpgradeSkin,
};

}  // namespace

// Hands over the table without any setup of its own, so changes to this shop belong in Shelf.
PlayArea_9_UpgradeScreen::PlayArea_9_UpgradeScreen() : UpgradeScreen(Shelf) {}
