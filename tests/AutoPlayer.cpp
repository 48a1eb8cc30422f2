#include "tests/AutoPlayer.h"

#include <algorithm>

#include "engine/Stage.h"
#include "shop/MainShopScreen.h"

namespace {

constexpr float Glance = 0.2f;  // seconds until an idle player looks again

const PointingHand* handIn(const Node& node) {
  if (!node.visible) return nullptr;
  if (const auto* hand = dynamic_cast<const PointingHand*>(&node)) return hand;
  for (const auto& child : node.children()) {
    if (const PointingHand* hand = handIn(*child)) return hand;
  }
  return nullptr;
}

}  // namespace

void AutoPlayer::tap(Vec2 place) {
  stage().press(place);
  stage().release(place);
}

void AutoPlayer::play(Kitchen& kitchen, float dt) {
  busy_ -= dt;
  if (busy_ > 0 || kitchen.paused() || !stage().inputOn) return;
  kitchen_ = &kitchen;
  const std::optional<Vec2> place = kitchen.guide().running() ? std::optional(lessonTap()) : nextTap();
  busy_ = place ? skill_.secondsPerTap : Glance;
  if (place) tap(*place);
}

void AutoPlayer::playUntil(const std::function<bool()>& done, Kitchen& kitchen, float seconds) {
  constexpr float Frame = 1.0f / 60;
  for (float time = 0; time < seconds && !done(); time += Frame) {
    play(kitchen, Frame);
    stage().play(Frame);
  }
}

/// Returns what the pointing hand shows, or any point while a card waits for a tap. The shop that gives the first
/// boosters has a hand of its own.
Vec2 AutoPlayer::lessonTap() const {
  for (const auto& child : kitchen_->children()) {
    if (!dynamic_cast<const MainShopScreen*>(child.get())) continue;
    if (const PointingHand* hand = handIn(*child)) return hand->tip();
  }
  const Node* target = kitchen_->guide().target();
  return target ? target->middleOnStage() : Stage::Middle;
}

std::optional<Vec2> AutoPlayer::nextTap() {
  if (const auto burnt = clearAway()) {
    tap(*burnt);  // two quick taps throw food away
    return burnt;
  }
  if (const auto saved = saveFromFire()) return saved;
  std::vector<Customer*> customers = kitchen_->customers().active();
  std::ranges::stable_sort(customers, {}, &Customer::patience);
  spokenFor_.clear();
  for (const Customer* customer : customers) {
    for (int place = 0; place < 3; ++place) {
      if (customer->openDish(place) == 0) continue;
      const Preparation preparation = preparationOf(kitchen_->table(), customer->openDish(place));
      if (tooLateFor(preparation, *customer)) continue;
      if (const auto tap = bringCloser(preparation)) return tap;
    }
  }
  if (const auto useless = freePlate()) {
    tap(*useless);
    return useless;
  }
  return skill_.cooksAhead ? prepare() : std::nullopt;
}

/// Returns true if a customer may leave before a dish from the oven is ready. Where nothing may burn, such a dish must
/// not be started, because it would stay in the oven until it burns.
bool AutoPlayer::tooLateFor(const Preparation& preparation, const Customer& customer) const {
  constexpr float TimeToBake = 50;  // in percent of patience
  if (!kitchen_->level().UseBurn || customer.patience() > TimeToBake) return false;
  const Station* station = preparation.station;
  const bool fromTheFire = station && station->feeds.empty() && station->hasCookingTime();
  const auto begun = [&preparation](const Place* place) { return &place->food() == preparation.foods.back(); };
  return fromTheFire && std::ranges::none_of(kitchen_->stations().places(), begun);
}

/// Returns the tap that starts food on a free serving plate before anybody orders it.
std::optional<Vec2> AutoPlayer::prepare() {
  for (const Place* place : kitchen_->stations().places()) {
    const Station& station = place->station;
    const bool plate = station.feeds.empty() && !station.hasCookingTime();
    const bool free = place->visible && place->phase() == Place::Phase::Free;
    if (!plate || !free || std::ranges::count(spokenFor_, place)) continue;
    if (const auto tap = bringPart(station.foods[1].made.front().part, station)) return tap;
  }
  return std::nullopt;
}

