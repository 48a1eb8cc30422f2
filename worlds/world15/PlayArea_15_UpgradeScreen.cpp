/*
 * Fills the upgrade shop of the Lebanese kitchen from one constant table, which the constructor
 * passes on to UpgradeScreen. Cards reach the kitchen's numbers through string keys, and a card
 * may change one value or two. The compiler cannot check the spelling of such a key, so an edit
 * here has to be compared with the kitchen's table by hand.
 */
#include "worlds/world15/PlayArea_15_UpgradeScreen.h"

#include "worlds/world15/PlayArea_15_Lebanese.h"

namespace {

using namespace UpgradeIcon;

// Three locks begin with PA12_ while the values of the same cards begin with PA15_, so a lock
// cannot be worked out from a card's other keys; copy it as it is written. The fifteen places
// stand in rows of 5, 6 and 4, matching fifteen items. Grill Machine shows a double step: the
// first 3200 takes the time from 5 to 4 and the stoves from 1 to 2, and the next 7000 takes them
// to 3 and 3.
const UpgradeTable Shelf{
    .kitchen = PlayArea_15_Lebanese::Menu,
    .cards = "PA15_Upgrade_Item_",
    .items = {
        {.name = "Shawarma Meat",  .prices = {3000, 6500}, .value = {"PA15_Shawarma_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "Grill Machine",  .prices = {3200, 7000}, .value = {"PA15_Shawarma_FryTime", {5, 4, 3}, Clock},          .also = {{"PA15_Shawarma_Stove", {1, 2, 3}, Stove}}},
        {.name = "Shawarma Dish",  .prices = {3200, 6500}, .value = {"PA15_Shawarma_Plates", {1, 2, 3}, Plate}},
        {.name = "Fries",          .prices = {2500, 5700}, .value = {"PA15_Shawarma_Fries_Coin", {5, 7, 9}, Coin},        .locks = {"PA12_fries_UnLock"}},
        {.name = "Pickled Carrot", .prices = {2000, 5000}, .value = {"PA15_Shawarma_Carrat_Coin", {4, 6, 8}, Coin},       .locks = {"PA12_carrot_UnLock"}},
        {.name = "Fry Pan",        .prices = {3200, 7000}, .value = {"PA15_Falafel_FryTime", {5, 4, 3}, Clock},           .also = {{"PA15_Falafel_Stove", {1, 2, 3}, Stove}}},
        {.name = "Raw Falafel",    .prices = {2500, 7000}, .value = {"PA15_Falafel_Raw_Coin", {5, 7, 9}, Coin}},
        {.name = "Falafel Dish",   .prices = {2800, 7000}, .value = {"PA15_Falafel_Plates", {1, 2, 3}, Plate}},
        {.name = "Pita Bread",     .prices = {3000, 5000}, .value = {"PA15_Falafel_Bun_Raw_Coin", {2, 4, 6}, Coin}},
        {.name = "Tahini Sauce",   .prices = {1200, 3200}, .value = {"PA15_Falafel_TahiniSauce_Coin", {5, 7, 9}, Coin},   .locks = {"PA12_tahiniSauce_UnLock"}},
        {.name = "Syrian Radish",  .prices = {1500, 4500}, .value = {"PA15_Falafel_SyrianRaddish_Coin", {4, 6, 8}, Coin}, .locks = {"PA15_SyrianRaddish_UnLock"}},
        {.name = "Manakish Oven",  .prices = {3000, 7000}, .value = {"PA15_Manakish_FryTime", {6, 4, 3}, Clock},          .also = {{"PA15_Manakish_Plate_Coin", {5, 7, 9}, Coin}}},
        {.name = "Manakish Dish",  .prices = {2500, 5700}, .value = {"PA15_Manakish_Plate", {1, 2, 3}, Plate}},
        {.name = "Baklava Dish",   .prices = {2800, 6000}, .value = {"PA15_Baklava_Plates", {1, 2, 3}, Plate},            .locks = {"PA15_Baklava_UnLock"}},
        {.name = "Baklava",        .prices = {2000, 6000}, .value = {"PA15_Baklava_FryTime", {5, 4, 3}, Clock},           .locks = {"PA15_Baklava_UnLock"}, .also = {{"PA15_Baklava_Raw_Coin", {8, 10, 12}, Coin}}},
    },
    .places = {
        {{130, 603}, {130, 527}}, {{322, 603}, {322, 527}}, {{514, 603}, {514, 527}}, {{706, 603}, {706, 527}}, {{898, 603}, {898, 527}},
        {{120, 428}, {120, 352}}, {{276, 428}, {276, 352}}, {{432, 428}, {432, 352}}, {{588, 428}, {588, 352}}, {{744, 428}, {744, 352}}, {{900, 428}, {900, 352}},
        {{215, 251}, {215, 175}}, {{413, 251}, {413, 175}}, {{611, 251}, {611, 175}}, {{809, 251}, {809, 175}},
    },
    .map = &Doors::MainLevelScreen_2,
};

}  // namespace

// The base class gets the finished table, so there is nothing to call afterwards to add cards.
PlayArea_15_UpgradeScreen::PlayArea_15_UpgradeScreen() : UpgradeScreen(Shelf) {}
