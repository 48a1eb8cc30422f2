#pragma once

#include <memory>
#include <utility>
#include <vector>

#include "engine/Action.h"
#include "engine/Geometry.h"
#include "engine/Schedule.h"

class Canvas;

/// Anything on the stage: a picture, a label, a button, or a plain group of nodes. A node owns its children and draws
/// them on top of itself, or behind itself if their z is negative. Their positions are relative to the lower left
/// corner of its box. A removed node is destroyed at the end of the frame, so a callback may remove the node that it
/// runs on, but nothing may keep a pointer to it.
class Node {
 public:
  Node() = default;
  explicit Node(Size size) : size(size) {}
  virtual ~Node();
  Node(const Node&) = delete;
  Node& operator=(const Node&) = delete;

  Vec2 position;
  Vec2 scale{1, 1};
  Vec2 anchor{0.5f, 0.5f};  // the point of the box that is at `position`, from 0 to 1; center of scaling and rotation
  Size size;
  float rotation = 0;   // degrees, clockwise
  float opacity = 255;  // 0 to 255; not inherited by children
  Color color;          // multiplied into what it draws
  bool visible = true;
  bool keepsShape = false;  // narrowed if the window stretches the stage, so that faces and frames aren't distorted
  bool drawnLast = false;   // drawn after the rest of the scene
  int z = 0;
  int tag = 0;

  /// Creates a child of class `T` and returns it.
  template <class T, class... Args>
  T* add(Args&&... args) {
    return adopt(std::make_unique<T>(std::forward<Args>(args)...));
  }

  /// Adds an existing node as a child and returns it.
  template <class T>
  T* adopt(std::unique_ptr<T> child) {
    T* handle = child.get();
    take(std::move(child));
    return handle;
  }

  /// Removes this node and its children from the stage.
  void remove();
  bool removed() const { return removed_; }
  Node* parent() const { return parent_; }
  const std::vector<std::unique_ptr<Node>>& children() const { return children_; }

  void run(ActionPtr action);
  void stopActions();

  /// Calls `method` once, after `delay` seconds; 0 means in the next frame. Scheduling the same method again restarts
  /// the delay, and is allowed from within `method`. Methods that are due in the same frame are called in the order in
  /// which they were scheduled.
  void after(float delay, const Method& method) { arm({.method = method, .wait = delay}); }

  /// Calls `method` every `interval` seconds until it is canceled; 0 means in every frame.
  void every(float interval, const Method& method) {
    arm({.method = method, .wait = interval, .interval = interval, .repeats = true});
  }
  void cancel(const Method& method);

  /// Suspends this node's schedules and actions, and its touches if it is a layer. Its children keep running.
  void pause();
  void resume() { paused_ = false; }
  bool paused() const { return paused_; }
  /// Counts how often running actions were cut short, by pause(), stopActions() or remove().
  int interruptions() const { return interruptions_; }

  /// The transforms from this node's space to its parent's, and to the stage's.
  Transform toParent() const;
  Transform toStage() const;
  /// The middle of this node's box, in stage space.
  Vec2 middleOnStage() const { return toStage()(size.middle()); }
  /// The axis-aligned bounding box of this node, in its parent's space.
  Rect box() const;
  /// Whether a point in stage space is inside this node's box.
  bool covers(Vec2 point) const;
  /// Whether this node and its children aren't drawn and can't claim touches: it is invisible, removed, or scaled to 0.
  bool hidden() const { return !visible || removed_ || scale.x == 0 || scale.y == 0; }
  /// Whether neither this node nor any of its ancestors is hidden.
  bool shown() const;

  /// Touch handlers, with points in stage space. A control returns true from onPress to claim the touch; only that
  /// control then receives the drags and the release.
  virtual bool onPress(Vec2) { return false; }
  virtual void onDrag(Vec2) {}
  virtual void onRelease(Vec2) {}
  virtual void onCancel() {}
  /// Whether this node takes over a touch on one of its children that turns into a drag, as a scroll view does.
  virtual bool takesDrags() const { return false; }
  /// Whether its children are drawn and can be touched only inside its box.
  virtual bool clips() const { return false; }

 protected:
  virtual void draw(Canvas&) {}

 private:
  friend class Stage;

  struct Running {
    ActionPtr action;
    int addedIn = 0;  // the frame in which run() was called; the action gets no time in it
    bool begun = false;
    bool stopped = false;
  };

  void take(std::unique_ptr<Node> child);
  void arm(Schedule schedule);
  void runSchedules(float dt);
  void runActions(float dt, bool onlyNew);
  void sortChildren();
  void sweep();
  void render(Canvas& canvas, const Transform& parent, bool last = false);

  static inline int frame_ = 0;                    // counted by the stage
  static inline bool actionsWaitToBegin_ = false;  // some action hasn't taken its first step yet

  Node* parent_ = nullptr;
  std::vector<std::unique_ptr<Node>> children_;
  std::vector<std::unique_ptr<Running>> actions_;
  std::vector<Schedule> schedules_;
  int order_ = 0;  // among siblings with the same z; later ones are on top
  int nextOrder_ = 0;
  int interruptions_ = 0;
  bool paused_ = false;
  bool removed_ = false;
  bool childRemoved_ = false;
};
