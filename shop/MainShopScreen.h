#pragma once

#include "app/Boosters.h"
#include "app/PointingHand.h"
#include "app/Spotlight.h"
#include "popups/Popup.h"

class IntroductionHost;
struct Introduction;

/// The booster shop: a board with the list of boosters on it. Opened by level maps, world choosers and rescue popups.
/// A kitchen or the first set's level map can also open it to introduce a booster; the shop then points at that booster
/// and can't be closed before the player has taken the free ones.
class MainShopScreen : public Popup {
 public:
  MainShopScreen();
  MainShopScreen(IntroductionHost& host, Booster introduced);

  void onKeyReleased() override { CloseAction(); }

 private:
  void addBoard();
  void addPointer();
  void pointAt(Vec2 place, PointingHand::From from);
  void ChangeBGPosition();
  void CloseAction();

  IntroductionHost* host_ = nullptr;
  Spotlight* veil_ = nullptr;
  PointingHand* hand_ = nullptr;
  bool mayClose_ = true;
};
