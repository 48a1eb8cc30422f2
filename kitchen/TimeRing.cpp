/*
 * Draws a ring that is filled by the share of time left, and swaps ring and background when the
 * meaning changes.
 */
#include "kitchen/TimeRing.h"

#include "kitchen/Film.h"

namespace {

constexpr float RingSize = 0.7f;

}  // namespace

TimeRing::TimeRing(Vec2 place) : Sprite("Kachori_oil_Progress_BG_1.png", place) {
  scale = {RingSize, RingSize};
  visible = false;
  ring_ = add<Progress>("Kachori_oil_Progress_1.png", size.middle(), Progress::Kind::Ring);
}

void TimeRing::show(Meaning meaning, float left) {
  visible = true;
  ring_->setPercent(left * 100);
  // meaning_ starts as Cooking, which matches the pictures from the constructor, so the first swap
  // comes with Burning.
  if (meaning == meaning_) return;
  meaning_ = meaning;
  const int look = meaning == Meaning::Cooking ? 1 : 2;
  setPicture(numbered("Kachori_oil_Progress_BG_%d.png", look));
  ring_->setPicture(numbered("Kachori_oil_Progress_%d.png", look));
}
