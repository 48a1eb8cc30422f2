#pragma once

#include "shop/VideoOffer.h"

/// Offers diamonds for watching a video. Opened by level maps and world choosers.
class SortOnGems_Popup : public VideoOffer {
 public:
  SortOnGems_Popup() : VideoOffer(Gems) {}

 private:
  static constexpr Offer Gems{.size = 1.3f,
                              .board = "SortGems_Popup.png",
                              .icon = "SortGems_Icon.png",
                              .text = "Watch a video to get\n5 free diamonds!",
                              .purse = &GameState::TotalRuby,
                              .amount = 5,
                              .flying = "LCS_Diamound.png"};
};
