#pragma once

#include "engine/Layer.h"

/// The ground of every screen and popup of the game. A new one locks all input for its first second, while it
/// builds up. The lock is one for the whole application and doesn't count: any Touch_Enable ends it.
class Screen : public Layer {
 public:
  Screen();
  ~Screen() override;

  void Touch_Enable();
  void Touch_Disable();
  void KeyBackOn();

  /// Locks all input for some seconds. If the screen goes before they are over, it unlocks on its way.
  void lockFor(float seconds);
  /// Locks all input until another screen unlocks it.
  void lock();

  void onKeyReleased() override;
  /// The window has become wide, or isn't any longer. Only the latest screen hears it, even while it waits for its
  /// turn.
  virtual void onReshape() {}

 private:
  void endLock();

  bool unlocksLater_ = false;
};
