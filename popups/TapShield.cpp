#include "popups/TapShield.h"

#include <limits>

#include "engine/Stage.h"

namespace {

Rect placeOnStage(const Node& node) {
  const Transform place = node.toStage();
  const Vec2 low = place({0, 0});
  const Vec2 high = place({node.size.width, node.size.height});
  return {low.x, low.y, high.x - low.x, high.y - low.y};
}

}  // namespace

TapShield::TapShield(const Node& button, float rest) : TapShield(placeOnStage(button), rest) {}

TapShield::TapShield(const Rect& place, float rest) : place_(place), rest_(rest) {
  z = std::numeric_limits<int>::max();
  every(0, &TapShield::countRest);
}

bool TapShield::onPress(Vec2 point) {
  const bool goesOn = place_.contains(point);
  if (!goesOn) remove();
  rested_ = 0;
  return goesOn;
}

/// Nobody knows what the finger does while the stage doesn't hear it.
void TapShield::countRest() {
  rested_ = stage().inputOn ? rested_ + stage().frameTime() : 0;
  if (rested_ >= rest_) remove();
}
