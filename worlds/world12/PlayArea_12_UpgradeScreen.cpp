#include "worlds/world12/PlayArea_12_UpgradeScreen.h"

#include "worlds/world12/PlayArea_12.h"

namespace {

using namespace UpgradeIcon;

const UpgradeTable Shelf{
    .kitchen = PlayArea_12::Menu,
    .cards = "PA12_Upgrade_Item_",
    .items = {
        {.names = {"Fish"},             .prices = {3000, 6500}, .value = {"PA12_Fish_Raw_Coin", {7, 9, 11}, {Coin}}},
        {.names = {"Curry Pan"},        .prices = {3200, 7000}, .value = {"PA12_Fish_FryTime", {5, 4, 3}, {Clock}},                .also = {{"PA12_Fish_Stove", {1, 2, 3}, {Stove}}}},
        {.names = {"Fish Curry Plate"}, .prices = {3200, 6500}, .value = {"PA12_Fish_Plates", {1, 2, 3}, {Plate}}},
        {.names = {"Rice"},             .prices = {2500, 5700}, .value = {"PA12_Fish_Rice_Coin", {5, 7, 9}, {Coin}},               .locks = {"PA12_Rice_UnLock"}},
        {.names = {"Roti Canai"},       .prices = {2000, 5000}, .value = {"PA12_Fish_Roti_Coin", {4, 6, 8}, {Coin}},               .locks = {"PA12_Roti_UnLock"}},
        {.names = {"Noodles"},          .prices = {2500, 7000}, .value = {"PA12_Noodles_Raw_Coin", {7, 9, 11}, {Coin}}},
        {.names = {"Noodles Fry Pan"},  .prices = {3200, 7000}, .value = {"PA12_Noodles_FryTime", {5, 4, 3}, {Clock}},             .also = {{"PA12_Noodles_Stove", {1, 2, 3}, {Stove}}}},
        {.names = {"Noodles Bowl"},     .prices = {2800, 7000}, .value = {"PA12_Noodles_Plates", {1, 2, 3}, {Plate}}},
        {.names = {"Prawns"},           .prices = {1200, 3200}, .value = {"PA12_Noodles_Prawns_Coin", {5, 7, 9}, {Coin}},          .locks = {"PA12_Prawns_UnLock"}},
        {.names = {"Egg Ribbons"},      .prices = {1500, 4500}, .value = {"PA12_Noodles_EggRibbon_Coin", {4, 6, 8}, {Coin, Plate}}, .locks = {"PA12_EggRibbon_UnLock"}},
        {.names = {"Bakso"},            .prices = {3000, 7000}, .value = {"PA12_Bakso_FryTime", {6, 4, 3}, {Clock}},               .also = {{"PA12_Bakso_Bowl_Coin", {5, 7, 9}, {Coin}}}},
        {.names = {"Bakso Bowl"},       .prices = {2500, 5700}, .value = {"PA12_Bakso_Bowl", {1, 2, 3}, {Bowl}}},
        {.names = {"Durian"},           .prices = {2000, 6000}, .value = {"PA12_Durian_FryTime", {5, 4, 3}, {Clock}},              .locks = {"PA12_Durian_UnLock"}, .also = {{"PA12_Durian_Raw_Coin", {8, 10, 12}, {Coin}}}},
        {.names = {"Durian Plate"},     .prices = {2800, 6000}, .value = {"PA12_Durian_Plates", {1, 2, 3}, {Plate}},               .locks = {"PA12_Durian_UnLock"}},
    },
    .places = {
        {{161, 582}, {158, 521}}, {{334, 580}, {343, 523}}, {{511, 582}, {528, 526}}, {{706, 581}, {728, 523}}, {{895, 578}, {908, 524}},
        {{149, 407}, {132, 354}}, {{327, 421}, {335, 356}}, {{517, 421}, {519, 360}}, {{704, 410}, {714, 356}}, {{880, 409}, {897, 359}},
        {{177, 250}, {159, 188}}, {{406, 246}, {423, 185}}, {{649, 249}, {661, 190}}, {{876, 255}, {881, 188}},
    },
    .map = &Doors::MainLevelScreen_2,
};

}  // namespace

PlayArea_12_UpgradeScreen::PlayArea_12_UpgradeScreen() : UpgradeScreen(Shelf) {}
