/*
 * Supplies the goods of world 5 as a constant table and leaves the building and selling to the
 * base class. Each item names the value it raises, the prices of the steps and, where needed, the
 * unlock it waits for. These keys are shared with the kitchen, which makes the strings the only
 * link between a purchase here and its effect there.
 */
#include "worlds/world05/Fafda_UpgradeScreen.h"

#include "worlds/world05/PlayArea_Fafda.h"

namespace {

using namespace UpgradeIcon;

// The 15 places do not run row by row: the first item sits in the second column and the fifth in
// the first, so reordering items means moving their places too. One purchase moves the main value
// and the also list together: 1700 for the Jalebi Kadhai takes its time from 6 to 4 and its plates
// from 1 to 2. Times fall while coins and counts rise. FV_Jalebi_Plate is a count and
// FV_Jalebi_Plate_Coin a price, sold by different items. The machine and plate for dhokla share
// one unlock, but its chutney has its own.
const UpgradeTable Shelf{
    .kitchen = PlayArea_Fafda::Menu,
    .cards = "FV_Upgrade_Item_",
    .items = {
        {.name = "Jalebi Kadhai",  .prices = {1700, 5500}, .value = {"FV_Jalebi_FryTime", {6, 4, 3}, Clock},    .also = {{"FV_Jalebi_Plate", {1, 2, 3}, Plate}}},
        {.name = "Jalebi Plate",   .prices = {1700, 3200}, .value = {"FV_Jalebi_Plate_Coin", {8, 10, 12}, Coin}},
        {.name = "Fafda Kadhi",    .prices = {900, 2200},  .value = {"FV_Fafda_Kadhi_Coin", {5, 7, 9}, Coin},   .locks = {"FV_Fafda_Kadhi_UnLock"}},
        {.name = "Fafda Chutney",  .prices = {1000, 3200}, .value = {"FV_Fafda_Chatni_Coin", {4, 6, 8}, Coin},  .locks = {"FV_Fafda_Chatni_UnLock"}},
        {.name = "Raw Fafda",      .prices = {900, 3000},  .value = {"FV_Fafda_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "Thepla Plates",  .prices = {1400, 5000}, .value = {"FV_Thepla_Plates", {1, 2, 3}, Plate}},
        {.name = "Raw Thepla",     .prices = {800, 2800},  .value = {"FV_Thepla_Raw_Coin", {7, 9, 11}, Coin}},
        {.name = "Dahi",           .prices = {800, 2600},  .value = {"FV_Thepla_Dahi_Coin", {5, 7, 9}, Coin},   .locks = {"FV_Thepla_Dahi_UnLock"}},
        {.name = "Achar",          .prices = {900, 3000},  .value = {"FV_Thepla_Achar_Coin", {4, 6, 8}, Coin},  .locks = {"FV_Thepla_Achar_UnLock"}},
        {.name = "Fafda Plates",   .prices = {1400, 6000}, .value = {"FV_Fafda_Plates", {1, 2, 3}, Plate}},
        {.name = "Fafda Stove",    .prices = {2000, 7000}, .value = {"FV_Fafda_FryTime", {5, 4, 3}, Clock},     .also = {{"FV_Fafda_Stove", {1, 2, 3}, Stove}}},
        {.name = "Dhokla Machine", .prices = {2000, 5500}, .value = {"FV_Thokla_FryTime", {5, 4, 3}, Clock},    .locks = {"FV_Thokla_UnLock"}, .also = {{"FV_Thokla_Plates", {1, 2, 3}, Plate}}},
        {.name = "Dhokla Plate",   .prices = {1700, 2500}, .value = {"FV_Thokla_Raw_Coin", {8, 10, 12}, Coin},  .locks = {"FV_Thokla_UnLock"}},
        {.name = "Dhokla Chutney", .prices = {500, 1000},  .value = {"FV_Thokla_Chatni_Coin", {3, 5, 7}, Coin}, .locks = {"FV_Thokla_Chatni_UnLock"}},
        {.name = "Thepla Stove",   .prices = {2300, 6500}, .value = {"FV_Thepla_FryTime", {5, 4, 3}, Clock},    .also = {{"FV_Thepla_Stove", {1, 2, 3}, Stove}}},
    },
    .places = {
        {{330, 600}, {330, 527}}, {{330, 425}, {330, 352}}, {{520, 247}, {520, 175}}, {{330, 247}, {330, 175}}, {{150, 600}, {150, 527}},
        {{705, 425}, {705, 352}}, {{705, 247}, {705, 175}}, {{520, 600}, {520, 527}}, {{705, 600}, {705, 527}}, {{520, 425}, {520, 352}},
        {{150, 425}, {150, 352}}, {{890, 247}, {890, 175}}, {{890, 425}, {890, 352}}, {{890, 600}, {890, 527}}, {{150, 247}, {150, 175}},
    },
};

}  // namespace

Fafda_UpgradeScreen::Fafda_UpgradeScreen() : UpgradeScreen(Shelf) {}
