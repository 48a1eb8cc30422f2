#pragma once

#include "engine/Label.h"
#include "popups/Popup.h"

class RewardedVideo;

/// Shown when a level is won and its result has been saved. It lists the rewards, offers to double the coins for
/// watching a video, and leads to the level map.
class LevelComplete_Popup : public Popup {
 public:
  LevelComplete_Popup();

 private:
  Label* addReward(const char* picture, float x, int count);
  void addButtons();
  void Replace_Video();
  void showDoubledCoins();
  void UpdateCoinMethod();
  void ContinueMethod();
  void CloseMethod();

  const int coins_;  // paid by the level
  int shownCoins_;
  Label* coinCount_;
  Button* great_;
  Button* videoButton_;
  RewardedVideo* video_;
};
