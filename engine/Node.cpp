/*
 * Keeps a tree of nodes and walks it from parent to child to run schedules and actions, to sweep
 * out removed nodes and to draw. Callbacks may change the tree during a walk, so remove(),
 * cancel() and stopActions() only set flags. Ended schedules and actions are erased after the
 * node's own loop, and removed children in sweep(). The static frame_ tells entries added in this
 * frame from older ones. For drawing, toParent() turns position, scale and rotation into a
 * transform, and render() multiplies these down the tree.
 */
#include "engine/Node.h"

#include <algorithm>
#include <limits>

#include "engine/Canvas.h"
#include "engine/Stage.h"

// Needs a current engine, even while the engine's own members are being destroyed; that works
// because Engine clears its pointer last.
Node::~Node() { stage().forget(this); }

void Node::take(std::unique_ptr<Node> child) {
  child->parent_ = this;
  child->order_ = nextOrder_++;
  children_.push_back(std::move(child));
}

void Node::remove() {
  if (removed_) return;
  removed_ = true;
  ++interruptions_;
  if (parent_) parent_->childRemoved_ = true;
}

void Node::pause() {
  paused_ = true;
  ++interruptions_;
}

void Node::run(ActionPtr action) {
  actions_.push_back(std::make_unique<Running>(Running{std::move(action), frame_}));
  actionsWaitToBegin_ = true;
}

void Node::stopActions() {
  for (auto& running : actions_) running->stopped = true;
  ++interruptions_;
}

void Node::arm(Schedule schedule) {
  // The old entry is only flagged, because erasing it would shift the entries under a loop in
  // runSchedules(). The new one goes to the end, which keeps the calls in order of scheduling.
  cancel(schedule.method);
  schedule.armedIn = frame_;
  schedules_.push_back(schedule);
}

void Node::cancel(const Method& method) {
  for (Schedule& schedule : schedules_) {
    if (schedule.method == method) schedule.pending = false;
  }
}

void Node::runSchedules(float dt) {
  // Indices, because a called method may add schedules and children.
  for (size_t i = 0; i < schedules_.size() && !paused_ && !removed_; ++i) {
    if (!schedules_[i].pending || schedules_[i].armedIn == frame_) continue;
    schedules_[i].wait -= dt;
    // Catches up on missed intervals: after a frame of 2.5 seconds, a wait of 1 with interval 1
    // goes to -1.5, -0.5 and 0.5, which makes two calls if FrameRounding is below 0.5.
    while (schedules_[i].pending && schedules_[i].wait <= FrameRounding && schedules_[i].armedIn != frame_) {
      // The method is copied and its entry updated before the call, because the call may cancel
      // the entry or make the vector reallocate. Updating `pending` afterwards would undo a
      // cancel.
      const Method method = schedules_[i].method;
      const bool everyFrame = schedules_[i].interval <= 0;
      schedules_[i].pending = schedules_[i].repeats;
      schedules_[i].wait = everyFrame ? 0 : schedules_[i].wait + schedules_[i].interval;
      method(*this);
      if (everyFrame || paused_ || removed_) break;
    }
  }
  std::erase_if(schedules_, [](const Schedule& one) { return !one.pending; });
  for (size_t i = 0; i < children_.size() && !removed_; ++i) {
    if (!children_[i]->removed_) children_[i]->runSchedules(dt);
  }
}

void Node::runActions(float dt, bool onlyNew) {
  for (size_t i = 0; i < actions_.size() && !paused_ && !removed_; ++i) {
    // This reference survives a run() from within the action, because each Running has its own
    // allocation and only the pointers move.
    Running& running = *actions_[i];
    if (running.stopped || (running.begun && onlyNew)) continue;
    if (!running.begun) running.action->begin(*this);
    running.begun = true;
    if (running.action->play(*this, running.addedIn == frame_ ? 0 : dt)) running.stopped = true;
  }
  std::erase_if(actions_, [](const auto& running) { return running->stopped; });
  for (size_t i = 0; i < children_.size() && !removed_; ++i) {
    if (!children_[i]->removed_) children_[i]->runActions(dt, onlyNew);
  }
}

