#include "worlds/world06/PlayArea6_UpgradeScreen.h"

#include "worlds/world06/PlayArea6_Rakshabandhan.h"

namespace {

using namespace UpgradeIcon;

const UpgradeTable Shelf{
    .kitchen = PlayArea6_Rakshabandhan::Menu,
    .cards = "PA6_Upgrade_Item_",
    .items = {
        {.name = "Rice Pudding",    .prices = {1800, 5500}, .value = {"PA6_MilkShake_FryTime", {6, 4, 3}, {Clock}},     .also = {{"PA6_MilkShake_Bowl", {1, 2, 3}, {Bowl}}}},
        {.name = "Pudding Bowl",    .prices = {1800, 3200}, .value = {"PA6_Milk_Bowl_Coin", {8, 10, 12}, {Coin}}},
        {.name = "Whipped Cream",   .prices = {900, 2200},  .value = {"PA6_Gever_Cream_Coin", {5, 7, 9}, {Coin}},       .locks = {"PA6_Gever_Cream_UnLock"}},
        {.name = "Dry Fruits",      .prices = {1000, 3200}, .value = {"PA6_Gever_DryFruit_Coin", {4, 6, 8}, {Coin}},    .locks = {"PA6_Gever_DryFruit_UnLock"}},
        {.name = "Ghevar Batter",   .prices = {900, 3000},  .value = {"PA6_Gever_Raw_Coin", {7, 9, 11}, {Coin}},        .rebate = 500},
        {.name = "Ghughra Plates",  .prices = {1500, 5000}, .value = {"PA6_Ghugra_Plates", {1, 2, 3}, {Plate}}},
        {.name = "Raw Ghughra",     .prices = {800, 2800},  .value = {"PA6_Gughra_Raw_Coin", {7, 9, 11}, {Coin}}},
        {.name = "Ketchup",         .prices = {800, 2600},  .value = {"PA6_Ghughra_RedChatni_Coin", {5, 7, 9}, {Coin}}, .locks = {"PA6_Ghugra_RedChatni_UnLock"}},
        {.name = "Onion",           .prices = {900, 3000},  .value = {"PA6_Ghughra_Onion_Coin", {4, 6, 8}, {Coin}},     .locks = {"PA6_Ghugra_Onion_UnLock"}},
        {.name = "Ghevar Plates",   .prices = {1500, 6000}, .value = {"PA6_Gever_Plate", {1, 2, 3}, {Plate}}},
        {.name = "Ghevar Fry Pan",  .prices = {2100, 7000}, .value = {"PA6_Gever_FryTime", {5, 4, 3}, {Clock}},         .also = {{"PA6_Gever_Stove", {1, 2, 3}, {Stove}}}},
        {.name = "Kaju Katli",      .prices = {1800, 5500}, .value = {"PA6_Sweet_RawOne_Coin", {5, 7, 9}, {Coin}},      .locks = {"PA6_SweetOne_UnLock"}},
        {.name = "Laddu",           .prices = {1800, 2500}, .value = {"PA6_Sweet_RawTwo_Coin", {5, 7, 9}, {Coin}},      .locks = {"PA6_SweetTwo_UnLock"}},
        {.name = "Sweet Plate",     .prices = {800},        .value = {"PA6_Sweet_Plates", {1, 2}, {Plate}},             .locks = {"PA6_SweetOne_UnLock"}},
        {.name = "Ghughra Fry Pan", .prices = {2300, 6500}, .value = {"PA6_Gughra_FryTime", {5, 4, 3}, {Clock}},        .also = {{"PA6_Ghugra_Stove", {1, 2, 3}, {Stove}}}},
    },
    .places = {
        {{150, 602}, {150, 529}}, {{330, 602}, {330, 529}}, {{520, 602}, {520, 529}}, {{705, 602}, {705, 529}}, {{890, 602}, {890, 529}},
        {{150, 426}, {150, 353}}, {{330, 426}, {330, 353}}, {{520, 426}, {520, 353}}, {{705, 426}, {705, 353}}, {{890, 426}, {890, 353}},
        {{150, 248}, {150, 176}}, {{330, 248}, {330, 176}}, {{520, 248}, {520, 176}}, {{705, 248}, {705, 176}}, {{890, 248}, {890, 176}},
    },
};

}  // namespace

PlayArea6_UpgradeScreen::PlayArea6_UpgradeScreen() : UpgradeScreen(Shelf) {}
