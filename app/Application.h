#pragma once

#include "app/GameState.h"
#include "app/ObjClass.h"

/// The game itself. Created after the engine, it sets up the store, the ads and the sound, and shows the title screen.
class Application {
 public:
  /// `ratio` is the width of the window over its height.
  explicit Application(float ratio);

  /// Adapts the game to a window whose aspect ratio has changed.
  void reshape(float ratio);

 private:
  GameState state_;
  ObjClass services_;
};
