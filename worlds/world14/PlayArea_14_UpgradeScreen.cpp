#include "worlds/world14/PlayArea_14_UpgradeScreen.h"

#include "worlds/world14/PlayArea_14_Mexico.h"

namespace {

using namespace UpgradeIcon;

const UpgradeTable Shelf{
    .kitchen = PlayArea_14_Mexico::Menu,
    .cards = "PA14_Upgrade_Item_",
    .items = {
        {.name = "Enchilada Oven",    .prices = {2800, 6500}, .value = {"PA14_Enchilada_FryTime", {5, 4, 3}, {Clock}},     .also = {{"PA14_Enchilada_Oven", {1, 2, 3}, {Stove}}}},
        {.name = "Enchilada Plate",   .prices = {2800, 7000}, .value = {"PA14_Enchilada_Plates", {1, 2, 3}, {Plate}}},
        {.name = "Raw Enchilada",     .prices = {2500, 6000}, .value = {"PA14_Enchilada_Raw_Coin", {5, 7, 9}, {Coin}}},
        {.name = "Cheese",            .prices = {1000, 3000}, .value = {"PA14_Enchilada_Chess_Coin", {2, 4, 6}, {Coin}}},
        {.name = "Cherry Tomato",     .prices = {1500, 4500}, .value = {"PA14_Enchilada_Tomato_Coin", {4, 6, 8}, {Coin}},  .locks = {"PA14_Tomato_UnLock"}},
        {.name = "Avocado",           .prices = {1200, 3200}, .value = {"PA14_Enchilada_Avocado_Coin", {3, 5, 7}, {Coin}}, .locks = {"PA14_Avocado_UnLock"}},
        {.name = "Fry Pan",           .prices = {3200, 7000}, .value = {"PA14_Meat_FryTime", {5, 4, 3}, {Clock}},          .also = {{"PA14_Tacos_Stove", {1, 2, 3}, {Stove}}}},
        {.name = "Taco Dish",         .prices = {3200, 6500}, .value = {"PA14_Tacos_Plates", {1, 2, 3}, {Plate}}},
        {.name = "Raw Meat",          .prices = {2500, 5500}, .value = {"PA14_Meat_Raw_Coin", {3, 5, 7}, {Coin}}},
        {.name = "Tacos",             .prices = {2500, 5000}, .value = {"PA14_Tacos_Raw_Coin", {4, 6, 8}, {Coin}}},
        {.name = "Spring Onion",      .prices = {3000, 4500}, .value = {"PA14_Onion_Raw_Coin", {2, 4, 6}, {Coin}}},
        {.name = "Salad",             .prices = {3000, 5000}, .value = {"PA14_Salad_Coin", {4, 6, 8}, {Coin}},             .locks = {"PA14_Tacos_Salad_UnLock"}},
        {.name = "Red Chilli",        .prices = {2800, 4800}, .value = {"PA14_Mirchi_Coin", {3, 5, 7}, {Coin}},            .locks = {"PA14_Mirchi_UnLock"}},
        {.name = "Corn Salad Bowl",   .prices = {2500, 5700}, .value = {"PA14_Corn_Bowl", {1, 2, 3}, {Bowl}},              .locks = {"PA14_Corn_UnLock"}},
        {.name = "Raw Corn Salad",    .prices = {3000, 6500}, .value = {"PA14_Corn_FryTime", {5, 4, 3}, {Clock}},          .locks = {"PA14_Corn_UnLock"}, .also = {{"PA14_Corn_Bowl_Coin", {5, 7, 9}, {Coin}}}},
        {.name = "Chocolate Machine", .prices = {3500, 7000}, .value = {"PA14_Coffee_FryTime", {6, 4, 3}, {Clock}},        .also = {{"PA14_Coffee_Cup_Coin", {8, 10, 12}, {Coin, Coin, Stove}}}},
        {.name = "Hot Chocolate Cup", .prices = {3000, 6500}, .value = {"PA14_Coffee_Glass", {1, 2, 3}, {Glass}}},
    },
    .places = {
        {{135, 598}, {135, 522}}, {{319, 598}, {319, 522}}, {{494, 598}, {494, 522}}, {{643, 598}, {643, 522}}, {{780, 598}, {780, 522}}, {{916, 598}, {916, 522}},
        {{130, 426}, {130, 355}}, {{315, 426}, {315, 355}}, {{485, 426}, {485, 355}}, {{643, 426}, {643, 355}}, {{780, 426}, {780, 355}}, {{910, 426}, {910, 355}},
        {{159, 256}, {159, 186}}, {{346, 256}, {346, 186}}, {{531, 256}, {531, 186}}, {{718, 256}, {718, 186}}, {{870, 256}, {870, 186}},
    },
    .map = &Doors::MainLevelScreen_2,
    .skin = NarrowUpgradeSkin,
};

}  // namespace

PlayArea_14_UpgradeScreen::PlayArea_14_UpgradeScreen() : UpgradeScreen(Shelf) {}
