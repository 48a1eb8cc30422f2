#pragma once

#include <vector>

#include "kitchen/Place.h"

class Stations;

/// Runs a place that works without taps. It starts whenever there is room for its food, and passes the food on by
/// itself. A kettle moves from cup to cup; if there are several pots, each fills its own bowl.
class Machine {
 public:
  Machine(Stations& stations, Place& place, std::vector<Place*> feeds);

  void tick(float dt);

 private:
  /// Returns the first place that can take the food now, or null. The current target has priority.
  Place* findTarget() const;
  void lookForRoom(float dt);
  void handOn(float dt);
  void walkTo(const Place* cup);

  Stations& stations_;
  Place& place_;
  const Station& station_;
  const Food& food_;
  const std::vector<Place*> feeds_;
  Place* target_ = nullptr;  // the place that the food is for
  float wait_ = 0;
};
