/*
 * Fills the upgrade shop of the Mexican kitchen from one constant table, which the constructor
 * passes on to UpgradeScreen. A row says what a card costs, which values it changes and which
 * unlock it waits for, and the layout of the shelf stands in the same table. The class itself
 * holds nothing, so changes to prices, levels or positions are made in the table alone.
 */
#include "worlds/world14/PlayArea_14_UpgradeScreen.h"

#include "worlds/world14/PlayArea_14_Mexico.h"

namespace {

using namespace UpgradeIcon;

// With seventeen cards, in rows of 6, 6 and 5, this table also sets NarrowUpgradeSkin. A new card
// needs an entry in both .items and .places. Levels need not be evenly spaced: Chocolate Machine
// drops from 6 to 4 with the first purchase but only from 4 to 3 with the second, while its second
// value climbs 8, 10, 12. Both corn cards carry the same lock, so bowl and salad open together.
// Designated initializers must follow the order of the members, which is why .locks stands before
// .also in the corn row.
const UpgradeTable Shelf{
    .kitchen = PlayArea_14_Mexico::Menu,
    .cards = "PA14_Upgrade_Item_",
    .items = {
        {.name = "Enchilada Oven",    .prices = {2800, 6500}, .value = {"PA14_Enchilada_FryTime", {5, 4, 3}, Clock},     .also = {{"PA14_Enchilada_Oven", {1, 2, 3}, Stove}}},
        {.name = "Enchilada Plate",   .prices = {2800, 7000}, .value = {"PA14_Enchilada_Plates", {1, 2, 3}, Plate}},
        {.name = "Raw Enchilada",     .prices = {2500, 6000}, .value = {"PA14_Enchilada_Raw_Coin", {5, 7, 9}, Coin}},
        {.name = "Cheese",            .prices = {1000, 3000}, .value = {"PA14_Enchilada_Chess_Coin", {2, 4, 6}, Coin}},
        {.name = "Cherry Tomato",     .prices = {1500, 4500}, .value = {"PA14_Enchilada_Tomato_Coin", {4, 6, 8}, Coin},  .locks = {"PA14_Tomato_UnLock"}},
        {.name = "Avocado",           .prices = {1200, 3200}, .value = {"PA14_Enchilada_Avocado_Coin", {3, 5, 7}, Coin}, .locks = {"PA14_Avocado_UnLock"}},
        {.name = "Fry Pan",           .prices = {3200, 7000}, .value = {"PA14_Meat_FryTime", {5, 4, 3}, Clock},          .also = {{"PA14_Tacos_Stove", {1, 2, 3}, Stove}}},
        {.name = "Taco Dish",         .prices = {3200, 6500}, .value = {"PA14_Tacos_Plates", {1, 2, 3}, Plate}},
        {.name = "Raw Meat",          .prices = {2500, 5500}, .value = {"PA14_Meat_Raw_Coin", {3, 5, 7}, Coin}},
        {.name = "Tacos",             .prices = {2500, 5000}, .value = {"PA14_Tacos_Raw_Coin", {4, 6, 8}, Coin}},
        {.name = "Spring Onion",      .prices = {3000, 4500}, .value = {"PA14_Onion_Raw_Coin", {2, 4, 6}, Coin}},
        {.name = "Salad",             .prices = {3000, 5000}, .value = {"PA14_Salad_Coin", {4, 6, 8}, Coin},             .locks = {"PA14_Tacos_Salad_UnLock"}},
        {.name = "Red Chilli",        .prices = {2800, 4800}, .value = {"PA14_Mirchi_Coin", {3, 5, 7}, Coin},            .locks = {"PA14_Mirchi_UnLock"}},
        {.name = "Corn Salad Bowl",   .prices = {2500, 5700}, .value = {"PA14_Corn_Bowl", {1, 2, 3}, Bowl},              .locks = {"PA14_Corn_UnLock"}},
        {.name = "Raw Corn Salad",    .prices = {3000, 6500}, .value = {"PA14_Corn_FryTime", {5, 4, 3}, Clock},          .locks = {"PA14_Corn_UnLock"}, .also = {{"PA14_Corn_Bowl_Coin", {5, 7, 9}, Coin}}},
        {.name = "Chocolate Machine", .prices = {3500, 7000}, .value = {"PA14_Coffee_FryTime", {6, 4, 3}, Clock},        .also = {{"PA14_Coffee_Cup_Coin", {8, 10, 12}, Coin}}},
        {.name = "Hot Chocolate Cup", .prices = {3000, 6500}, .value = {"PA14_Coffee_Glass", {1, 2, 3}, Glass}},
    },
    .places = {
        {{135, 603}, {135, 527}}, {{319, 603}, {319, 527}}, {{494, 603}, {494, 527}}, {{643, 603}, {643, 527}}, {{780, 603}, {780, 527}}, {{916, 603}, {916, 527}},
        {{130, 423}, {130, 352}}, {{315, 423}, {315, 352}}, {{485, 423}, {485, 352}}, {{643, 423}, {643, 352}}, {{780, 423}, {780, 352}}, {{910, 423}, {910, 352}},
        {{159, 245}, {159, 175}}, {{346, 245}, {346, 175}}, {{531, 245}, {531, 175}}, {{718, 245}, {718, 175}}, {{870, 245}, {870, 175}},
    },
    .map = &Doors::MainLevelScreen_2,
    .skin = NarrowUpgradeSkin,
};

}  // namespace

// No member is set up here, because the whole difference from other upgrade screens lies in the
// table.
PlayArea_14_UpgradeScreen::PlayArea_14_UpgradeScreen() : UpgradeScreen(Shelf) {}
