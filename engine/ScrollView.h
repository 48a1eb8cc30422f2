#pragma once

#include "engine/Node.h"

/// A window onto something larger, which a finger slides along one axis. What scrolls are the children of
/// `inner`. Buttons in it keep working; a finger that slides on one takes the view along instead.
class ScrollView : public Node {
 public:
  enum class Along { X, Y };

  ScrollView(Size size, Size innerSize, Along along);

  Node* inner;
  bool touchable = true;
  bool bounces = false;

  /// How far it is scrolled, from 0 at the left end or the top to 100.
  float percent() const;
  void jumpTo(float percent);
  /// Scrolls until a thing in it stands so far from the left end or the top, or as far as that goes.
  void bring(const Node& thing, float from);

  /// A thin bar at the edge that tells where the view stands.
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

  Along along_;
  bool held_ = false;
  Vec2 finger_;
  float dragged_ = 0;  // units since the last frame
  float speed_ = 0;    // units a second, with which it glides on after a release
};
