#pragma once

#include "engine/Node.h"

/// Lets the player scroll the children of `inner` along one axis. Buttons among them still work, but a drag that starts
/// on one scrolls the view.
class ScrollView : public Node {
 public:
  enum class Axis { X, Y };

  ScrollView(Size size, Size innerSize, Axis axis);

  Node* inner;
  bool touchable = true;
  bool bounces = false;

  /// The scroll position, from 0 at the left or top end to 100 at the other.
  float percent() const;
  void jumpTo(float percent);
  /// Scrolls until the middle of `thing` is `from` units from the left or top edge, or as close as the range allows.
  void scrollTo(const Node& thing, float from);

  /// Adds a thin scroll bar at the edge.
  void showBar(Color color, float opacity);

  bool onPress(Vec2 point) override;
  void onDrag(Vec2 point) override;
  void onRelease(Vec2 point) override;
  void onCancel() override;
  bool takesDrags() const override { return touchable; }
  bool clips() const override { return true; }

 private:
  class Bar;

  float range() const;
  float& place();
  float clamped(float place) const;
  void glide();

  Axis axis_;
  bool held_ = false;
  Vec2 finger_;
  float dragged_ = 0;  // units since the last frame
  float speed_ = 0;    // units per second, at which the view glides on after a release
};
