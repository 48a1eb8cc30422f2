/*
 * Runs a popup that gives cupcakes in two ways: a free claim with a waiting time, and a video. The
 * time of the last claim is kept in the settings; a timer compares it with the clock until the
 * claim is ready, then cancels itself. Both ways add the cupcakes to the stock before they show
 * the same animation, which ends by closing the popup.
 */
#include "shop/CupCake_Shop.h"

#include <cstdlib>

#include "app/GameState.h"
#include "engine/Audio.h"
#include "engine/Platform.h"

namespace {

constexpr int GiftSize = 3;
constexpr int WaitingMinutes = 59;
constexpr float Shown = 1.4f;  // seconds from a gift until the popup starts to close
constexpr float Closing = 0.7f;

// Turns a time of day into one number that can be subtracted: 1:02:03 gives (1 * 60 + 2) * 60 + 3
// = 3723.
int secondOfDay(int hour, int minute, int second) { return (hour * 60 + minute) * 60 + second; }

// Uses nothing of the popup, so that the video request can take it as its payment.
void giveCupcakes() {
  game().TotalCandyBooster += GiftSize;
  settings().flush();
}

}  // namespace

CupCake_Shop::CupCake_Shop() : Popup({.size = 1.3f}) {
  audio().playEffect("PopupOpenSound.wav");
  const auto pop = [](float in, float out) { return Pop{.in = in, .out = out, .inScales = {1.2f, 1.1f, 1}}; };
  const TextStyle big{.size = 25, .color = Orange};
  popIn(content().add<Sprite>("Cupcake_Shop_Popup.png", Vec2{511, 440}), pop(0.1f, 0.5f));
  popIn(content().add<Button>("Setting_Close.png", Vec2{758, 548}, [this] { CloseMethod(); }), pop(0.2f, 0.5f));
  popIn(content().add<Label>("Watch a video\nto get", Vec2{392, 445}, big), pop(0.3f, 0.3f));
  countdown_ = popIn(content().add<Label>("", Vec2{626, 445}, big), pop(0.4f, 0.4f));
  watch_ = popIn(content().add<Button>("Cupcake_Popup_VideoBtn.png", Vec2{393, 334}, [this] { Replace_Video(); }),
                 pop(0.5f, 0.1f));
  claim_ = popIn(content().add<Button>("Cupcake_upgradeBtn2.png", Vec2{627, 334}, [this] { UpgradeBtnCall(); }),
                 pop(0.6f, 0.2f));
  video_ = add<RewardedVideo>();  // below the buttons, so that they keep working
  // The timer must be started before the direct call, because that call cancels it if the cupcakes
  // are ready already. The direct call also fills the label, which is still empty.
  every(1, &CupCake_Shop::scheduleMethod);
  scheduleMethod();
}

/// Called every second until the cupcakes are ready; shows the time left. There is no wait if the last claim was on
/// another day.
void CupCake_Shop::scheduleMethod() {
  const LocalTime now = platform().localTime();
  const int claimed =
      secondOfDay(settings().getInt("AGHours"), settings().getInt("AGMinutes"), settings().getInt("AGSeconds"));
  const int passed = std::abs(secondOfDay(now.hour, now.minute, now.second) - claimed);
  // The difference means something only within one day, hence the test of the day. A claim at
  // 10:00:00 is stored as second 36000; at 10:59:00 it is second 39540, so 3540 have passed and
  // the wait is over.
  if (settings().getInt("AGDate") != now.day || passed >= WaitingMinutes * 60) {
    becomeReady();
    return;
  }
  const int seconds = 59 - passed % 60;
  countdown_->setText("Come back in\n" + std::to_string(WaitingMinutes - passed / 60) + (seconds < 10 ? ":0" : ":") +
                      std::to_string(seconds) + " mins");
}

void CupCake_Shop::becomeReady() {
  ready_ = true;
  claim_->setPicture("Cupcake_upgradeBtn.png");
  countdown_->setText("Collect your\nreward");
  cancel(&CupCake_Shop::scheduleMethod);
}

void CupCake_Shop::UpgradeBtnCall() {
  if (!ready_) return;
  // Clearing the flag makes a second tap return above. Nothing sets it again, as the timer has
  // been cancelled.
  ready_ = false;
  lockFor(Shown + Closing);
  const LocalTime now = platform().localTime();
  // The time is set before giveCupcakes() flushes, so that the claim and its cupcakes are saved
  // together.
  settings().setInt("AGHours", now.hour);
  settings().setInt("AGMinutes", now.minute);
  settings().setInt("AGSeconds", now.second);
  settings().setInt("AGDate", now.day);
  giveCupcakes();
  showGift(*claim_);
}

void CupCake_Shop::Replace_Video() {
  // The time of the last claim stays as it is, so a video doesn't prolong the wait for the free
  // cupcakes.
  video_->request(giveCupcakes, [this] { showGift(*watch_); });
}

/// Shows the cupcakes hopping from the button toward the top left corner, then closes the popup.
void CupCake_Shop::showGift(const Button& from) {
  // The cupcakes set off after 0.5, 0.8 and 1.1 seconds and hop for half a second each. The last
  // one lands at 1.6 seconds, when the popup has been closing since 1.4.
  for (int i = 0; i < GiftSize; ++i) {
    auto* cupcake = content().add<Sprite>("PA_Temp_Candy.png", from.position);
    cupcake->z = 14000000;
    cupcake->visible = false;
    cupcake->run(sequence(delay(0.5f + 0.3f * i), show(), jumpTo(0.5f, {40, 725}, 100), removeSelf()));
  }
  after(Shown, &CupCake_Shop::CloseMethod);
}

void CupCake_Shop::CloseMethod() { leaveWithSound(Closing); }
