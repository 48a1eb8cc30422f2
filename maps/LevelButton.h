#pragma once

#include "app/LoggedButton.h"

/// One level on a map: its number, a mark for each of its three tiers, and the cap that it still holds.
class LevelButton : public LoggedButton {
 public:
  /// Levels above the open one look locked. The open one calls for a tap, until all its tiers are won.
  LevelButton(int level, int openLevel, Vec2 place);
};
