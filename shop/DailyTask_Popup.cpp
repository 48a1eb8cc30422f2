#include "shop/DailyTask_Popup.h"

#include <string>

#include "app/Doors.h"
#include "popups/TapShield.h"

namespace {

constexpr float PoppedIn = 0.4f;  // seconds until the gift has its full size

}  // namespace

DailyTask_Popup::DailyTask_Popup() : Popup({.size = 1.2f}) {
  // Once the player has opened this popup, served customers are counted, whatever today's tasks are.
  game().isServeCustomerDT = true;
  popIn(content().add<Sprite>("DailyTask_Popup.png", Vec2{514, 418}),
        {.in = 0.1f, .out = 0.6f, .inScales = {1.2f, 1.1f, 1}});
  addMainProgress();
  for (int slot = 1; slot <= DailyTaskSlots; ++slot) rows_[slot - 1] = addRow(slot);
  video_ = add<RewardedVideo>();  // below the buttons, so that they keep working
  refreshDailyTasks();
  InitObject();
}

void DailyTask_Popup::addMainProgress() {
  const Pop pop{.in = 0.15f, .out = 0.4f};
  auto* frame = popIn(content().add<Sprite>("DT_MainProgressBG.png", Vec2{487, 562}), pop);
  mainProgress_ = frame->add<Progress>("DT_MainProgress.png", frame->size.middle());
  for (float x : {415, 577}) popIn(content().add<Sprite>("DT_POnt_1.png", Vec2{x, 562}), pop);
  gift_ = popIn(content().add<Button>("DT_Gift_2.png", Vec2{729, 575}, [this] { OpenGiftBoxScreen(); }), pop);
  gift_->enabled = false;
  popIn(content().add<Button>("Setting_Close.png", Vec2{843, 622}, [this] { CloseMethod(); }), pop);
}

DailyTask_Popup::Row DailyTask_Popup::addRow(int slot) {
  const float later = 0.1f * (slot - 1);
  const float lower = 110.0f * (slot - 1);
  auto* row =
      popIn(content().add<Sprite>("DT_BackPart.png", Vec2{512, 475 - lower}), {.in = 0.2f + later, .out = later});
  auto* frame = row->add<Sprite>("DT_Task_ProgressBG.png", Vec2{239, 25});
  row->add<Sprite>("DT_Coin_Icon.png", Vec2{411, 25});
  row->add<Label>(std::to_string(DailyTaskPay), Vec2{452, 26}, TextStyle{.size = 25, .color = {185, 75, 68}});
  return {
      .title = row->add<Label>("", Vec2{297, 86}, TextStyle{.size = 25}),
      .text = row->add<Label>("", Vec2{236, 53}, TextStyle{.size = 25, .color = Orange}),
      .count = row->add<Label>("", Vec2{239, 25}, TextStyle{.size = 18, .outline = {91, 42, 28}, .outlineWidth = 1}),
      .progress = frame->add<Progress>("DT_Task_Progress.png", frame->size.middle()),
      .button =
          popIn(content().add<Button>("DT_Button_2.png", Vec2{757, 470 - lower}, [this, slot] { onButton(slot); }),
                {.in = 0.5f + later, .out = 0.3f + later, .outScales = {1.2f, 1.1f, 0}}),
  };
}

void DailyTask_Popup::InitObject() {
  for (int slot = 1; slot <= DailyTaskSlots; ++slot) showTask(slot);
  showGift();
}

void DailyTask_Popup::showTask(int slot) {
  const Row& row = rows_[slot - 1];
  // If no tasks have been picked yet, the rows show the first kind, which can't be claimed.
  const DailyTaskKind* picked = dailyTaskIn(slot);
  const DailyTaskKind& kind = picked ? *picked : DailyTaskKinds[0];
  const int count = picked ? countOf(kind) : 0;
  row.title->setText(kind.title);
  row.text->setText(kind.text);
  row.count->setText(std::to_string(count) + "/" + std::to_string(kind.target));
  row.progress->run(progressFromTo(0.5f, row.progress->percent(), static_cast<float>(count * 100 / kind.target)));

  const bool finished = count >= kind.target;
  row.button->enabled = finished || isClaimed(slot);
  row.button->setPicture(isClaimed(slot) ? "DT_Button_3.png" : finished ? "DT_Button_1.png" : "DT_Button_2.png");
}

void DailyTask_Popup::showGift() {
  float claimed = 0;
  for (int slot = 1; slot <= DailyTaskSlots; ++slot) claimed += isClaimed(slot);
  mainProgress_->run(progressFromTo(0.5f, std::max(0.0f, claimed - 1) * 100 / DailyTaskSlots,
                                    claimed * 100 / DailyTaskSlots));

  const bool ready = isDailyGiftReady();
  if (ready == gift_->enabled) return;
  gift_->enabled = ready;
  gift_->setPicture(ready ? "DT_Gift_1.png" : "DT_Gift_2.png");
  if (ready) {
    gift_->run(sequence(delay(PoppedIn), forever(sequence(scaleTo(0.1f, 0.9f), scaleTo(0.1f, 1)))));
  } else {
    gift_->stopActions();
    gift_->scale = {1, 1};
  }
}

void DailyTask_Popup::onButton(int slot) {
  if (isClaimed(slot)) {
    swapTaskForVideo(slot);
    return;
  }
  claimDailyTask(slot);
  // The same button now swaps the task, which would also take away the gift.
  add<TapShield>(*rows_[slot - 1].button, 2 * TapShield::AfterPaying);
  InitObject();
}

/// The new task is picked even if the popup is closed before the video ends.
void DailyTask_Popup::swapTaskForVideo(int slot) {
  video_->request([slot] { replaceDailyTask(slot); }, [this] { InitObject(); });
}

/// Doesn't mark the gift as taken. The gift screen does that when it saves the prize.
void DailyTask_Popup::OpenGiftBoxScreen() {
  if (leaving()) return;
  gift_->stopActions();
  adopt(doors().DailyTaskGift());
}

void DailyTask_Popup::CloseMethod() { leaveWithSound(0.6f); }
