#pragma once

#include "shop/VideoOffer.h"

/// Pays a player who is short of diamonds for a video. Level maps and world choosers open it.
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
