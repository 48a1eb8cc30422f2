/*
 * Drives one place through a cycle on each tick: find a target that has room, wait, cook, wait
 * again, hand the food on and start over. One countdown serves both waits, and the target is
 * checked again before the food is handed over.
 */
#include "kitchen/Machine.h"

#include <algorithm>

#include "engine/Audio.h"
#include "kitchen/Feedback.h"
#include "kitchen/Stations.h"

// Entry 0 of the foods is the empty place, so a machine's station needs a second entry, the food
// it makes.
Machine::Machine(Stations& stations, Place& place, std::vector<Place*> feeds)
    : stations_(stations), place_(place), station_(place.station), food_(station_.foods[1]), feeds_(std::move(feeds)) {}

Place* Machine::findTarget() const {
  const bool sharesWork = station_.spots.size() > 1;
  const auto takes = [&](const Place* place) {
    return place->visible && place->foodWith(food_.name) && (!sharesWork || place->number == place_.number);
  };
  // Keeping a valid target stops a kettle from turning around when an earlier cup becomes free.
  if (target_ && takes(target_)) return target_;
  const auto found = std::ranges::find_if(feeds_, takes);
  return found == feeds_.end() ? nullptr : *found;
}

void Machine::tick(float dt) {
  if (!place_.visible) return;
  if (place_.tick(dt)) wait_ = station_.handOnDelay;
  if (place_.phase() == Place::Phase::Free) lookForRoom(dt);
  if (place_.phase() == Place::Phase::Ready) handOn(dt);
}

void Machine::lookForRoom(float dt) {
  if (Place* found = findTarget(); found != target_) {
    target_ = found;
    // The walk also takes `startDelay`, so the kettle arrives as the wait ends.
    wait_ = station_.startDelay;
    walkTo(found);
  }
  wait_ -= dt;
  if (!target_ || wait_ > 0) return;
  stations_.lay(place_, food_);
  if (!station_.startSound.empty()) audio().playEffect(station_.startSound);
  if (!station_.pourPlaces.empty()) target_->rise(*target_->foodWith(food_.name), stations_.timeFor(station_, food_));
}

void Machine::handOn(float dt) {
  wait_ -= dt;
  if (wait_ > 0) return;
  bool any = false;
  // With `fillsAll`, the loop ends only when no place takes the food, so laying it must change
  // what a place accepts.
  for (Place* place = findTarget(); place; place = station_.fillsAll ? findTarget() : nullptr) {
    stations_.lay(*place, *place->foodWith(food_.name));
    pulse(*place, place->normalScale());
    any = true;
  }
  if (!any) return;
  if (station_.hasCookingTime()) audio().playEffect("served.wav");
  place_.clear();
  target_ = nullptr;
  walkTo(nullptr);
  if (station_.pourPlaces.empty()) pulse(place_, place_.normalScale());
}

void Machine::walkTo(const Place* cup) {
  if (station_.pourPlaces.empty()) return;
  place_.stopActions();
  place_.run(moveTo(station_.startDelay, cup ? station_.pourPlaces[cup->number - 1] : station_.spots.front().place));
}
