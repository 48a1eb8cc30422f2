#include "engine/Button.h"

#include "engine/Canvas.h"

namespace {

constexpr Color Dimmed{215, 215, 215};

}  // namespace

bool Button::onPress(Vec2 point) {
  if (!enabled || !covers(point)) return false;
  pressed_ = true;
  return true;
}

void Button::onRelease(Vec2 point) {
  pressed_ = false;
  if (!enabled || !covers(point)) return;
  // A copy, because the action may replace or remove the button's own function.
  if (auto act = action) act();
}

void Button::draw(Canvas& canvas) {
  if (pressed_ && action) canvas.setState(canvas.transform(), Dimmed, canvas.opacity());
  Sprite::draw(canvas);
}
