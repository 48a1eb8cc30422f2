/*
 * Changes nodes over time through small objects that share one protocol: begin() resets an action,
 * and play() spends a time step and hands back what it didn't need. Sequence and Forever pass that
 * remainder on, so chained actions lose no time at frame boundaries. Most tweens are a pair of
 * functions wrapped by makeTween(): the outer one reads the node's state at begin(), the inner one
 * sets the state for a given progress. The containers own their child actions and begin them again
 * whenever they are begun themselves.
 */
#include "engine/Action.h"

#include <algorithm>

#include "engine/Node.h"
#include "engine/Progress.h"
#include "engine/Sprite.h"

namespace {

/// A tween made of two functions: `start` reads the initial state of the node and returns the function that updates it.
template <class Start>
class FunctionTween : public Tween {
 public:
  FunctionTween(float duration, Start start) : Tween(duration), start_(std::move(start)) {}
  void begin(Node& node) override {
    Tween::begin(node);
    // Reads the start state anew at each begin(), so a repeated moveBy() continues from where the
    // node is by then. Uses emplace because a lambda with captures can't be assigned.
    set_.emplace(start_(node));
  }

 protected:
  void set(Node& node, float progress) override { (*set_)(node, progress); }

 private:
  Start start_;
  // Empty until begin() has run, so set() must not be called before it.
  std::optional<std::invoke_result_t<Start, Node&>> set_;
};

// Deduces the type of the lambda, which has no name that a caller could write.
template <class Start>
TweenPtr makeTween(float duration, Start start) {
  return std::make_unique<FunctionTween<Start>>(duration, std::move(start));
}

/// Animates a member of the node from its current value to `to`.
template <class T>
TweenPtr changeTo(float duration, T Node::*member, T to) {
  return makeTween(duration, [=](Node& node) {
    return [=, from = node.*member](Node& node, float progress) { node.*member = from + (to - from) * progress; };
  });
}

TweenPtr jump(float duration, Vec2 goal, bool relative, float height, int jumps) {
  return makeTween(duration, [=](Node& node) {
    const Vec2 from = node.position;
    // Turns both kinds of goal into an offset from the start, so the update below needs only one
    // formula.
    const Vec2 by = relative ? goal : goal - from;
    return [=](Node& node, float progress) {
      // The position within the current arc, from 0 to 1. With two jumps, progress 0.75 gives 1.5
      // and thus 0.5, where 4 * 0.5 * 0.5 = 1 reaches the full height. Progress 1 gives 0, so the
      // node lands exactly on its goal's height.
      const float arc = std::fmod(progress * jumps, 1.0f);
      node.position = from + by * progress + Vec2{0, height * 4 * arc * (1 - arc)};
    };
  });
}

/// Calls a function and is over immediately.
class Call : public Action {
 public:
  explicit Call(std::function<void(Node&)> what) : what_(std::move(what)) {}
  std::optional<float> play(Node& node, float dt) override {
    what_(node);
    // Uses up no time, so the next action in a sequence still gets the whole step.
    return dt;
  }

 private:
  std::function<void(Node&)> what_;
};

// Plays one action at a time; `next_` is the index of the current one and equals the size once all
// are over.
class Sequence : public Action {
 public:
  explicit Sequence(std::vector<ActionPtr> actions) : actions_(std::move(actions)) {}

  void begin(Node& node) override {
    next_ = 0;
    // Begins just the first action. The others begin when their turn comes, because they must read
    // the state that their predecessors leave behind.
    if (!actions_.empty()) actions_[0]->begin(node);
  }

  std::optional<float> play(Node& node, float dt) override {
    while (next_ < actions_.size()) {
      const int interruptions = node.interruptions();
      const std::optional<float> left = actions_[next_]->play(node, dt);
      if (!left) return std::nullopt;
      dt = *left;
      // Moves on before the check for interruptions, so that an action that is over isn't played
      // again in the next frame.
      if (++next_ < actions_.size()) actions_[next_]->begin(node);
      // The action has interrupted the node, so the rest waits for a later call. If that was the
      // last action, the sequence reports its end only then.
      if (node.interruptions() != interruptions) return std::nullopt;
    }
    return dt;
  }

 private:
  std::vector<ActionPtr> actions_;
  size_t next_ = 0;
};

class Together : public Action {
 public:
  explicit Together(std::vector<ActionPtr> actions) : actions_(std::move(actions)), done_(actions_.size()) {}

  void begin(Node& node) override {
    done_.assign(actions_.size(), false);
    for (auto& action : actions_) action->begin(node);
  }

  std::optional<float> play(Node& node, float dt) override {
    float left = dt;
    bool over = true;
    for (size_t i = 0; i < actions_.size(); ++i) {
      // An action that ended in an earlier frame must not be played again while the others go on.
      if (done_[i]) continue;
      const std::optional<float> rest = actions_[i]->play(node, dt);
      done_[i] = rest.has_value();
      over = over && rest;
      // The action that ends last decides what remains: leftovers of 0.04 and 0.01 give 0.01. An
      // unfinished action counts as 0.
      left = std::min(left, rest.value_or(0));
    }
    return over ? std::optional(left) : std::nullopt;
  }

 private:
  std::vector<ActionPtr> actions_;
  std::vector<bool> done_;
};

class Forever : public Action {
 public:
  explicit Forever(ActionPtr action) : action_(std::move(action)) {}

