#pragma once

/// The screen from which a booster is introduced in the shop: the first level map or a kitchen. It sets
/// game().isShowingIndication to the introduction's step and hands itself over to the shop.
class IntroductionBelow {
 public:
  virtual ~IntroductionBelow() = default;
  /// The player has taken the free boosters and leaves the shop; isShowingIndication still tells the step.
  virtual void AfterIndication() = 0;
};
