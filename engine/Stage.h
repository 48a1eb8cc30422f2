#pragma once

#include <memory>
#include <vector>

#include "engine/Layer.h"

class Canvas;

/// The game's only stage. It owns the running scene, which can be any node, and plays it frame by frame: first the
/// schedules that are due, then the actions, then drawing. The window or a test passes in touches and keys before the
/// frame that they belong to.
class Stage {
 public:
  static constexpr float Width = 1024;
  static constexpr float Height = 768;
  static constexpr Vec2 Middle{Width / 2, Height / 2};

  /// Replaces the running scene at the end of this frame, or as soon as the new one's pictures are loaded; until then,
  /// the old one is frozen. `fade` is the duration of a fade through black, during which the new one already runs.
  void replace(std::unique_ptr<Node> scene, float fade = 0);
  Node* scene() const { return scene_.get(); }
  /// The scene that is about to replace the running one, or else the running one.
  Node* latestScene() const { return next_ ? next_.get() : scene_.get(); }

  /// Plays one frame of `dt` seconds. Long frames are shortened, so that nothing jumps after a hitch.
  void play(float dt);
  /// The duration of the current frame in seconds, for methods that run in every frame.
  float frameTime() const { return frameTime_; }
  void draw(Canvas& canvas);

  void press(Vec2 point);
  void drag(Vec2 point);
  void release(Vec2 point);
  /// Ends the current touch without a release, so that it triggers nothing.
  void cancelTouch();
  /// Passes the back key to the topmost layer that receives touches, provided that its `backKeyOn` is set.
  void pressBackKey();

  /// The horizontal scale of nodes with `keepsShape`, which makes up for a window that stretches the stage.
  float narrowing = 1;

  /// Whether touches and keys reach the game. This is a flag, not a counter: setting it to true ends every lock.
  bool inputOn = true;

  /// Covers the whole game with something from outside, such as an ad. Meanwhile the game is paused, and the cover
  /// receives all touches, even if `inputOn` is false. It ends by removing itself; until then, the next cover waits.
  void cover(std::unique_ptr<Node> cover) { (cover_ ? nextCover_ : cover_) = std::move(cover); }

  /// Shows a notice for the whole application, such as a warning, on top of everything. It receives no touches.
  void showNotice(std::unique_ptr<Node> notice) { notice_ = std::move(notice); }

  /// Asks the application to end after this frame.
  void end() { ended_ = true; }
  bool ended() const { return ended_; }

  /// Called when a node is destroyed, so that the current touch no longer refers to it.
  void forget(const Node* node);

 private:
  static void play(Node& node, float dt);
  static void playActions(Node& node, float dt);
  void changeScenes(float dt);
  Node* findControl(Node& node, Vec2 point) const;
  void findLayers(Node& node, std::vector<Layer*>& found) const;

  // Declared before the nodes, which call forget() when they are destroyed.
  Node* held_ = nullptr;           // the control that claimed the current touch
  Vec2 heldAt_;                    // where the touch began
  std::vector<Layer*> listeners_;  // the layers that receive the current touch

  std::unique_ptr<Node> scene_;
  std::unique_ptr<Node> next_;     // replaces scene_ once its pictures are loaded
  std::unique_ptr<Node> leaving_;  // the previous scene, during a fade
  std::unique_ptr<Node> cover_;
  std::unique_ptr<Node> nextCover_;
  std::unique_ptr<Node> notice_;
  float nextFade_ = 0;
  float frameTime_ = 0;
  float fade_ = 0;
  float faded_ = 0;
  bool ended_ = false;
};

Stage& stage();
