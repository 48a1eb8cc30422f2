#pragma once

#include "app/PointingHand.h"
#include "app/Spotlight.h"
#include "engine/Label.h"
#include "engine/Sprite.h"
#include "maps/BoosterLesson.h"
#include "maps/CapHunt.h"
#include "popups/IntroductionHost.h"

class BoosterSign;
class LevelMap;
class LevelStartDialog;

/// The lessons on the first set's level map: what caps are for, when to buy upgrades, and how to use each booster. A
/// dark veil with a bright spot and a pointing hand show what to tap; while the veil is up, nothing else responds.
class MapLessons : public Node, public IntroductionHost {
 public:
  /// `sign` is null except on the maps of worlds 1 and 2.
  MapLessons(LevelMap& map, BoosterSign* sign);

  /// Returns whether the player should buy the first upgrade before playing `next`.
  bool sendsToUpgrades(LevelTier next) const;
  // Start a lesson if one is due before the level to play next, and return whether it has begun. The map calls the
  // first before the daily reward and the second after it.
  bool introduceBooster(LevelTier next);
  bool explainCaps(LevelTier next);

  /// Called when the booster shop's sign is tapped. Opens the shop if there is a booster to introduce.
  void signTapped();
  void AfterIndication() override;

  void dialogOpened(LevelStartDialog& dialog);
  void boosterChosen(LevelStartDialog& dialog);
  /// Hides the lesson and makes the map respond again.
  void end();

  bool onPress(Vec2 point) override;
  void onRelease(Vec2 point) override;

 private:
  using From = PointingHand::From;

  void pointAt(const Node& thing, From from, float gap = 0);
  void shineOn(const Node& thing);
  void say(const char* text, Vec2 place);
  /// Calls `then` on the next tap, wherever that is.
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
  bool firstDialog_ = true;  // upgrades are suggested only in the map's first dialog
};
