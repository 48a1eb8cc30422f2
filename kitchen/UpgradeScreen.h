#pragma once

#include <vector>

#include "app/Screen.h"
#include "kitchen/UpgradeCard.h"
#include "kitchen/UpgradePopup.h"

class Particles;

/// The screen where the player upgrades a world's kitchen: more pans and plates, shorter times, dishes that pay more.
/// Steps cost coins, and diamonds can cover what is missing. Each world derives its own screen and provides the table.
class UpgradeScreen : public Screen {
 public:
  explicit UpgradeScreen(const UpgradeTable& table);

  const UpgradeTable& table() const { return table_; }
  const std::vector<UpgradeCard*>& cards() const { return cards_; }

  void onTouchesEnded(Vec2 point) override;
  void onReshape() override;

 protected:
  Sprite& backButton() { return *back_; }

  /// Returns true if a card or the back button currently reacts to taps.
  virtual bool acceptsTaps(const Sprite&) const { return true; }
  virtual UpgradePopup* OpenPopup(UpgradeCard& card);
  /// Called when the player wants to buy what the popup shows.
  virtual void ContinueMethodAction(UpgradeCard& card, UpgradePopup& popup);

 private:
  void addPanel();
  void CoinUpdate();
  void MoveRecomendationTag();
  void AfterUpgrade();
  void OpenShopforDiamound(UpgradeCard& card);
  void PurchaseMethod(UpgradeCard& card, UpgradePopup& popup, int coins, int diamonds);
  void CallEffectcs(const UpgradeCard& card);
  void ReplaceBack();

  const UpgradeTable& table_;
  Layer* shelf_;
  std::vector<UpgradeCard*> cards_;
  Sprite* back_;
  Label* coins_;
  Label* diamonds_;
  Particles* sparkle_;
};
