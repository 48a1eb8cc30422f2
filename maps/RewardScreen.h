#pragma once

#include "app/Boosters.h"
#include "engine/Label.h"
#include "popups/Popup.h"

/// The gift box, opened by a full reward box on a level map or once all daily tasks are claimed. The first tap reveals
/// a booster and, if the player has ten caps, opens the next block of levels. The second tap leads to the screen that
/// shows what is new.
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
