#include "app/Spotlight.h"

namespace {

constexpr Vec2 Spot{-139, -118};  // from the middle of the picture

}  // namespace

Spotlight::Spotlight() : Sprite("IndicationBG.png") { opacity = 180; }

void Spotlight::shineAt(Vec2 place, float size) {
  scale = {size, size};
  position = place - Spot * size;
  visible = true;
}

Vec2 Spotlight::place() const { return parent()->toStage()(position + Spot * scale); }

/// The spot then lies beside the window, and the picture still covers all of it.
void Spotlight::darkenAll() { shineAt({1200, 384}, 1.5f); }
