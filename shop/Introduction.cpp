#include "shop/Introduction.h"

#include <algorithm>
#include <array>

namespace {

constexpr std::array<Introduction, 5> Introductions{{
    {.booster = Booster::InstantCook,  .gift = 4, .veil = {960, 562}, .hand = {834, 345}, .shorter = 100},
    {.booster = Booster::BurnProof,    .gift = 3, .veil = {649, 448}, .hand = {530, 246}, .shorter = 150},
    {.booster = Booster::DoubleCoin,   .gift = 3, .veil = {970, 411}, .hand = {839, 189}, .shorter = 100},
    {.booster = Booster::InstantServe, .gift = 3, .veil = {656, 473}, .hand = {519, 261}, .atEnd = true},
    {.booster = Booster::MagicHat,     .gift = 3, .veil = {965, 473}, .hand = {850, 261}, .atEnd = true},
}};

}  // namespace

const Introduction& introductionOf(Booster booster) {
  return *std::ranges::find(Introductions, booster, &Introduction::booster);
}
