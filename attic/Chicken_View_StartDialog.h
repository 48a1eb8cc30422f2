#pragma once

#include "maps/LevelStartDialog.h"

/// The level-start dialog of LevelScreen_Chicken_View. It also shows time limits, marks the cap's tier with a cap
/// instead of a star, and opens the kitchen without a loading screen. Boosters can't be switched off again.
class Chicken_View_StartDialog : public LevelStartDialog {
 public:
  Chicken_View_StartDialog(DialogHost& host, LevelTier start);

 private:
  void keepBoosters();
  void ReplacePlayArea() override;
};
