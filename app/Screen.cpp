#include "app/Screen.h"

#include "engine/Stage.h"

namespace {

constexpr float InitialLockTime = 1;
constexpr float BackKeyAfter = 2;

int pendingUnlocks = 0;  // number of screens that will unlock input later

}  // namespace

Screen::Screen() {
  receivesTouches = true;
  after(BackKeyAfter, &Screen::KeyBackOn);
  lockFor(InitialLockTime);
}

Screen::~Screen() {
  // Input stays locked while another screen is still going to unlock it.
  if (unlocksLater_ && --pendingUnlocks == 0) stage().inputOn = true;
}

void Screen::lockFor(float seconds) {
  Touch_Disable();
  if (!unlocksLater_) ++pendingUnlocks;
  unlocksLater_ = true;
  after(seconds, &Screen::endLock);
}

void Screen::lock() {
  Touch_Disable();
  if (unlocksLater_) --pendingUnlocks;
  unlocksLater_ = false;
  cancel(&Screen::endLock);
}

void Screen::endLock() {
  unlocksLater_ = false;
  --pendingUnlocks;
  Touch_Enable();
}

void Screen::Touch_Enable() {
  stage().inputOn = true;
  backKeyOn = true;
}

void Screen::Touch_Disable() {
  stage().inputOn = false;
  backKeyOn = false;
}

void Screen::KeyBackOn() { backKeyOn = true; }

/// Most screens have no use for the back key; they only stop listening for it.
void Screen::onKeyReleased() { backKeyOn = false; }
