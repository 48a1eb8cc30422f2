#pragma once

#include <vector>

#include "kitchen/Place.h"

class Stations;

/// Runs a place that works alone. It starts whenever there is room for its food, and hands the food on without a tap.
/// A kettle walks to one cup after the other; several pots fill one bowl each.
class Machine {
 public:
  Machine(Stations& stations, Place& place, std::vector<Place*> feeds);

  void tick(float dt);

 private:
  /// The first place that would take its food now; the one for whom it works comes before all others.
  Place* room() const;
  void lookForRoom(float dt);
  void handOn(float dt);
  void walkTo(const Place* cup);

  Stations& stations_;
  Place& place_;
  const Station& station_;
  const Food& food_;
  const std::vector<Place*> feeds_;
  Place* target_ = nullptr;  // for whom it works
  float wait_ = 0;
};
