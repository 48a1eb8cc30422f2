/*
 * Holds the price list of world 3's upgrade screen and gives it to UpgradeScreen, which does the
 * rest. The link to the kitchen is the settings keys: the values listed here belong to the same
 * keys that the kitchen's Menu names for coins, cooking times and numbers of plates, bowls and
 * stoves.
 */
#include "worlds/world03/Chicken_View_UpgradeScreen.h"

#include "worlds/world03/PlayArea_Chicken_View.h"

namespace {

using namespace UpgradeIcon;

// Keys must match the kitchen's letter for letter, odd spellings included: the coin key says
// GrenChatni but the lock says GreenChatni, and correcting one side alone would cut the link.
// Plates, bowls and stoves end at 3 because the kitchen has three spots for each. The Nacho Pan
// shows two keys moving together: 2000 brings the time from 5 to 4 and the plates from 1 to 2,
// then 5500 brings both to 3. The soup stick has no item, so nothing sold here raises its coins.
const UpgradeTable Shelf{
    .kitchen = PlayArea_Chicken_View::Menu,
    .cards = "CV_Upgrade_Item_",
    .items = {
        {.name = "Soup Kadhai",    .prices = {1500, 5500}, .value = {"CV_Soup_FryTime", {6, 4, 3}, Clock},          .also = {{"CV_Soup_Bowl", {1, 2, 3}, Bowl}}},
        {.name = "Soup Bowl",      .prices = {1500, 3200}, .value = {"CV_Soup_Bowl_Coin", {8, 10, 12}, Coin}},
        {.name = "Red Chutney",    .prices = {900, 2200},  .value = {"CV_Chicken_RedChatni_Coin", {5, 7, 9}, Coin}, .locks = {"CV_Chicken_RedChatni_UnLock"}},
        {.name = "Salad",          .prices = {1000, 3200}, .value = {"CV_Chicken_Salad_Coin", {4, 6, 8}, Coin},     .locks = {"CV_Chicken_Salad_UnLock"}},
        {.name = "Raw Chicken",    .prices = {900, 3000},  .value = {"CV_Chicken_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "BBQ Plates",     .prices = {1400, 5300}, .value = {"CV_BBQ_Plates", {1, 2, 3}, Plate}},
        {.name = "Raw BBQ",        .prices = {800, 2800},  .value = {"CV_BBQ_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "Yellow Chutney", .prices = {800, 2600},  .value = {"CV_BBQ_YellowChatni_Coin", {5, 7, 9}, Coin},  .locks = {"CV_BBQ_YellowChatni_UnLock"}},
        {.name = "Green Chutney",  .prices = {900, 3000},  .value = {"CV_BBQ_GrenChatni_Coin", {4, 6, 8}, Coin},    .locks = {"CV_BBQ_GreenChatni_UnLock"}},
        {.name = "Chicken Plates", .prices = {1400, 6500}, .value = {"CV_Chicken_Plates", {1, 2, 3}, Plate}},
        {.name = "Chicken Stove",  .prices = {2000, 7000}, .value = {"CV_Chicken_FryTime", {5, 4, 3}, Clock},       .also = {{"CV_Chicken_Stove", {1, 2, 3}, Stove}}},
        {.name = "Nacho Pan",      .prices = {2000, 5500}, .value = {"CV_Nachos_FryTime", {5, 4, 3}, Clock},        .locks = {"CV_Nachos_UnLock"}, .also = {{"CV_Nachos_Plates", {1, 2, 3}, Plate}}},
        {.name = "Raw Nachos",     .prices = {1500, 2500}, .value = {"CV_Nachos_Raw_Coin", {8, 10, 12}, Coin},      .locks = {"CV_Nachos_UnLock"}},
        {.name = "Nacho Chutney",  .prices = {500, 1000},  .value = {"CV_Nachos_Chatni_Coin", {3, 5, 7}, Coin},     .locks = {"CV_Nachos_Chatni_UnLock"}},
        {.name = "BBQ Stove",      .prices = {2200, 7000}, .value = {"CV_BBQ_FryTime", {5, 4, 3}, Clock},           .also = {{"CV_BBQ_Stove", {1, 2, 3}, Stove}}},
    },
    .places = {
        {{140, 607}, {140, 527}}, {{328, 589}, {328, 527}}, {{520, 588}, {520, 527}}, {{711, 586}, {711, 527}}, {{901, 576}, {901, 527}},
        {{141, 410}, {141, 352}}, {{332, 409}, {332, 352}}, {{519, 407}, {519, 352}}, {{711, 410}, {711, 352}}, {{903, 407}, {903, 352}},
        {{139, 222}, {139, 175}}, {{337, 231}, {337, 175}}, {{548, 235}, {548, 175}}, {{745, 233}, {745, 175}}, {{902, 229}, {902, 175}},
    },
};

}  // namespace

// Adds nothing to the base class; a change to what is sold belongs in the table above.
Chicken_View_UpgradeScreen::Chicken_View_UpgradeScreen() : UpgradeScreen(Shelf) {}
