#pragma once

#include "app/LevelData.h"
#include "engine/Sprite.h"

/// The rule that a level can be lost by. A level has one at the most; should it have more, the first is shown.
struct RuleLook {
  const char* card;  // its picture on the goal card
  const char* icon;  // and at the top of the kitchen
  const char* text;
};
/// Nothing if the level has no rule.
const RuleLook* ruleOf(const LevelEntry& level);

/// The card that slides in before a level and says what it takes to win it.
class GoalCard : public Sprite {
 public:
  GoalCard(const LevelEntry& level, Color outline);

  /// Slides in, rests for some seconds and slides out again.
  void play(float rest);

  /// The pictures on it, from which they fly to their places at the top; a level without a rule has only one.
  const Node& goal() const { return *goal_; }
  const Node& rule() const { return *rule_; }

 private:
  void standInARow();

  Sprite* goal_;
  Sprite* rule_ = nullptr;
};
