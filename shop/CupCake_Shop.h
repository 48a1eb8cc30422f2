#pragma once

#include "app/RewardedVideo.h"
#include "engine/Label.h"
#include "popups/Popup.h"

/// Gives the player three cupcakes, free once an hour and more for a video. Level maps and world choosers open
/// it; it closes by itself after each gift.
class CupCake_Shop : public Popup {
 public:
  CupCake_Shop();

  void onKeyReleased() override { CloseMethod(); }

 private:
  void scheduleMethod();
  void becomeReady();
  void UpgradeBtnCall();
  void Replace_Video();
  void showGift(const Button& from);
  void CloseMethod();

  RewardedVideo* video_;
  Button* watch_;
  Button* claim_;
  Label* countdown_;
  bool ready_ = false;
};
