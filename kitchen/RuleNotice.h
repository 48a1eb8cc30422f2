#pragma once

#include "kitchen/GoalCard.h"

class Kitchen;

/// The icon for the level's rule at the top of the kitchen. When the rule is broken, play stops, the icon jumps to
/// where it happened, and the player can buy a second chance.
class RuleNotice {
 public:
  /// Brings the icon in from the goal card.
  void flyIn(Kitchen& kitchen, const RuleLook& rule, Vec2 from);
  /// Shows what went wrong and where, in floor coordinates. Then offers a second chance.
  void show(Kitchen& kitchen, Vec2 place, const char* text, float spotSize);

 private:
  Sprite* icon_ = nullptr;
};
