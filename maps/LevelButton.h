#pragma once

#include "engine/Button.h"

/// One level on a map: its number, a mark for each of its three tiers, and the cap that it still holds.
class LevelButton : public Button {
 public:
  /// Levels above the open one look locked.
  LevelButton(int level, bool open, Vec2 place);
};
