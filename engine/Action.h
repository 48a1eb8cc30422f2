#pragma once

#include <concepts>
#include <functional>
#include <memory>
#include <optional>
#include <string>
#include <vector>

#include "engine/Geometry.h"

class Node;

/// Something that a node does over time: moving, growing, waiting, calling. Actions are put together with the
/// functions below and handed to Node::run, which owns them:
///   node->run(sequence(delay(0.5f), scaleTo(0.1f, 1.2f), scaleTo(0.1f, 1), call([this] { open(); })));
class Action {
 public:
  virtual ~Action() = default;
  /// Called before the first step, and again for each repetition.
  virtual void begin(Node&) {}
  /// Plays `dt` seconds. Returns what is left of them once the action is over, and nothing while it goes on.
  virtual std::optional<float> play(Node& node, float dt) = 0;
};
using ActionPtr = std::unique_ptr<Action>;

/// An action with a fixed length that changes the node bit by bit. An ease bends its course.
class Tween : public Action {
 public:
  using Ease = float (*)(float);

  explicit Tween(float duration) : duration_(duration) {}
  void begin(Node&) override { time_ = 0; }
  std::optional<float> play(Node& node, float dt) override;
  void ease(Ease ease) { ease_ = ease; }

 protected:
  /// Sets the node to where it is at `progress`, which runs from 0 to 1 and with some eases a little beyond.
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
/// Runs a progress timer from one percentage to another.
TweenPtr progressFromTo(float duration, float from, float to);
/// Shows one picture after the other on a sprite, each for `each` seconds; the last one stays.
TweenPtr frames(std::vector<std::string> pictures, float each);

/// Draws back a little before it starts, or shoots a little beyond its end.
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

/// One after the other.
template <std::convertible_to<ActionPtr>... Actions>
ActionPtr sequence(Actions... actions) {
  return sequenceOf(actionList(std::move(actions)...));
}

/// Side by side; over when the longest is.
template <std::convertible_to<ActionPtr>... Actions>
ActionPtr together(Actions... actions) {
  return togetherOf(actionList(std::move(actions)...));
}
