#pragma once

#include "engine/Label.h"
#include "popups/Popup.h"

class RewardedVideo;

/// Ends a won level. By then the result is stored; the popup shows what was paid, pays the coins once more for a
/// video, and leads to the level map.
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

  const int coins_;  // that the level paid
  int shownCoins_;
  Label* coinCount_;
  Button* great_;
  Button* videoButton_;
  RewardedVideo* video_;
};
