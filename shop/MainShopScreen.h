#pragma once

#include "app/Boosters.h"
#include "app/PointingHand.h"
#include "app/Spotlight.h"
#include "popups/Popup.h"

class IntroductionBelow;
struct Introduction;

/// The booster shop: a board with the list of boosters on it. Level maps, world choosers and the rescue popups
/// open it. A kitchen or the first level map may open it to introduce a booster; the shop then points at it and
/// closes only after the player has taken the first ones free.
class MainShopScreen : public Popup {
 public:
  MainShopScreen();
  MainShopScreen(IntroductionBelow& below, Booster introduced);

  void onKeyReleased() override { CloseAction(); }

 private:
  void addBoard();
  void addPointer();
  void pointAt(Vec2 place, PointingHand::From from);
  void ChangeBGPosition();
  void CloseAction();

  IntroductionBelow* below_ = nullptr;
  Spotlight* veil_ = nullptr;
  PointingHand* hand_ = nullptr;
  bool mayClose_ = true;
};
