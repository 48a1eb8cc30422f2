/*
 * Describes the goods of world 2's upgrade screen as one constant table and passes it to
 * UpgradeScreen, which runs the screen. An item joins its prices to a settings key and the values
 * that key moves through, sometimes with a lock and a second key that changes along with it.
 */
#include "worlds/world02/Vadapau_UpgradeScreen.h"

#include "worlds/world02/PlayArea_Vadapau.h"

namespace {

using namespace UpgradeIcon;

// The first value applies before a purchase, so each item needs one more value than prices: Bhaji
// starts at 5, gives 7 after paying 800 and 9 after another 1700. Lists under `also` need the same
// length, since the Soup Kadhai's 700 both cuts the time from 5 to 4 and raises the bowls from 1
// to 2. Items and places are matched by position, fifteen of each, so insert or move them
// together. Two items are called Pav; only their keys tell them apart.
const UpgradeTable Shelf{
    .kitchen = PlayArea_Vadapau::Menu,
    .cards = "VP_Upgrade_Item_",
    .items = {
        {.name = "Bhaji",            .prices = {800, 1700}, .value = {"VP_BhajiPau_Bhaji_Coin", {5, 7, 9}, Coin}, .locks = {"VP_BhajiPau_UnLock"}},
        {.name = "Pav",              .prices = {800, 1500}, .value = {"VP_BhajiPau_Pau_Coin", {3, 4, 5}, Coin},   .locks = {"VP_BhajiPau_UnLock"}},
        {.name = "Vada",             .prices = {800, 1500}, .value = {"VP_VadaPau_Vada_Coin", {5, 7, 9}, Coin}},
        {.name = "Pav",              .prices = {500, 1400}, .value = {"VP_VadaPau_Pau_Coin", {3, 4, 5}, Coin}},
        {.name = "Vada Pav Plates",  .prices = {900, 2500}, .value = {"VP_VodaPav_Plate", {1, 2, 3}, Plate}},
        {.name = "Soup Kadhai",      .prices = {700, 2800}, .value = {"VP_Soup_Time", {5, 4, 3}, Clock},          .also = {{"VP_Soup_Bowl", {1, 2, 3}, Bowl}}},
        {.name = "Soup Bowl",        .prices = {500, 1000}, .value = {"VP_Soup_Coin", {5, 7, 9}, Coin}},
        {.name = "Gulab Jamun Pan",  .prices = {900, 2800}, .value = {"VP_GulabJamun_FryTime", {5, 4, 3}, Clock}, .locks = {"VP_GulabJamun_UnLock"}, .also = {{"VP_GulabJamun_Bowl", {1, 2, 3}, Bowl}}},
        {.name = "Gulab Jamun Bowl", .prices = {500, 1200}, .value = {"VP_GulabJamun_Coin", {5, 7, 9}, Coin},     .locks = {"VP_GulabJamun_UnLock"}},
        {.name = "Pav Bhaji Plates", .prices = {900, 2000}, .value = {"VP_PavBhaji_Plate", {1, 2, 3}, Plate},     .locks = {"VP_BhajiPau_UnLock"}},
        {.name = "Pav Bhaji Kadhai", .prices = {700, 2800}, .value = {"VP_BhajiFry_Time", {5, 4, 3}, Clock},      .locks = {"VP_BhajiPau_UnLock"},   .also = {{"VP_PavBhaji_Stove", {1, 2, 3}, Stove}}},
        {.name = "Vada Pav Pan",     .prices = {900, 2600}, .value = {"VP_VodaPav_FryTime", {5, 4, 3}, Clock},    .also = {{"VP_VodaPav_Stove", {1, 2, 3}, Stove}}},
        {.name = "Onion",            .prices = {500, 1800}, .value = {"VP_BhajiPauOnion_Coin", {2, 3, 5}, Coin},  .locks = {"VP_Onion_UnLock"}},
        {.name = "Mirchi",           .prices = {400, 1800}, .value = {"VP_VadaPauMirchi_Coin", {2, 3, 5}, Coin},  .locks = {"VP_Mirchi_UnLock"}},
        {.name = "Red Chutney",      .prices = {300, 800},  .value = {"VP_VadaPauChatni_Coin", {2, 3, 5}, Coin},  .locks = {"VP_RedChatni_UnLock"}},
    },
    .places = {
        {{150, 597}, {150, 527}}, {{332, 591}, {332, 527}}, {{522, 591}, {522, 527}}, {{709, 598}, {709, 527}}, {{890, 587}, {890, 527}},
        {{150, 426}, {150, 352}}, {{332, 413}, {332, 352}}, {{522, 427}, {522, 352}}, {{709, 414}, {709, 352}}, {{890, 411}, {890, 352}},
        {{150, 242}, {150, 175}}, {{332, 237}, {332, 175}}, {{522, 236}, {522, 175}}, {{709, 240}, {709, 175}}, {{890, 240}, {890, 175}},
    },
};

}  // namespace

// The table lives as long as the program, so it outlasts every screen built from it.
Vadapau_UpgradeScreen::Vadapau_UpgradeScreen() : UpgradeScreen(Shelf) {}
