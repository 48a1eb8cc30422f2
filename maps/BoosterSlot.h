#pragma once

#include "app/Boosters.h"
#include "engine/Button.h"
#include "engine/Label.h"

/// One booster of the level-start dialog. A tap switches it on for the level about to start and takes it out of
/// the player's stock; another tap gives it back.
class BoosterSlot : public Node {
 public:
  struct Look {
    Booster booster;
    bool GameState::*use;  // set while the booster is switched on; read by the kitchen
    const char* picture;
    Vec2 place;
  };

  BoosterSlot(const Look& look, std::function<void()> chosen);

  bool on() const { return game().*look_.use; }
  /// Gives the booster back if it is switched on, and stops accepting taps.
  void close();
  const Look& look() const { return look_; }
  Node& button() { return *button_; }

 private:
  void toggle();
  void switchOff();
  void show();

  const Look& look_;
  std::function<void()> chosen_;
  Button* button_;
  Sprite* badge_;
  Label* count_;
};
