#pragma once

#include "app/PointingHand.h"
#include "app/Spotlight.h"
#include "kitchen/UpgradeScreen.h"

/// Sells the upgrades for the kitchen of world 1. If the map asks for it, a lesson leads through a purchase and back to
/// the map.
class Dazada_Daro_UpgradeScreen : public UpgradeScreen {
 public:
  Dazada_Daro_UpgradeScreen();

 protected:
  bool acceptsTaps(const Sprite& tapped) const override { return !awaited_ || &tapped == awaited_; }
  UpgradePopup* OpenPopup(UpgradeCard& card) override;
  void ContinueMethodAction(UpgradeCard& card, UpgradePopup& popup) override;

 private:
  void pointBack();

  const Sprite* awaited_ = nullptr;  // the only card or button that responds during the lesson
  Spotlight* veil_ = nullptr;
  PointingHand* hand_ = nullptr;
};
