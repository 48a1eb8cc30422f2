#include "app/Spotlight.h"

#include "app/Shape.h"

Spotlight::Spotlight() : Sprite("IndicationBG.png") {
  opacity = 180;
  add<Sprite>("IndicationRing.png", size.middle());  // covers the edge of the spot, which is as coarse as the veil
  every(0, &Spotlight::keepRound);
}

void Spotlight::shineAt(Vec2 place, float size) {
  size_ = size;
  position = place;
  visible = true;
  keepRound();
}

/// In every frame, since the window may get another shape.
void Spotlight::keepRound() { scale = Vec2{narrowIn(*parent()), 1} * size_; }

Vec2 Spotlight::place() const { return parent()->toStage()(position); }

/// The spot then lies beside the window, and the picture still covers all of it.
void Spotlight::darkenAll() { shineAt({1200, 384}, 1.5f); }
