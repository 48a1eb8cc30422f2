#pragma once

#include "app/LevelData.h"
#include "engine/Sprite.h"

/// How a level's rule is shown. Breaking the rule loses the level.
struct RuleLook {
  const char* card;  // its picture on the goal card
  const char* icon;  // and at the top of the kitchen
  const char* text;
};
/// Returns null if the level has no rule. Levels have at most one; if there were more, only the first would be shown.
const RuleLook* ruleOf(const LevelEntry& level);

/// The card that slides in before a level and says what it takes to win it.
class GoalCard : public Sprite {
 public:
  GoalCard(const LevelEntry& level, Color outline);

  /// Slides in, stays for `time` seconds, slides out and removes itself.
  void play(float time);

  /// The pictures on the card, which fly from here to the top of the kitchen. rule() is only valid if there is one.
  const Node& goal() const { return *goal_; }
  const Node& rule() const { return *rule_; }

 private:
  void standInARow();

  Sprite* goal_;
  Sprite* rule_ = nullptr;
};
