#pragma once

#include "popups/MapBelow.h"
#include "shop/VideoOffer.h"

/// Pays a player who is short of coins for a video. The level map opens it after a visit to an upgrade screen,
/// and then goes on.
class SortonCoins : public VideoOffer {
 public:
  explicit SortonCoins(MapBelow& below) : VideoOffer(Coins, [&below] { below.AfterHotoffer(); }) {}

 private:
  static constexpr Offer Coins{.size = 1.2f,
                               .board = "SortCoin_Popup.png",
                               .icon = "SortCoin_Icon.png",
                               .text = "Watch a video to get\n250 free coins!",
                               .purse = &GameState::TotalCoin,
                               .amount = 250,
                               .flying = nullptr};
};
