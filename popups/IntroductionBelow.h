#pragma once

/// The screen from which a booster is introduced in the shop: the first level map or a kitchen. It hands itself
/// over to the shop, and goes on once the player has taken the free boosters and left.
class IntroductionBelow {
 public:
  virtual ~IntroductionBelow() = default;
  virtual void AfterIndication() = 0;
};
