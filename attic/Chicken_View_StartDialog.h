#pragma once

#include "maps/LevelStartDialog.h"

/// The start dialog of the third eatery's level list. It also tells of the clock, marks the cap's tier with a cap
/// instead of a star, and leads straight into the kitchen. A booster that was switched on stays on.
class Chicken_View_StartDialog : public LevelStartDialog {
 public:
  Chicken_View_StartDialog(DialogBelow& below, LevelTier start);

 private:
  void keepBoosters();
  void ReplacePlayArea() override;
};
