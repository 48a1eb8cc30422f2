#include "app/Spotlight.h"

#include "app/Shape.h"

Spotlight::Spotlight() : Sprite("IndicationBG.png") {
  opacity = 180;
  add<Sprite>("IndicationRing.png", size.middle());  // hides the blurry edge of the hole in the low-resolution veil
  every(0, &Spotlight::keepRound);
}

void Spotlight::shineAt(Vec2 place, float size) {
  size_ = size;
  position = place;
  visible = true;
  keepRound();
}

/// Called every frame, because the window's aspect ratio may change.
void Spotlight::keepRound() { scale = Vec2{horizontalScaleIn(*parent()), 1} * size_; }

Vec2 Spotlight::place() const { return parent()->toStage()(position); }

/// Moves the hole outside the window, which the veil still covers completely.
void Spotlight::darkenAll() { shineAt({1200, 384}, 1.5f); }
