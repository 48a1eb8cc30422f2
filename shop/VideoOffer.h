#pragma once

#include <functional>

#include "app/GameState.h"
#include "app/RewardedVideo.h"
#include "engine/Label.h"
#include "popups/Popup.h"

/// Offers money for watching a video, and hands it over in a second look of the same board. The popups for
/// players short of diamonds and short of coins are made of it.
class VideoOffer : public Popup {
 public:
  void onKeyReleased() override { NoAction(); }

 protected:
  struct Offer {
    float size;
    const char* board;
    const char* icon;
    const char* text;
    StoredInt GameState::*purse;
    int amount;
    const char* flying;  // what flies to the purse
  };

  explicit VideoOffer(const Offer& offer, std::function<void()> handBack = {});

 private:
  void YesAction();
  void AfterWatchVideo();
  void ClaimAction();
  void NoAction();

  const Offer& offer_;
  std::function<void()> handBack_;
  Sprite* board_;
  Sprite* icon_;
  Label* text_;
  Button* yes_;
  Button* claim_;
  RewardedVideo* video_;
};
