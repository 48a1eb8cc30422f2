#include "app/PointingHand.h"

#include "app/Shape.h"

namespace {

constexpr float Reach = 30;  // from the middle of the picture to the tip

}  // namespace

PointingHand::PointingHand(float size) : Sprite("PA_Hand_1.png"), size_(size) {
  anchor.y -= Reach / this->size.height;  // the fingertip
  run(forever(frames({"PA_Hand_1.png", "PA_Hand_2.png"}, 0.5f)));
  every(0, &PointingHand::keepShape);
}

void PointingHand::pointAt(Vec2 place, From from) {
  rotation = from == From::Above ? 0 : 90;
  position = place;
  visible = true;
  keepShape();
}

/// Called every frame, because the window's aspect ratio may change. The hand is narrowed horizontally, whichever way
/// it points.
void PointingHand::keepShape() {
  const float scaleX = horizontalScaleIn(*parent());
  scale = (rotation == 0 ? Vec2{scaleX, 1} : Vec2{1, scaleX}) * size_;
}

Vec2 PointingHand::tip() const { return parent()->toStage()(position); }
