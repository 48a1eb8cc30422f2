#pragma once

#include "app/PointingHand.h"
#include "app/Spotlight.h"
#include "engine/Label.h"
#include "engine/Sprite.h"
#include "maps/BoosterLesson.h"
#include "maps/CapHunt.h"
#include "popups/IntroductionBelow.h"

class BoosterSign;
class LevelMap;
class LevelStartDialog;

/// The lessons of the first level map: what caps are for, when to buy upgrades, and how each booster is used. A
/// dark veil shows the one thing that counts now, and a hand points at it. While the veil is up, only that thing
/// can be tapped.
class MapLessons : public Node, public IntroductionBelow {
 public:
  /// The sign stands on the first two worlds' maps only.
  MapLessons(LevelMap& map, BoosterSign* sign);

  /// Whether the level to play next waits until the player has bought the first upgrade.
  bool sendsToUpgrades(LevelTier next) const;
  // What may come when the map opens, before the daily reward and after it. Each tells whether a lesson has
  // begun for the level to play next.
  bool introduceBooster(LevelTier next);
  bool explainCaps(LevelTier next);

  /// The sign of the booster shop was tapped, which leads to the shop while a booster is being introduced.
  void signTapped();
  void AfterIndication() override;

  void dialogOpened(LevelStartDialog& dialog);
  void boosterChosen(LevelStartDialog& dialog);
  /// Takes everything away.
  void end();

  bool onPress(Vec2 point) override;
  void onRelease(Vec2 point) override;

 private:
  using From = PointingHand::From;

  void pointAt(const Node& thing, From from, float gap = 0);
  void shineOn(const Node& thing);
  void say(const char* text, Vec2 place);
  /// Lets the next tap, wherever it goes, lead on.
  void waitForTap(std::function<void()> then);

  LevelMap& map_;
  BoosterSign* sign_;
  Spotlight* veil_;
  PointingHand* hand_;
  Sprite* board_;
  Label* text_;
  Label* prompt_;
  const Node* lit_ = nullptr;
  std::function<void()> then_;
  const BoosterLesson* introduced_ = nullptr;
  bool firstDialog_ = true;  // only there a hand may point at the upgrades
};
