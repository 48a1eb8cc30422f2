#pragma once

#include "engine/Node.h"

/// A node as large as the stage that hears touches and the back key: the ground of every screen and popup.
/// It stands with its middle in the middle of the stage, so that scaling it grows it about there.
class Layer : public Node {
 public:
  Layer();

  bool hearsTouches = false;  // gets the touches that no control took, together with all other layers that hear
  bool backKeyOn = false;

  /// The end of a touch, in stage space.
  virtual void onTouchesEnded(Vec2) {}
  /// The back key, while the layer lies on top of all others.
  virtual void onKeyReleased() {}
};
