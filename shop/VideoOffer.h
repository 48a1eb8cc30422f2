#pragma once

#include <functional>

#include "app/GameState.h"
#include "app/RewardedVideo.h"
#include "engine/Label.h"
#include "popups/Popup.h"

/// Base class of the popups that offer coins or diamonds for watching a video. After the video, the popup changes its
/// look to present the reward.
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
    const char* flying;  // picture that flies to the purse; null for a coin
  };

  explicit VideoOffer(const Offer& offer, std::function<void()> onClosed = {});

 private:
  void YesAction();
  void AfterWatchVideo();
  void ClaimAction();
  void NoAction();

  const Offer offer_;
  std::function<void()> onClosed_;
  Sprite* board_;
  Sprite* icon_;
  Label* text_;
  Button* yes_;
  Button* claim_;
  RewardedVideo* video_;
};
