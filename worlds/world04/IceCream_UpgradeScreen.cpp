/*
 * Fills a shop screen from a constant table and then animates the cards it has made. The table
 * ties each item to value and unlock keys that the world 4 kitchen table also uses, so a purchase
 * and the kitchen meet only through those strings. The base class gets the table first; the
 * constructor body then works on the finished cards.
 */
#include "worlds/world04/IceCream_UpgradeScreen.h"

#include "engine/Particles.h"
#include "worlds/world04/PlayArea_IceCream.h"

namespace {

using namespace UpgradeIcon;

// Items and places are parallel lists of 14, so an item inserted in the middle needs its place at
// the same index. Each item has one more value than it has prices, the first being the value
// before any purchase: Cupcakes start at 7, then 1000 buys 9 and 3000 buys 11. The same two
// purchases also take the baking time in the also list from 5 to 4 to 3.
const UpgradeTable Shelf{
    .kitchen = PlayArea_IceCream::Menu,
    .cards = "IV_Upgrade_Item_",
    .items = {
        {.name = "Cupcakes",       .prices = {1000, 3000}, .value = {"IV_Candy_Raw_Coin", {7, 9, 11}, Coin},     .locks = {"IV_Candy_UnLock"}, .also = {{"IV_Candy_Fry_Time", {5, 4, 3}, Clock}}},
        {.name = "Cupcake Plates", .prices = {1400, 6000}, .value = {"IV_Candy_Plate", {1, 2, 3}, Plate},        .locks = {"IV_Candy_UnLock"}},
        {.name = "Chocolate",      .prices = {1000, 3200}, .value = {"IV_Candy_Choclete_Coin", {4, 6, 8}, Coin}, .locks = {"IV_Candy_Choclete_UnLock"}},
        {.name = "Mango",          .prices = {900, 2200},  .value = {"IV_Candy_Mango_Coin", {5, 7, 9}, Coin},    .locks = {"IV_Candy_Mango_UnLock"}},
        {.name = "Dry Fruits",     .prices = {900, 2200},  .value = {"IV_Candy_DryFruit_Coin", {5, 7, 9}, Coin}, .locks = {"IV_Candy_DryFruit_UnLock"}},
        {.name = "Raw Donut",      .prices = {800, 2800},  .value = {"IV_Donut_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "Donut Gems",     .prices = {900, 3000},  .value = {"IV_Donut_Gems_Coin", {4, 6, 8}, Coin},     .locks = {"IV_Donut_Gems_UnLock"}},
        {.name = "Donut Pan",      .prices = {2200, 6500}, .value = {"IV_Donut_Fry_Time", {5, 4, 3}, Clock},     .also = {{"IV_Donut_Stove", {1, 2, 3}, Stove}}},
        {.name = "Donut Plates",   .prices = {1400, 5300}, .value = {"IV_Donut_Plate", {1, 2, 3}, Plate}},
        {.name = "Donut Cream",    .prices = {800, 2600},  .value = {"IV_Donut_Choclete_Coin", {5, 7, 9}, Coin}, .locks = {"IV_Donut_Cream_UnLock"}},
        {.name = "Honey",          .prices = {1000, 2600}, .value = {"IV_PanCake_Honey_Coin", {4, 5, 6}, Coin},  .locks = {"IV_PanCake_Chatni_UnLock"}},
        {.name = "Pancake Plates", .prices = {1400, 4500}, .value = {"IV_PanCake_Plate", {1, 2, 3}, Plate}},
        {.name = "Pancake Stove",  .prices = {1200, 4500}, .value = {"IV_PanCake_Fry_Time", {5, 4, 3}, Clock},   .also = {{"IV_PanCake_Stove", {1, 2, 3}, Stove}}},
        {.name = "Raw Pancake",    .prices = {900, 2500},  .value = {"IV_Pancake_Raw_Coin", {7, 9, 11}, Coin}},
    },
    .places = {
        {{138, 606}, {141, 527}}, {{334, 589}, {330, 527}}, {{508, 590}, {522, 527}}, {{698, 584}, {709, 527}}, {{880, 581}, {900, 527}},
        {{142, 408}, {141, 352}}, {{327, 421}, {327, 352}}, {{511, 406}, {520, 352}}, {{697, 422}, {709, 352}}, {{881, 417}, {899, 352}},
        {{138, 236}, {140, 175}}, {{391, 236}, {392, 175}}, {{630, 230}, {643, 175}}, {{885, 243}, {902, 175}},
    },
};

}  // namespace

IceCream_UpgradeScreen::IceCream_UpgradeScreen() : UpgradeScreen(Shelf) {
  // The base constructor has already run here, so the cards exist and have their parents and
  // positions.
  for (UpgradeCard* card : cards()) {
    // The sparks hang on the card's parent, not on the card, because a child would be shrunk to
    // nothing along with it.
    card->parent()->add<Particles>("EGT1CChikenAdd.plist", card->position)->z = 100;
    // Must be set before the first frame, or the card would show at full size during the delay.
    card->scale = {0, 0};
    // The card waits half a second while the sparks fly, then grows for another half second,
    // slightly past full size and back.
    card->run(sequence(delay(0.5f), easeBackOut(scaleTo(0.5f, 1))));
  }
}
