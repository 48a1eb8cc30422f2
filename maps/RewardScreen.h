#pragma once

#include "app/Boosters.h"
#include "engine/Label.h"
#include "popups/Popup.h"

/// The gift box. The first tap opens it: it holds a booster and, if ten caps are together, the next block of
/// levels. The second tap leads on to where the player can see what is new. A full reward box on a level map
/// opens it, and so do the daily tasks once all are done.
class RewardScreen : public Popup {
 public:
  enum class From { RewardBox, DailyTasks };

  explicit RewardScreen(From from = From::RewardBox);

 private:
  void onClickScreen();
  void open();
  void openNextBlock();
  void showPrize(Booster booster);
  void ReplaceScreen();

  From from_;
  Sprite* prompt_;
  Sprite* rays_;
  Sprite* box_;
  Label* prize_;
  bool opened_ = false;
};
