#pragma once

#include <concepts>
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "engine/Geometry.h"

class Node;

/// Something that a node does over time: move, scale, wait, call a function. Combine actions with the functions below
/// and pass them to Node::run, which takes ownership:
///   node->run(sequence(delay(0.5f), scaleTo(0.1f, 1.2f), scaleTo(0.1f, 1), call([this] { open(); })));
class Action {
 public:
  virtual ~Action() = default;
  /// Called before the first step, and again for each repetition.
  virtual void begin(Node&) {}
  /// Advances by `dt` seconds. Returns the unused part of `dt` once the action is over, and nullopt until then.
  virtual std::optional<float> play(Node& node, float dt) = 0;
};
using ActionPtr = std::unique_ptr<Action>;

/// An action of fixed duration that changes the node gradually, optionally along an easing curve.
class Tween : public Action {
 public:
  using Ease = float (*)(float);

  explicit Tween(float duration) : duration_(duration) {}
  void begin(Node&) override { time_ = 0; }
  std::optional<float> play(Node& node, float dt) override;
  void ease(Ease ease) { ease_ = ease; }

 protected:
  /// Updates the node for a progress from 0 to 1. Some easing curves go slightly outside this range.
  virtual void set(Node&, float) {}

 private:
  float duration_;
  float time_ = 0;
  Ease ease_ = nullptr;
};
using TweenPtr = std::unique_ptr<Tween>;

TweenPtr delay(float duration);
TweenPtr moveTo(float duration, Vec2 to);
TweenPtr moveBy(float duration, Vec2 by);
/// Moves in `jumps` arcs that are `height` high.
TweenPtr jumpTo(float duration, Vec2 to, float height, int jumps = 1);
TweenPtr jumpBy(float duration, Vec2 by, float height, int jumps = 1);
TweenPtr scaleTo(float duration, Vec2 to);
TweenPtr scaleTo(float duration, float to);
TweenPtr rotateTo(float duration, float degrees);
TweenPtr rotateBy(float duration, float degrees);
/// Animates a Progress node from one percentage to another.
TweenPtr progressFromTo(float duration, float from, float to);
/// Shows the pictures on a sprite in turn, `each` seconds per picture; the last one stays.
TweenPtr frames(std::vector<std::string> pictures, float each);

/// Pulls back slightly before the start, or overshoots the end slightly.
TweenPtr easeBackIn(TweenPtr tween);
TweenPtr easeBackOut(TweenPtr tween);

ActionPtr call(std::function<void()> what);
ActionPtr show();
ActionPtr hide();
ActionPtr removeSelf();
ActionPtr forever(ActionPtr action);
ActionPtr sequenceOf(std::vector<ActionPtr> actions);
ActionPtr togetherOf(std::vector<ActionPtr> actions);

template <std::convertible_to<ActionPtr>... Actions>
std::vector<ActionPtr> actionList(Actions... actions) {
  std::vector<ActionPtr> list;
  list.reserve(sizeof...(actions));
  (list.push_back(std::move(actions)), ...);
  return list;
}

/// Runs the actions one after another.
template <std::convertible_to<ActionPtr>... Actions>
ActionPtr sequence(Actions... actions) {
  return sequenceOf(actionList(std::move(actions)...));
}

/// Runs the actions in parallel; over when the longest one is.
template <std::convertible_to<ActionPtr>... Actions>
ActionPtr together(Actions... actions) {
  return togetherOf(actionList(std::move(actions)...));
}
