#include "worlds/world09/PlayArea_9_UpgradeScreen.h"

#include "worlds/world09/PlayArea_9_Pizza.h"

namespace {

using namespace UpgradeIcon;

const UpgradeTable Shelf{
    .kitchen = PlayArea_9_Pizza::Menu,
    .cards = "PA9_Upgrade_Item_",
    .items = {
        {.name = "Pizza Oven",    .prices = {3500, 7000}, .value = {"PA9_Pizza_FryTime", {5, 4, 3}, {Clock}},     .also = {{"PA9_Pizza_Stove", {1, 2, 3}, {Stove}}}},
        {.name = "Pizza Plate",   .prices = {2300, 5700}, .value = {"PA9_Pizza_Plate", {1, 2, 3}, {Plate}}},
        {.name = "Pizza Base",    .prices = {1800, 6000}, .value = {"PA9_Pizza_Raw_Coin", {5, 7, 9}, {Coin}}},
        {.name = "Mushroom",      .prices = {2300, 4500}, .value = {"PA9_Masroom_Raw_Coin", {3, 5, 7}, {Coin}}},
        {.name = "Capsicum",      .prices = {1500, 3200}, .value = {"PA9_Mirchi_Raw_Coin", {2, 4, 6}, {Coin}},    .locks = {"PA9_Pizza_Mirchi_UnLock"}},
        {.name = "Olives",        .prices = {1800, 3500}, .value = {"PA9_Olive_Raw_Coin", {3, 5, 7}, {Coin}},     .locks = {"PA9_Pizza_Olive_UnLock"}},
        {.name = "Patty Fryer",   .prices = {3200, 6500}, .value = {"PA9_Burger_FryTime", {5, 4, 3}, {Clock}},    .also = {{"PA9_Burger_Stove", {1, 2, 3}, {Stove}}}},
        {.name = "Burger Plate",  .prices = {2300, 5500}, .value = {"PA9_Burger_Plate", {1, 2, 3}, {Plate}}},
        {.name = "Raw Patty",     .prices = {1500, 3500}, .value = {"PA9_Tikki_Raw_Coin", {3, 5, 7}, {Coin}}},
        {.name = "Burger Bun",    .prices = {2200, 4500}, .value = {"PA9_Burger_Raw_Coin", {4, 6, 8}, {Coin, Plate}}},
        {.name = "Tomato",        .prices = {2300, 5000}, .value = {"PA9_Tomato_Raw_Coin", {4, 6, 8}, {Coin}},    .locks = {"PA9_Burger_Tomato_UnLock"}},
        {.name = "Lettuce",       .prices = {2300, 4500}, .value = {"PA9_Cabbage_Raw_Coin", {3, 5, 7}, {Coin}},   .locks = {"PA9_Burger_Salad_UnLock"}},
        {.name = "Softy Stand",   .prices = {2200, 4500}, .value = {"PA9_Corn_Stand", {1, 2, 3}, {Bowl}},         .locks = {"PA9_Icecream_UnLock"}},
        {.name = "Softy Machine", .prices = {1800, 5000}, .value = {"PA9_Icecream_Corn_Coin", {5, 7, 9}, {Coin}}, .locks = {"PA9_Icecream_UnLock"}},
        {.name = "Cola Glass",    .prices = {1800, 3500}, .value = {"PA9_Drink_Glass", {1, 2, 3}, {Glass}}},
        {.name = "Cola Machine",  .prices = {2200, 5000}, .value = {"PA9_Drink_FryTime", {6, 4, 3}, {Clock}},     .also = {{"PA9_Drink_Glass_Coin", {8, 10, 12}, {Coin, Coin, Stove}}}},
    },
    .places = {
        {{150, 593}, {150, 522}}, {{304, 593}, {304, 522}}, {{472, 593}, {472, 522}}, {{628, 593}, {628, 522}}, {{773, 593}, {773, 522}}, {{917, 593}, {917, 522}},
        {{148, 424}, {148, 355}}, {{304, 424}, {304, 355}}, {{471, 424}, {471, 355}}, {{626, 424}, {626, 355}}, {{772, 424}, {772, 355}}, {{916, 424}, {916, 355}},
        {{219, 254}, {219, 186}}, {{437, 254}, {437, 186}}, {{627, 254}, {627, 186}}, {{864, 254}, {864, 186}},
    },
    .skin = NarrowUpgradeSkin,
};

}  // namespace

PlayArea_9_UpgradeScreen::PlayArea_9_UpgradeScreen() : UpgradeScreen(Shelf) {}
