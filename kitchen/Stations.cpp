#include "kitchen/Stations.h"

#include <algorithm>
#include <cmath>

#include "engine/Audio.h"
#include "engine/Stage.h"
#include "kitchen/Feedback.h"
#include "kitchen/Kitchen.h"

namespace {

constexpr float DoubleTap = 1;  // maximum seconds between the two taps that throw food away

bool owned(const std::string& key) { return key.empty() || settings().getBool(key); }

/// Returns how far a point is from the middle of a node, relative to the node's size: 1 at its edges.
float distance(const Node& node, Vec2 point) {
  const Rect box = node.box();
  const Vec2 away = point - box.middle();
  return std::hypot(away.x / box.width, away.y / box.height) * 2;
}

}  // namespace

Stations::Stations(Kitchen& kitchen, const KitchenTable& table) : kitchen_(kitchen), table_(table) {
  for (const Scenery& scenery : table.scenery) {
    Sprite* node = add<Sprite>(numbered(scenery.picture.pictures.front(), 1), scenery.place);
    play(scenery.picture, 1, *node);
    scenery_.push_back({&scenery, node});
  }
  for (const Source& source : table.sources) {
    sources_.push_back({&source, add<Sprite>(source.picture, source.place)});
    sources_.back().node->mirrored = source.mirrored;
  }
  for (const Station& station : table.stations) addStation(station);
  for (Place* place : places_) {
    if (place->station.automatic) machines_.emplace_back(*this, *place, placesOf(place->station.feeds));
  }
  UnLockItem();
}

void Stations::addStation(const Station& station) {
  // In reverse, because the first place is drawn in front.
  for (size_t i = station.spots.size(); i > 0; --i) {
    Place* place = add<Place>(station, static_cast<int>(i));
    places_.insert(places_.end() - static_cast<long>(station.spots.size() - i), place);
    const Spot& spot = station.spots[i - 1];
    if (!spot.lock.empty()) locks_.emplace_back(place, add<Sprite>(numbered(spot.lock, place->number), spot.lockPlace));
  }
}

std::vector<Place*> Stations::placesOf(const std::string& station) const {
  std::vector<Place*> found;
  const auto belongs = [&station](const Place* place) { return place->station.name == station; };
  std::ranges::copy_if(places_, std::back_inserter(found), belongs);
  return found;
}

const Sprite* Stations::source(const std::string& part) const {
  const auto found = std::ranges::find_if(sources_, [&](const SourceNode& node) { return node.source->part == part; });
  return found == sources_.end() ? nullptr : found->node;
}

const Node* Stations::find(const std::string& thing) const {
  if (const Sprite* found = source(thing)) return found;
  const std::vector<Place*> places = placesOf(thing);
  const auto progress = [](const Place* place) {
    return place->phase() == Place::Phase::Ready ? 2 : place->phase() == Place::Phase::Working ? 1 : 0;
  };
  return places.empty() ? nullptr : *std::ranges::max_element(places, {}, progress);
}

void Stations::UnLockItem() {
  for (auto& [scenery, node] : scenery_) {
    node->visible = owned(scenery->unlock) && (scenery->hiddenBy.empty() || !owned(scenery->hiddenBy));
  }
  for (auto& [source, node] : sources_) node->visible = owned(source->unlock);
  for (Place* place : places_) {
    const Station& station = place->station;
    const bool bought = station.count.empty() || place->number <= settings().getInt(station.count);
    place->visible = owned(station.unlock) && bought;
  }
  for (auto& [place, lock] : locks_) lock->visible = !place->visible;
}

/// Doesn't flush, so that a player who quits before serving the first dish gets the boosters for this level back.
void Stations::unlockFor(int level) {
  for (const Unlock& unlock : table_.unlocks) {
    if (unlock.level != level || owned(unlock.key)) continue;
    settings().setBool(unlock.key, true);
    if (unlock.lesson > 0) settings().setInt(table_.tutorialKey, unlock.lesson);
    UnLockItem();
    popIn(unlock.key);
  }
}

/// Makes everything that `key` unlocks pop in with sparks.
void Stations::popIn(const std::string& key) {
  const auto swell = [this](Node& node) {
    if (!node.visible) return;
    for (const char* sparks : {"ShineParticle.plist", "EGT1CChikenAdd.plist"}) {
      add<Particles>(sparks, node.position)->z = 100;
    }
    const float normalScale = node.scale.x;
    node.scale = {0, 0};
    node.run(sequence(delay(0.5f), scaleTo(0.2f, normalScale * 1.2f), scaleTo(0.2f, normalScale)));
  };
  for (auto& [source, node] : sources_) {
    if (source->unlock == key) swell(*node);
  }
  for (Place* place : places_) {
    if (place->station.unlock == key) swell(*place);
  }
  for (auto& [scenery, node] : scenery_) {
    if (scenery->unlock == key) swell(*node);
  }
}

bool Stations::tap(Vec2 point, const std::string& thing) {
  struct Target {
    float distance;
    const SourceNode* source;
    Place* place;
  };
  std::vector<Target> targets;
  const auto hit = [&](const Node& node, const std::string& name) {
    return node.visible && (thing.empty() || name == thing) && node.box().contains(point);
  };
  for (const SourceNode& source : sources_) {
    if (hit(*source.node, source.source->part)) targets.push_back({distance(*source.node, point), &source, nullptr});
  }
  for (Place* place : places_) {
    if (place->station.automatic || !hit(*place, place->station.name)) continue;
    targets.push_back({distance(*place, point), nullptr, place});
  }
  std::ranges::stable_sort(targets, {}, &Target::distance);
  return std::ranges::any_of(targets, [this](const Target& target) {
    return target.source ? take(*target.source) : use(*target.place);
  });
}

