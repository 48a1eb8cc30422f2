#pragma once

#include "tests/AutoPlayer.h"

/// Somebody who goes from the title screen through the whole game with taps alone: maps, dialogs, gift boxes, lessons,
/// upgrades and kitchens. Looks only at what can be seen.
class Traveller {
 public:
  /// Lets time pass on the stage, and taps now and then.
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
  float pause_ = 0;  // until the next look
};
