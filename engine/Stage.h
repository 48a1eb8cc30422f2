#pragma once

#include <memory>
#include <vector>

#include "engine/Layer.h"

class Canvas;

/// The one stage of the game. It holds the running scene, which is any node, and plays it frame by frame:
/// first the due schedules, then the actions, then drawing. Touches and keys come in from outside, from a
/// window or from a test, before the frame that they belong to.
class Stage {
 public:
  static constexpr float Width = 1024;
  static constexpr float Height = 768;
  static constexpr Vec2 Middle{Width / 2, Height / 2};

  /// Puts another scene in the place of the running one at the end of this frame, or once its pictures are read; until
  /// then the old one stands still. With a fade the old one darkens while the new one already runs and then shows.
  void replace(std::unique_ptr<Node> scene, float fade = 0);
  Node* scene() const { return scene_.get(); }
  /// The scene that waits for its turn, or else the running one.
  Node* latestScene() const { return next_ ? next_.get() : scene_.get(); }

  /// Plays one frame. Long ones are cut, so that nothing jumps after a hitch.
  void play(float dt);
  /// How long the present frame is, for methods that run in every frame.
  float frameTime() const { return frameTime_; }
  void draw(Canvas& canvas);

  void press(Vec2 point);
  void drag(Vec2 point);
  void release(Vec2 point);
  /// Ends a touch that never comes to its release, as if it had not been.
  void cancelTouch();
  /// The back key belongs to the topmost layer that hears touches. If that doesn't want it now, nobody gets it.
  void pressBackKey();

  /// What nodes that keep their shape are narrowed by, because the window stretches the stage across.
  float narrowing = 1;

  /// The one switch for all touches and keys of the application. It doesn't count: on is on.
  bool inputOn = true;

  /// Something from outside the game that covers it whole, such as an advertisement. The game stands still under
  /// it, and it takes all touches, whatever the input switch says. It goes by removing itself; until then the next
  /// one waits.
  void cover(std::unique_ptr<Node> cover) { (cover_ ? nextCover_ : cover_) = std::move(cover); }

  /// Something that concerns the whole application, such as a warning. It lies over everything and takes no touches.
  void hang(std::unique_ptr<Node> notice) { notice_ = std::move(notice); }

  /// Asks the application to end after this frame.
  void end() { ended_ = true; }
  bool ended() const { return ended_; }

  /// A node that goes takes its part in touches with it.
  void forget(const Node* node);

 private:
  static void play(Node& node, float dt);
  static void playActions(Node& node, float dt);
  void changeScenes(float dt);
  Node* findControl(Node& node, Vec2 point) const;
  void findLayers(Node& node, std::vector<Layer*>& found) const;

  // These stand before the nodes, which sign off here as they go.
  Node* held_ = nullptr;  // the control under the finger
  Vec2 heldAt_;
  std::vector<Layer*> listeners_;  // the layers that hear the present touch

  std::unique_ptr<Node> scene_;
  std::unique_ptr<Node> next_;     // takes over at the end of the frame
  std::unique_ptr<Node> leaving_;  // darkens during a fade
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
