#pragma once

#include "kitchen/Kitchen.h"

/// World 1, levels 1 to 10: kachori with chutney, and tea from a kettle that fills the cups by itself. This is where
/// the player learns the game.
class PlayArea_DazadaDaro : public Kitchen {
 public:
  PlayArea_DazadaDaro();

  static const KitchenTable Menu;

  std::string frySound(const Station& station) const override;

 protected:
  Opening opening() const override { return {.cardTime = 2, .playDelay = 4}; }
  void flyGoal(const GoalCard& card) override;
  void boosterUsed(Booster booster) override;
};
