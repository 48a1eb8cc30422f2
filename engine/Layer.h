#pragma once

#include "engine/Node.h"

/// A node the size of the stage that can receive touches and the back key; the base of every screen and popup. It is
/// centered on the stage, so it scales around the center.
class Layer : public Node {
 public:
  Layer();

  bool receivesTouches = false;  // touches that no control claims go to all layers with this set
  bool backKeyOn = false;

  /// Called at the end of a touch that no control claimed, with its position in stage space.
  virtual void onTouchesEnded(Vec2) {}
  /// Called for the back key if `backKeyOn` is set and this is the topmost layer that receives touches.
  virtual void onKeyReleased() {}
};
