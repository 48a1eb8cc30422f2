#pragma once

#include "app/GameState.h"
#include "app/ObjClass.h"

/// The game itself, from its start to its end. Made once the engine stands, it gets everything ready and brings
/// the title screen on stage.
class Application {
 public:
  /// `ratio` is the width of the window over its height.
  explicit Application(float ratio);

  /// Fits the game into a window that has got another shape.
  void reshape(float ratio);

 private:
  GameState state_;
  ObjClass services_;
};
