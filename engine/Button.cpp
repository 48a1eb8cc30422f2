#include "engine/Button.h"

#include "engine/Canvas.h"

namespace {

constexpr Color Dimmed{215, 215, 215};

}  // namespace

bool Button::covers(Vec2 point) const {
  return Rect{0, 0, size.width, size.height}.contains(toStage().inverse()(point));
}

void Button::tell(Touch touch) {
  // A copy, because the callback may replace or remove the button's own function.
  if (auto listener = onTouch) listener(touch);
}

bool Button::onPress(Vec2 point) {
  if (!enabled || !covers(point)) return false;
  pressed_ = true;
  tell(Touch::Began);
  return true;
}

void Button::onDrag(Vec2 point) {
  pressed_ = covers(point);
  tell(Touch::Moved);
}

void Button::onRelease(Vec2 point) {
  const bool inside = covers(point);
  pressed_ = false;
  tell(inside ? Touch::Ended : Touch::Cancelled);
  if (!inside || !enabled) return;
  if (auto act = action) act();
}

void Button::onCancel() {
  pressed_ = false;
  tell(Touch::Cancelled);
}

void Button::draw(Canvas& canvas) {
  if (pressed_ && (action || onTouch)) canvas.place(canvas.transform(), Dimmed, canvas.opacity());
  Sprite::draw(canvas);
}
