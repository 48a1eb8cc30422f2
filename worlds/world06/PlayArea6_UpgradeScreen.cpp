/*
 * Offers the upgrades of the festival kitchen by handing a constant table to the base class. An
 * item pairs a value key with its steps and prices, and may wait for an unlock key. The kitchen's
 * dishes and stations use the same keys, so that is where a bought step takes effect.
 */
#include "worlds/world06/PlayArea6_UpgradeScreen.h"

#include "worlds/world06/PlayArea6_Rakshabandhan.h"

namespace {

using namespace UpgradeIcon;

// Items and places match by index, here in three rows of five. Sweet Plate has a single price and
// two values, since its station has only two spots; a third step would need a third spot in the
// kitchen. It waits for the same unlock as Kaju Katli, while Laddu has a later one. Shown names
// and keys differ: Ketchup raises the RedChatni coin, and Pudding Bowl raises what a pudding
// earns, while the number of bowls grows with Rice Pudding, from 1 to 2 for 1800 and to 3 for
// 5500.
const UpgradeTable Shelf{
    .kitchen = PlayArea6_Rakshabandhan::Menu,
    .cards = "PA6_Upgrade_Item_",
    .items = {
        {.name = "Rice Pudding",    .prices = {1800, 5500}, .value = {"PA6_MilkShake_FryTime", {6, 4, 3}, Clock},     .also = {{"PA6_MilkShake_Bowl", {1, 2, 3}, Bowl}}},
        {.name = "Pudding Bowl",    .prices = {1800, 3200}, .value = {"PA6_Milk_Bowl_Coin", {8, 10, 12}, Coin}},
        {.name = "Whipped Cream",   .prices = {900, 2200},  .value = {"PA6_Gever_Cream_Coin", {5, 7, 9}, Coin},       .locks = {"PA6_Gever_Cream_UnLock"}},
        {.name = "Dry Fruits",      .prices = {1000, 3200}, .value = {"PA6_Gever_DryFruit_Coin", {4, 6, 8}, Coin},    .locks = {"PA6_Gever_DryFruit_UnLock"}},
        {.name = "Ghevar Batter",   .prices = {900, 3000},  .value = {"PA6_Gever_Raw_Coin", {7, 9, 11}, Coin},        .discount = 500},
        {.name = "Ghughra Plates",  .prices = {1500, 5000}, .value = {"PA6_Ghugra_Plates", {1, 2, 3}, Plate}},
        {.name = "Raw Ghughra",     .prices = {800, 2800},  .value = {"PA6_Gughra_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "Ketchup",         .prices = {800, 2600},  .value = {"PA6_Ghughra_RedChatni_Coin", {5, 7, 9}, Coin}, .locks = {"PA6_Ghugra_RedChatni_UnLock"}},
        {.name = "Onion",           .prices = {900, 3000},  .value = {"PA6_Ghughra_Onion_Coin", {4, 6, 8}, Coin},     .locks = {"PA6_Ghugra_Onion_UnLock"}},
        {.name = "Ghevar Plates",   .prices = {1500, 6000}, .value = {"PA6_Gever_Plate", {1, 2, 3}, Plate}},
        {.name = "Ghevar Fry Pan",  .prices = {2100, 7000}, .value = {"PA6_Gever_FryTime", {5, 4, 3}, Clock},         .also = {{"PA6_Gever_Stove", {1, 2, 3}, Stove}}},
        {.name = "Kaju Katli",      .prices = {1800, 5500}, .value = {"PA6_Sweet_RawOne_Coin", {5, 7, 9}, Coin},      .locks = {"PA6_SweetOne_UnLock"}},
        {.name = "Laddu",           .prices = {1800, 2500}, .value = {"PA6_Sweet_RawTwo_Coin", {5, 7, 9}, Coin},      .locks = {"PA6_SweetTwo_UnLock"}},
        {.name = "Sweet Plate",     .prices = {800},        .value = {"PA6_Sweet_Plates", {1, 2}, Plate},             .locks = {"PA6_SweetOne_UnLock"}},
        {.name = "Ghughra Fry Pan", .prices = {2300, 6500}, .value = {"PA6_Gughra_FryTime", {5, 4, 3}, Clock},        .also = {{"PA6_Ghugra_Stove", {1, 2, 3}, Stove}}},
    },
    .places = {
        {{150, 600}, {150, 527}}, {{330, 600}, {330, 527}}, {{520, 600}, {520, 527}}, {{705, 600}, {705, 527}}, {{890, 600}, {890, 527}},
        {{150, 425}, {150, 352}}, {{330, 425}, {330, 352}}, {{520, 425}, {520, 352}}, {{705, 425}, {705, 352}}, {{890, 425}, {890, 352}},
        {{150, 247}, {150, 175}}, {{330, 247}, {330, 175}}, {{520, 247}, {520, 175}}, {{705, 247}, {705, 175}}, {{890, 247}, {890, 175}},
    },
};

}  // namespace

// Everything particular to this shop is in the table; the constructor only passes it on.
PlayArea6_UpgradeScreen::PlayArea6_UpgradeScreen() : UpgradeScreen(Shelf) {}
