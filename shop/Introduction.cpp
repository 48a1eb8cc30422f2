/*
 * Keeps the introductions in a fixed table and finds one by its booster.
 */
#include "shop/Introduction.h"

#include <algorithm>
#include <array>

namespace {

constexpr std::array<Introduction, 5> Introductions{{
    {.booster = Booster::InstantCook,  .gift = 4, .place = {779, 409}, .cutFromTop = 100},
    {.booster = Booster::BurnProof,    .gift = 3, .place = {468, 295}, .cutFromTop = 150},
    {.booster = Booster::DoubleCoin,   .gift = 3, .place = {789, 258}, .cutFromTop = 100},
    {.booster = Booster::InstantServe, .gift = 3, .place = {475, 320}, .atEnd = true},
    {.booster = Booster::MagicHat,     .gift = 3, .place = {784, 320}, .atEnd = true},
}};

}  // namespace

const Introduction& introductionOf(Booster booster) {
  // The search goes by the booster field, so the order of the table is free. The result isn't
  // tested for a miss: the booster must be in the table.
  return *std::ranges::find(Introductions, booster, &Introduction::booster);
}