  void begin(Node& node) override { action_->begin(node); }

  std::optional<float> play(Node& node, float dt) override {
    const int interruptions = node.interruptions();
    // Plays as many rounds as fit into the step. With an action of 0.5 s and a step of 1.2 s, 0.7
    // and then 0.2 remain, and the third round stays unfinished.
    while (const std::optional<float> left = action_->play(node, dt)) {
      action_->begin(node);
      // Leave the loop after a round that took no time, or the frame would never end.
      if (*left >= dt || node.interruptions() != interruptions) break;
      dt = *left;
    }
    return std::nullopt;
  }

 private:
  ActionPtr action_;
};

constexpr float Overshoot = 1.70158f;

}  // namespace

std::optional<float> Tween::play(Node& node, float dt) {
  time_ += dt;
  // The tolerance ends a tween in the frame that reaches its duration except for a rounding error,
  // instead of one frame later.
  const bool over = time_ + FrameRounding >= duration_;
  // Exactly 1 at the end, however far the last step went beyond it, so the final state doesn't
  // depend on the frame rate.
  const float progress = over ? 1 : time_ / duration_;
  set(node, ease_ ? ease_(progress) : progress);
  // A tween of 1 s at 0.95 s that gets a step of 0.1 s returns 0.05. The lower bound matters when
  // the tolerance ended it early, as the difference is negative then.
  return over ? std::optional(std::clamp(time_ - duration_, 0.0f, dt)) : std::nullopt;
}

TweenPtr delay(float duration) { return std::make_unique<Tween>(duration); }

TweenPtr moveTo(float duration, Vec2 to) { return changeTo(duration, &Node::position, to); }

// A jump without height is a straight line.
TweenPtr moveBy(float duration, Vec2 by) { return jumpBy(duration, by, 0); }

TweenPtr jumpTo(float duration, Vec2 to, float height, int jumps) { return jump(duration, to, false, height, jumps); }

TweenPtr jumpBy(float duration, Vec2 by, float height, int jumps) { return jump(duration, by, true, height, jumps); }

TweenPtr scaleTo(float duration, Vec2 to) { return changeTo(duration, &Node::scale, to); }

TweenPtr scaleTo(float duration, float to) { return scaleTo(duration, Vec2{to, to}); }

TweenPtr rotateTo(float duration, float degrees) { return changeTo(duration, &Node::rotation, degrees); }

TweenPtr rotateBy(float duration, float degrees) {
  return makeTween(duration, [degrees](Node& node) {
    // Drops whole turns from the start angle, 725 becoming 5, which looks the same. Endless
    // rotation thus doesn't grow the angle until it loses precision.
    return [degrees, from = std::fmod(node.rotation, 360.0f)](Node& node, float progress) {
      node.rotation = from + degrees * progress;
    };
  });
}

TweenPtr progressFromTo(float duration, float from, float to) {
  return makeTween(duration, [=](Node&) {
    return [=](Node& node, float progress) {
      // Throws std::bad_cast if the node isn't a Progress.
      dynamic_cast<Progress&>(node).setPercent(from + (to - from) * progress);
    };
  });
}

TweenPtr frames(std::vector<std::string> pictures, float each) {
  std::vector<PicturePtr> loaded;
  // Loads all pictures when the tween is made, so none has to be loaded while it plays.
  for (const std::string& name : pictures) loaded.push_back(picture(name));
  const float duration = each * static_cast<float>(loaded.size());  // read before `loaded` is moved
  return makeTween(duration, [loaded = std::move(loaded)](Node&) {
    // Refers to the list held by the outer function. This works because the tween stores both
    // functions and so keeps the list alive as long as the inner one.
    return [&loaded](Node& node, float progress) {
      // With four pictures, progress 0.5 shows index 2. Progress 1 would give 4, which the limit
      // turns into 3, the last picture.
      const size_t frame = std::min(loaded.size() - 1, static_cast<size_t>(progress * loaded.size()));
      dynamic_cast<Sprite&>(node).setPicture(loaded[frame]);
    };
  });
}

TweenPtr easeBackIn(TweenPtr tween) {
  // Runs from 0 to 1 but dips below 0 first: at 0.5 it is about -0.09, so the node moves backward.
  tween->ease([](float t) { return t * t * ((Overshoot + 1) * t - Overshoot); });
  return tween;
}

TweenPtr easeBackOut(TweenPtr tween) {
  // The mirror image of easeBackIn(): about 1.09 at 0.5, then back to 1.
  tween->ease([](float t) { return (t - 1) * (t - 1) * ((Overshoot + 1) * (t - 1) + Overshoot) + 1; });
  return tween;
}

ActionPtr call(std::function<void()> what) {
  return std::make_unique<Call>([what = std::move(what)](Node&) { what(); });
}

ActionPtr show() {
  return std::make_unique<Call>([](Node& node) { node.visible = true; });
}

ActionPtr hide() {
  return std::make_unique<Call>([](Node& node) { node.visible = false; });
}

ActionPtr removeSelf() { return std::make_unique<Call>(&Node::remove); }

ActionPtr forever(ActionPtr action) { return std::make_unique<Forever>(std::move(action)); }

ActionPtr sequenceOf(std::vector<ActionPtr> actions) { return std::make_unique<Sequence>(std::move(actions)); }

ActionPtr togetherOf(std::vector<ActionPtr> actions) { return std::make_unique<Together>(std::move(actions)); }
