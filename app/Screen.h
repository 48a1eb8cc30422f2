#pragma once

#include "engine/Layer.h"

/// Base class of all screens and popups. A new one locks all input for its first second, while it builds up. The lock
/// is global and isn't counted: any call to Touch_Enable ends it.
class Screen : public Layer {
 public:
  Screen();
  ~Screen() override;

  void Touch_Enable();
  void Touch_Disable();
  void KeyBackOn();

  /// Locks all input for `seconds`, or until this screen is destroyed if that is sooner.
  void lockFor(float seconds);
  /// Locks all input until a screen unlocks it, usually the next one.
  void lock();

  void onKeyReleased() override;
  /// Called when the window becomes wide or stops being wide. Only the newest scene is notified, even if it is still
  /// waiting to replace the current one.
  virtual void onReshape() {}

 private:
  void endLock();

  bool unlocksLater_ = false;
};
