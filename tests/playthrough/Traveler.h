#pragma once

#include "tests/AutoPlayer.h"

/// An automatic player that starts on the title screen and goes through the whole game with taps and the back key:
/// maps, dialogs, gift boxes, lessons, upgrades and kitchens.
class Traveler {
 public:
  /// Plays for `seconds`, and advances the stage meanwhile.
  void go(float seconds);

 private:
  void look();
  void tapOn(const Node& thing) const;
  bool followLesson() const;
  void answerPopup(Node& popup) const;
  void shop();
  void useMap();
  void chooseWorld() const;

  AutoPlayer cook_{{.secondsPerTap = 0.6f}};
  float pause_ = 0;  // seconds until the next look at the screen
};
