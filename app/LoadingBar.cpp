/*
 * Advances the bar by each frame's share of the time: with 3 seconds, a frame of 0.03 seconds adds
 * 1 percent.
 */
#include "app/LoadingBar.h"

#include <cstdio>

#include "engine/Stage.h"

LoadingBar::LoadingBar(Vec2 place, float seconds) : Sprite("MS_ProgressBG.png", place), seconds_(seconds) {
  bar_ = add<Progress>("MS_Progress.png", size.middle());
  text_ = add<Label>("00%", size.middle(), TextStyle{.size = 20});
  every(0, &LoadingBar::fill);
}

void LoadingBar::fill() {
  bar_->setPercent(percent() + 100 * stage().frameTime() / seconds_);
  char text[8];
  // Pads single digits, so 7 shows as "07%".
  std::snprintf(text, sizeof text, percent() <= 9 ? "0%.0f%%" : "%.0f%%", percent());
  text_->setText(text);
}
