#pragma once

#include "app/RewardedVideo.h"
#include "engine/Label.h"
#include "popups/Popup.h"

/// Gives the player three cupcakes: once an hour for free, and at any time for watching a video. Opened by level maps
/// and world choosers; closes by itself after each gift.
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
