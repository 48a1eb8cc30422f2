#pragma once

#include <memory>
#include <utility>
#include <vector>

#include "engine/Action.h"
#include "engine/Geometry.h"
#include "engine/Schedule.h"

class Canvas;

/// Anything on the stage: a picture, a text, a button, or a plain group of others. A node owns its children
/// and draws them over itself, those with a negative z behind it. Its children's places count from the lower
/// left corner of its own box. A pointer to a node is good until the node is removed; it then still lives to
/// the end of the frame, so a callback may remove the very node that it runs on.
class Node {
 public:
  Node() = default;
  explicit Node(Size size) : size(size) {}
  virtual ~Node();
  Node(const Node&) = delete;
  Node& operator=(const Node&) = delete;

  Vec2 position;
  Vec2 scale{1, 1};
  Vec2 anchor{0.5f, 0.5f};  // the point of its box that stands at `position`; it grows and turns about it
  Size size;
  float rotation = 0;   // degrees, clockwise
  float opacity = 255;  // 0 to 255, for itself and not for its children
  Color color;          // multiplied into what it draws
  bool visible = true;
  bool keepsShape = false;  // narrowed where the window stretches the stage, as faces and framed things are
  bool overAll = false;     // drawn after everything else on the stage
  int z = 0;
  int tag = 0;

  /// Makes a child of the given class and returns it.
  template <class T, class... Args>
  T* add(Args&&... args) {
    return adopt(std::make_unique<T>(std::forward<Args>(args)...));
  }

  /// Takes over a node that was made elsewhere.
  template <class T>
  T* adopt(std::unique_ptr<T> child) {
    T* handle = child.get();
    take(std::move(child));
    return handle;
  }

  /// Takes this node off the stage, with all its children.
  void remove();
  bool removed() const { return removed_; }
  Node* parent() const { return parent_; }
  const std::vector<std::unique_ptr<Node>>& children() const { return children_; }

  void run(ActionPtr action);
  void stopActions();

  /// Calls a method of this node once, after `delay` seconds; 0 means in the next frame. Asking again for a
  /// method that is still pending starts its waiting anew, also from inside its own call.
  template <class T>
  void after(float delay, void (T::*method)()) {
    arm({.method = method, .wait = delay});
  }

  /// Calls a method again and again, every `interval` seconds; 0 means in every frame.
  template <class T>
  void every(float interval, void (T::*method)()) {
    arm({.method = method, .wait = interval, .interval = interval, .repeats = true});
  }

  template <class T>
  void cancel(void (T::*method)()) {
    if (Schedule* schedule = find(method)) schedule->pending = false;
  }

  /// Freezes this node's schedules, actions and hearing; its children go on.
  void pause();
  void resume() { paused_ = false; }
  bool paused() const { return paused_; }
  /// Counts the moments that cut running actions short: a pause, a stop, a removal.
  int interruptions() const { return interruptions_; }

  /// Maps this node's own space to its parent's, and to the stage.
  Transform toParent() const;
  Transform toStage() const;
  /// The upright box around this node, in its parent's space.
  Rect box() const;
  /// Whether a point of the stage lies in this node's own box.
  bool covers(Vec2 point) const;
  /// Whether nothing of it and its children can be seen or touched, because it is invisible or shrunk to nothing.
  bool hidden() const { return !visible || removed_ || scale.x == 0 || scale.y == 0; }
  /// Whether it can be seen at all: neither it nor anything above it is hidden.
  bool shown() const;

  /// A control answers true to a press that it takes; it alone then gets the moves and the release.
  /// All points are in stage space.
  virtual bool onPress(Vec2) { return false; }
  virtual void onDrag(Vec2) {}
  virtual void onRelease(Vec2) {}
  virtual void onCancel() {}
  /// Whether a finger that slides on one of its children takes this node along, as in a scroll view.
  virtual bool takesDrags() const { return false; }
  /// Whether drawing and touches of its children are confined to its box.
  virtual bool clips() const { return false; }

 protected:
  virtual void draw(Canvas&) {}

 private:
  friend class Stage;

  struct Running {
    ActionPtr action;
    int askedIn = 0;  // the frame; what is asked for in a frame takes no time in it yet
    bool begun = false;
    bool stopped = false;
  };

  void take(std::unique_ptr<Node> child);
  void arm(Schedule schedule);
  Schedule* find(const Method& method);
  void runSchedules(float dt);
  void runActions(float dt, bool onlyNew);
  void sortChildren();
  void sweep();
  void render(Canvas& canvas, const Transform& parent, bool last = false);

  static inline int frame_ = 0;                    // counted by the stage
  static inline bool actionsWaitToBegin_ = false;  // some action has not had its first step

  Node* parent_ = nullptr;
  std::vector<std::unique_ptr<Node>> children_;
  std::vector<std::unique_ptr<Running>> actions_;
  std::vector<Schedule> schedules_;
  int order_ = 0;  // among its siblings; the later added lies on top
  int nextOrder_ = 0;
  int interruptions_ = 0;
  bool paused_ = false;
  bool removed_ = false;
  bool childRemoved_ = false;
};