/// Where nothing may burn, returns the tap that takes food off the fire in good time, whether or not it is ordered.
std::optional<Vec2> AutoPlayer::saveFromFire() const {
  constexpr float GoodTime = 6;
  if (!kitchen_->level().UseBurn) return std::nullopt;
  const std::vector<Place*>& places = kitchen_->stations().places();
  for (const Place* place : places) {
    const bool burns = place->phase() == Place::Phase::Ready && !place->food().burnt.empty();
    const auto hasRoom = [&](const Place* other) {
      return other->station.name == place->station.feeds && other->visible && other->foodWith(place->food().name);
    };
    if (burns && place->timeLeft() < GoodTime && std::ranges::any_of(places, hasRoom)) return place->middleOnStage();
  }
  return std::nullopt;
}

std::optional<Vec2> AutoPlayer::clearAway() const {
  for (const Place* place : kitchen_->stations().places()) {
    if (place->phase() == Place::Phase::Burnt && !kitchen_->level().UseDustbin) return place->middleOnStage();
  }
  return std::nullopt;
}

/// Finds a plate to clear with two quick taps: no customer will want what is on it, nor anything that can still be made
/// from it.
std::optional<Vec2> AutoPlayer::freePlate() const {
  const auto wanted = [this](int dish) { return kitchen_->customers().willWant(dish); };
  for (const Place* place : kitchen_->stations().places()) {
    if (place->phase() != Place::Phase::Ready || place->food().dishes.empty()) continue;
    const auto leadsTo = [&](const Food& food) {
      return std::ranges::any_of(food.dishes, wanted) &&
             std::ranges::count(preparationOf(place->station, food.name).foods, &place->food()) > 0;
    };
    if (std::ranges::none_of(place->station.foods, leadsTo)) return place->middleOnStage();
  }
  return std::nullopt;
}

/// Returns the next tap toward a food: on the food itself, on the next part for the place where it is furthest along,
/// or on what starts it. Returns nothing if it only needs time, or if all places are taken.
std::optional<Vec2> AutoPlayer::bringCloser(const Preparation& preparation, WhenReady whenReady) {
  if (!preparation.station || preparation.station->automatic) return std::nullopt;
  for (size_t step = preparation.foods.size(); step-- > 0;) {
    for (const Place* place : kitchen_->stations().places()) {
      if (&place->station != preparation.station || !place->visible) continue;
      if (&place->food() != preparation.foods[step]) continue;
      if (place->phase() == Place::Phase::Burnt || std::ranges::count(spokenFor_, place)) continue;
      if (step > 0) spokenFor_.push_back(place);
      if (place->phase() == Place::Phase::Working) return std::nullopt;
      if (step == preparation.parts.size()) {
        return whenReady == WhenReady::Tap ? std::optional(place->middleOnStage()) : std::nullopt;
      }
      // Reserve an empty place only for food that is already being made.
      const size_t before = spokenFor_.size();
      const auto tap = bringPart(preparation.parts[step], *preparation.station);
      if (step == 0 && spokenFor_.size() > before) spokenFor_.push_back(place);
      return tap;
    }
  }
  // All places are taken. Meanwhile the next part can be made, unless it would burn.
  const Station* supplier = supplierOf(kitchen_->table(), preparation.parts.front(), *preparation.station);
  const bool keeps = supplier && !supplier->automatic && !supplier->hasCookingTime();
  return keeps ? bringCloser(preparationOf(*supplier, preparation.parts.front()), WhenReady::Keep) : std::nullopt;
}

std::optional<Vec2> AutoPlayer::bringPart(const std::string& part, const Station& to) {
  if (const Sprite* source = kitchen_->stations().source(part)) {
    return source->visible ? std::optional(source->middleOnStage()) : std::nullopt;
  }
  const Station* supplier = supplierOf(kitchen_->table(), part, to);
  return supplier ? bringCloser(preparationOf(*supplier, part)) : std::nullopt;
}
