#pragma once

#include "popups/MapHost.h"
#include "shop/VideoOffer.h"

/// Offers coins for watching a video. The level map opens it after a visit to an upgrade screen and continues once it
/// is closed.
class SortonCoins : public VideoOffer {
 public:
  explicit SortonCoins(MapHost& host) : VideoOffer(Coins, [&host] { host.AfterHotoffer(); }) {}

 private:
  static constexpr Offer Coins{.size = 1.2f,
                               .board = "SortCoin_Popup.png",
                               .icon = "SortCoin_Icon.png",
                               .text = "Watch a video to get\n250 free coins!",
                               .purse = &GameState::TotalCoin,
                               .amount = 250,
                               .flying = nullptr};
};
