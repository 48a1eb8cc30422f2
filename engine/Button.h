#pragma once

#include <functional>
#include <string>

#include "engine/Sprite.h"

/// A picture that can be tapped. The action runs when the finger is lifted inside the button. Even without an action, a
/// button keeps touches from everything below it; a disabled one lets them through.
class Button : public Sprite {
 public:
  explicit Button(const std::string& name, Vec2 place = {}, std::function<void()> action = {})
      : Sprite(name, place), action(std::move(action)) {}

  std::function<void()> action;
  bool enabled = true;

  bool onPress(Vec2 point) override;
  void onDrag(Vec2 point) override { pressed_ = covers(point); }
  void onRelease(Vec2 point) override;
  void onCancel() override { pressed_ = false; }

 protected:
  void draw(Canvas& canvas) override;

 private:
  bool pressed_ = false;
};