/// Plays the sound of food that was put on a place: its station's if it cooks there, or else `otherwise`.
void Stations::playFoodSound(const Place& place, const std::string& otherwise) {
  const bool cooks = place.phase() == Place::Phase::Working;
  const std::string sound = cooks ? kitchen_.frySound(place.station) : otherwise;
  if (!sound.empty()) audio().playEffect(sound);
}

/// Puts a part from its source on the first place that can take it. Returns false if there is none.
bool Stations::take(const SourceNode& source) {
  for (Place* place : places_) {
    const Food* food = place->visible ? place->foodWith(source.source->part) : nullptr;
    if (!food) continue;
    lay(*place, *food);
    playFoodSound(*place, source.source->sound);
    if (place->station.pulses) pulse(*place, place->normalScale());
    pulse(*source.node);
    return true;
  }
  return false;
}

bool Stations::use(Place& place) {
  const bool ready = place.phase() == Place::Phase::Ready;
  const bool burnt = place.phase() == Place::Phase::Burnt;
  if (ready && !place.station.feeds.empty()) return handOn(place);
  if (burnt && place.food().burnt.length() > 0) return false;  // melts away by itself
  if (burnt || (ready && hopeless(place))) return throwAway(place);
  return serve(place);
}

bool Stations::tappedTwice(const Place& place) {
  const bool twice = tapped_ == &place && sinceTap_ <= DoubleTap;
  tapped_ = twice ? nullptr : &place;
  sinceTap_ = 0;
  return twice;
}

/// Returns true if no customer, here or still to come, wants the food on `place` or anything that can be made from it.
/// In levels where nothing may burn, food that can burn doesn't wait for customers who are still to come.
bool Stations::hopeless(const Place& place) const {
  const bool canWait = !kitchen_.level().UseBurn || place.timeLeft() <= 0;
  const auto wanted = [this, canWait](int dish) {
    return canWait ? kitchen_.customers().willWant(dish) : kitchen_.customers().customerFor(dish) != nullptr;
  };
  const std::vector<Food>& foods = place.station.foods;
  std::vector<const Food*> possible{&place.food()};
  for (size_t i = 0; i < possible.size(); ++i) {
    if (std::ranges::any_of(possible[i]->dishes, wanted)) return false;
    for (const Food& next : foods) {
      const bool follows = std::ranges::count(next.made, possible[i]->name, &Making::onto) > 0;
      if (follows && !std::ranges::count(possible, &next)) possible.push_back(&next);
    }
  }
  return true;
}

/// Clears a place after two quick taps. This works for burnt food, but also for unwanted dishes, because a single
/// mistake would otherwise block the place for good. Only burnt food breaks the rule against using the dustbin.
bool Stations::throwAway(Place& place) {
  if (!tappedTwice(place)) {
    wobble(place, place.normalScale());
    return true;
  }
  const bool burnt = place.phase() == Place::Phase::Burnt;
  place.clear();
  if (burnt) kitchen_.isDustbinUseCall(place);
  audio().playEffect("MoveDustbin.wav");  // after the rule notice, which pauses all sounds that are playing
  return true;
}

/// Moves ready food to the station that this one feeds, where it becomes a part.
bool Stations::handOn(Place& place) {
  const std::string& part = place.food().name;
  bool any = false;
  for (Place* target : placesOf(place.station.feeds)) {
    const Food* food = target->visible ? target->foodWith(part) : nullptr;
    if (!food) continue;
    lay(*target, *food);
    if (!any) playFoodSound(*target, place.station.handOnSound);
    pulse(*target, target->normalScale());
    any = true;
    if (!place.station.fillsAll) break;
  }
  if (!any) {
    wobble(place, place.normalScale());
    return false;
  }
  place.clear();
  pulse(place, place.normalScale());
  return true;
}

/// Offers food to the customers. Returns true even if nobody wants it, so that the tap doesn't reach what is behind it.
bool Stations::serve(Place& place) {
  const Station& station = place.station;
  const std::vector<int>& dishes = place.food().dishes;
  if (place.phase() != Place::Phase::Ready || dishes.empty()) {
    if (station.wobbles) wobble(place, place.normalScale());
    return false;
  }
  if (!station.tapSound.empty()) audio().playEffect(station.tapSound);
  if (station.pulses) pulse(place, place.normalScale());
  const bool taken = std::ranges::any_of(dishes, [&](int dish) { return kitchen_.ItemValidation(dish, place); });
  if (taken) {
    place.clear();
  } else if (station.wobbles) {
    wobble(place, place.normalScale());
  }
  return true;
}

float Stations::timeFor(const Station& station, const Food& food) const {
  return station.hasCookingTime() ? kitchen_.stationTime(station) : food.working.length();
}

void Stations::lay(Place& place, const Food& food) {
  if (place.station.hasCookingTime() || food.working.length() > 0) {
    place.startCooking(food, timeFor(place.station, food), food.burnt.empty() ? 0 : kitchen_.burnTime());
  } else {
    place.put(food);
  }
}

void Stations::keepFresh() {
  for (Place* place : places_) place->keepFresh();
}

void Stations::cook() {
  const float dt = stage().frameTime();
  sinceTap_ += dt;
  for (Place* place : places_) {
    if (place->station.automatic || !place->tick(dt)) continue;
    if (place->phase() == Place::Phase::Ready) {
      if (place->station.hasCookingTime()) audio().playEffect("served.wav");
    } else if (place->phase() == Place::Phase::Burnt) {
      if (!place->station.burnSound.empty()) audio().playEffect(place->station.burnSound);
      kitchen_.BurnItemCall(*place);
    }
  }
  if (!machinesWork_) return;
  for (Machine& machine : machines_) machine.tick(dt);
}
