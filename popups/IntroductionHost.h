#pragma once

/// Interface through which the shop calls back to the lesson that opened it to introduce a booster. It does so once the
/// player has taken the free boosters and closed the shop. There are lessons on the first set's level map and in
/// kitchens.
class IntroductionHost {
 public:
  virtual ~IntroductionHost() = default;
  virtual void AfterIndication() = 0;
};
