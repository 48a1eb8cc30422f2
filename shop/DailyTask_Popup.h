#pragma once

#include <array>

#include "app/DailyTasks.h"
#include "app/RewardedVideo.h"
#include "engine/Label.h"
#include "engine/Progress.h"
#include "popups/Popup.h"

/// Shows today's three tasks with their progress. The player can claim coins for a finished task, watch a video to swap
/// a claimed one, and open the daily gift once all three are claimed. Opened by level maps and world choosers.
class DailyTask_Popup : public Popup {
 public:
  DailyTask_Popup();

  void onKeyReleased() override { CloseMethod(); }

 private:
  struct Row {
    Label* title;
    Label* text;
    Label* count;
    Progress* progress;
    Button* button;
  };

  void addMainProgress();
  Row addRow(int slot);

  void InitObject();
  void showTask(int slot);
  void showGift();

  void onButton(int slot);
  void swapTaskForVideo(int slot);
  void OpenGiftBoxScreen();
  void CloseMethod();

  RewardedVideo* video_;
  std::array<Row, DailyTaskSlots> rows_;
  Progress* mainProgress_;
  Button* gift_;
};
