/*
 * Covers a fixed rectangle and measures two times, its age and the pause since the last press. A
 * press inside restarts the pause; one outside removes the shield and isn't reported as caught.
 */
#include "popups/TapShield.h"

#include <limits>

#include "engine/Stage.h"

namespace {

constexpr float Rest = 0.6f;  // seconds; slower taps are intentional

Rect placeOnStage(const Node& node) {
  const Transform place = node.toStage();
  const Vec2 low = place({0, 0});
  const Vec2 high = place({node.size.width, node.size.height});
  return {low.x, low.y, high.x - low.x, high.y - low.y};
}

}  // namespace

TapShield::TapShield(const Node& button, float minimumAge) : TapShield(placeOnStage(button), minimumAge) {}

TapShield::TapShield(const Rect& place, float minimumAge) : place_(place), minimumAge_(minimumAge) {
  z = std::numeric_limits<int>::max();
  every(0, &TapShield::count);
}

bool TapShield::onPress(Vec2 point) {
  const bool covered = place_.contains(point);
  if (!covered) remove();
  rested_ = 0;
  return covered;
}

/// Time with locked input doesn't count, because taps go unnoticed then.
void TapShield::count() {
  if (!stage().inputOn) return;
  age_ += stage().frameTime();
  rested_ += stage().frameTime();
  // Both times must be reached. With a minimum age of 0.6, a last tap at 0.5 seconds keeps the
  // shield until 1.1.
  if (age_ >= minimumAge_ && rested_ >= Rest) remove();
}
