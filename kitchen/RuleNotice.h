#pragma once

#include "kitchen/GoalCard.h"

class Kitchen;

/// The rule of a level, as an icon at the top of the kitchen. When it is broken everything stands still, the
/// icon jumps to the spot, and then the player may buy a second chance.
class RuleNotice {
 public:
  /// Brings the icon in from the goal card.
  void flyIn(Kitchen& kitchen, const RuleLook& rule, Vec2 from);
  /// Shows what was wrong, and where on the kitchen's floor.
  void show(Kitchen& kitchen, Vec2 place, const char* text, float spotSize);

 private:
  Sprite* icon_ = nullptr;
};
