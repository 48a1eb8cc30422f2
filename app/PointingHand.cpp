#include "app/PointingHand.h"

#include "app/Shape.h"

namespace {

constexpr float Reach = 30;  // from the middle of the picture to the tip

}  // namespace

PointingHand::PointingHand(float size) : Sprite("PA_Hand_1.png"), size_(size) {
  run(forever(frames({"PA_Hand_1.png", "PA_Hand_2.png"}, 0.5f)));
}

void PointingHand::pointAt(Vec2 place, From from) {
  const bool above = from == From::Above;
  const float narrow = narrowIn(*parent());  // across the window, whichever way the hand is turned
  scale = (above ? Vec2{narrow, 1} : Vec2{1, narrow}) * size_;
  rotation = above ? 0 : 90;
  position = place + (above ? Vec2{0, Reach} : Vec2{Reach * narrow, 0}) * size_;
  visible = true;
}

Vec2 PointingHand::tip() const { return toStage()(size.middle() - Vec2{0, Reach}); }