void Node::sweep() {
  if (childRemoved_) {
    childRemoved_ = false;
    std::erase_if(children_, [](const auto& child) { return child->removed_; });
  }
  for (auto& child : children_) child->sweep();
}

Transform Node::toParent() const {
  Transform transform{scale.x, 0, 0, scale.y, {}};
  if (rotation != 0) {
    // Negated because rotation is clockwise while y grows upward: at 90 degrees the sine is -1,
    // and the x axis points down.
    const float sine = std::sin(-rotation * Degree);
    const float cosine = std::cos(-rotation * Degree);
    transform = {cosine * scale.x, sine * scale.x, -sine * scale.y, cosine * scale.y, {}};
  }
  // a and c make up the resulting x, so the narrowing acts after the rotation, along the parent's
  // x axis.
  if (keepsShape) {
    transform.a *= stage().narrowing;
    transform.c *= stage().narrowing;
  }
  // The transform doesn't move anything yet, so this finds where the anchor lands and shifts it to
  // `position`. A 100 by 50 box at scale 2 has its middle at (100, 50); with position (300, 200),
  // its corner goes to (200, 150).
  transform.translation = position - transform({anchor.x * size.width, anchor.y * size.height});
  return transform;
}

Transform Node::toStage() const {
  Transform whole = toParent();
  for (const Node* node = parent_; node; node = node->parent_) whole = node->toParent() * whole;
  return whole;
}

Rect Node::box() const {
  const Transform transform = toParent();
  Vec2 low{std::numeric_limits<float>::max(), std::numeric_limits<float>::max()};
  Vec2 high = low * -1.0f;
  for (Vec2 corner : {Vec2{0, 0}, Vec2{size.width, 0}, Vec2{0, size.height}, Vec2{size.width, size.height}}) {
    const Vec2 p = transform(corner);
    low = {std::min(low.x, p.x), std::min(low.y, p.y)};
    high = {std::max(high.x, p.x), std::max(high.y, p.y)};
  }
  return {low.x, low.y, high.x - low.x, high.y - low.y};
}

bool Node::covers(Vec2 point) const {
  return Rect{0, 0, size.width, size.height}.contains(toStage().inverse()(point));
}

bool Node::shown() const {
  for (const Node* node = this; node; node = node->parent_) {
    if (node->hidden()) return false;
  }
  return true;
}

void Node::sortChildren() {
  constexpr auto below = [](const std::unique_ptr<Node>& one, const std::unique_ptr<Node>& other) {
    // The tie-break on order_ keeps siblings in the order they were added, which std::sort alone
    // doesn't guarantee.
    return one->z != other->z ? one->z < other->z : one->order_ < other->order_;
  };
  if (!std::is_sorted(children_.begin(), children_.end(), below)) {
    std::sort(children_.begin(), children_.end(), below);
  }
}

void Node::render(Canvas& canvas, const Transform& parent, bool last) {
  if (hidden()) return;
  if (drawnLast && !last) {
    // The parent's transform is stored too, since the later drawing happens outside this walk.
    canvas.postponed().push_back({this, parent});
    return;
  }
  const Transform transform = parent * toParent();
  if (clips()) canvas.pushClip(transform, size);
  sortChildren();
  size_t next = 0;
  for (; next < children_.size() && children_[next]->z < 0; ++next) children_[next]->render(canvas, transform);
  if (opacity > 0) {
    // Set only now, because the children drawn behind have set their own state. An opacity of 0
    // skips this node's drawing but not its children.
    canvas.setState(transform, color, opacity / 255);
    draw(canvas);
  }
  for (; next < children_.size(); ++next) children_[next]->render(canvas, transform);
  if (clips()) canvas.popClip();
}
