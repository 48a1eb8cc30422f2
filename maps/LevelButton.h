#pragma once

#include "app/LoggedButton.h"

/// A level on the map: its number, a mark for each of its three tiers, and its cap until that is won.
class LevelButton : public LoggedButton {
 public:
  /// Levels above `openLevel` look locked. `openLevel` itself hops until all its tiers are won.
  LevelButton(int level, int openLevel, Vec2 place);
};
