/*
 * Keeps the state of one place and what is drawn for it. Food enters through `put` or
 * `startCooking`, and `tick` then counts down and moves it from Working to Ready, Burnt and back
 * to Free. These changes all go through `enter`, which sets the timer and brings picture, lid,
 * ring and steam into line with the phase. Effects that alter the picture, such as `hop` and
 * `rise`, must therefore start after `enter`.
 */
#include "kitchen/Place.h"

#include <algorithm>

namespace {

/// Returns the picture that gives a place its size: the one under the food or, if there is none, the food itself.
std::string wholeOf(const Station& station) {
  if (!station.under.empty()) return station.under;
  for (const Food& food : station.foods) {
    for (const Film* film : {&food.picture, &food.working}) {
      if (!film->empty()) return film->pictures.front();
    }
  }
  return "";
}

}  // namespace

Place::Place(const Station& station, int number)
    : station(station), number(number), food_(&station.foods.front()), normalScale_(station.spots[number - 1].size) {
  position = station.spots[number - 1].place;
  scale = {normalScale_, normalScale_};
  const std::string whole = numbered(wholeOf(station), number);
  size = ::picture(whole)->size;
  const Vec2 middle = size.middle();
  // Of several pots in the same position, only the first is drawn, with the timer rings of all of them in front of it.
  const bool ringOnly = number > 1 && position == station.spots.front().place;
  if (ringOnly) z = 1;
  if (!station.under.empty()) add<Sprite>(whole, middle)->visible = !ringOnly;
  picture_ = add<Sprite>(whole, middle + station.food);
  if (!station.over.empty()) add<Sprite>(numbered(station.over, number), middle);
  for (const Steam& steam : station.steam) {
    if (ringOnly) break;
    Particles* particles = add<Particles>(steam.particles, middle + steam.place);
    particles->scale = {steam.size, steam.size};
    particles->keep();
    // Marked as rising at first, so that the `clear` at the end of the constructor sees a change
    // and stops the cloud.
    if (steam.when != Steam::When::Always) clouds_.push_back({steam, particles, true});
  }
  if (!station.lid.empty()) {
    lid_ = add<Sprite>(numbered(station.lid.pictures.front(), number), middle + station.lidPlace);
  }
  if (!station.jug.empty()) {
    jug_ = add<Sprite>(numbered(station.jug.pictures.front(), number));
    jug_->visible = false;
  }
  if (!station.time.empty()) ring_ = add<TimeRing>(middle + station.ring);
  // Must come last, because it uses the picture, lid, ring and clouds created above.
  clear();
}

// Food that is cooking or burnt accepts nothing. An empty place has no name, so a making with an
// empty `onto` matches only there. If several foods match, the first in the table wins.
const Food* Place::foodWith(const std::string& part) const {
  if (phase_ != Phase::Free && phase_ != Phase::Ready) return nullptr;
  for (const Food& food : station.foods) {
    for (const Making& making : food.made) {
      if (making.part == part && making.onto == food_->name) return &food;
    }
  }
  return nullptr;
}

void Place::put(const Food& food) {
  food_ = &food;
  enter(Phase::Ready, 0);
}

void Place::startCooking(const Food& food, float time, float burnTime) {
  food_ = &food;
  // Kept until `tick` ends the cooking, when it becomes the length of the Ready phase.
  burnTime_ = burnTime;
  enter(Phase::Working, time);
  // `enter` has just hidden the ring, so it has to be shown again here.
  if (ring_) ring_->show(TimeRing::Meaning::Cooking, 1);
  if (jug_ && time > 0) pour();
  switch (food.entrance) {
    case Food::Entrance::Hops: hop(); break;
    case Food::Entrance::Rises: rise(food, time); break;
    case Food::Entrance::None: break;
  }
}

void Place::clear() {
  // Taken before `food_` changes, since the plate belongs to the food that is being removed.
  const Film& plate = food_->emptyPlate;
  food_ = &station.foods.front();
  enter(Phase::Free, 0);
  if (!plate.empty()) show(plate);
}

void Place::enter(Phase phase, float time) {
  phase_ = phase;
  // `time_` keeps the full length while `left_` runs down; their ratio fills the ring.
  time_ = left_ = time;
  // Many machines have no picture for ready food, and keep showing the one for food that is still cooking.
  const Film& wanted = phase == Phase::Burnt ? food_->burnt : phase == Phase::Working ? food_->working : food_->picture;
  const Film& other = phase == Phase::Working ? food_->picture : food_->working;
  // A free place gets no substitute, or an empty pan without a picture would show its `working`
  // film.
  show(wanted.empty() && phase != Phase::Free ? other : wanted, time);
  // Computed from the spot, so repeated calls don't add up. Without a lift the position is left
  // alone, because a kettle is moved by its machine.
  if (station.lift != 0) position = station.spots[number - 1].place + Vec2{0, phase == Phase::Free ? 0 : station.lift};
  if (lid_) {
    lid_->visible = phase == Phase::Working;
    if (lid_->visible) play(station.lid, number, *lid_, time);
  }
  // The ring stays only for ready food that can burn, where `tick` switches it to the other
  // meaning.
  if (ring_ && (phase != Phase::Ready || time <= 0)) ring_->hide();
  steam();
}

void Place::show(const Film& film, float time) {
  play(film, number, *picture_, time);
  // Undoes what `hop` and `rise` did to the picture for the previous food.
  picture_->scale = {1, 1};
  picture_->anchor = {0.5f, 0.5f};
  picture_->position = size.middle() + station.food;
}

/// Drops the food in and lets it sizzle until it is ready.
void Place::hop() {
  picture_->scale = {0, 0};
  ActionPtr sizzle = forever(jumpBy(1, {}, 2));
  // The drop takes 0.05 + 0.05 + 0.3 = 0.4 s. The sizzle has to be last because it doesn't end.
  picture_->run(sequence(scaleTo(0.05f, Vec2{0.7f, 1}), scaleTo(0.05f, 1), jumpBy(0.3f, {}, 50), std::move(sizzle)));
}

// Changes only the picture, not the phase, so a machine can call it on a cup that is still free
// while it pours.
void Place::rise(const Food& food, float time) {
  show(food.working.empty() ? food.picture : food.working);
  picture_->anchor = {0.5f, 0};
  // Moves the anchor to the bottom edge without shifting the picture: one 80 high with its middle
  // at 100 is now placed at 60 and grows upward.
  picture_->position.y -= picture_->size.height / 2;
  picture_->scale = {1, 0};
  picture_->run(scaleTo(time, 1));
}

/// Makes a jug fly in, pour and fly off again.
void Place::pour() {
  constexpr Vec2 Above{35, 45};
  constexpr Vec2 Away{90, 110};
  constexpr float Flight = 0.2f;
  play(station.jug, number, *jug_);
  jug_->position = size.middle() + Away;
  // A film of 0.1 s still pours for 0.3 s, which makes 0.7 s with both flights.
  const float pourTime = std::max(0.3f, station.jug.length());
  jug_->run(sequence(moveTo(Flight, size.middle() + Above), delay(pourTime),
                     moveTo(Flight, size.middle() + Away), hide()));
}

void Place::steam() {
  for (Cloud& cloud : clouds_) {
    const bool rises = cloud.steam.when == Steam::When::Working ? phase_ == Phase::Working : phase_ != Phase::Free;
    // Particles are touched only on a change, so a cloud for a full place runs on when its food
    // goes from Working to Ready.
    if (std::exchange(cloud.rises, rises) == rises) continue;
    rises ? cloud.particles->restart() : cloud.particles->stop();
  }
}

void Place::keepFresh() {
  if (phase_ == Phase::Ready) left_ = time_;
}

bool Place::tick(float dt) {
  // A length of 0 stops the clock for ready or burnt food, but food cooking with 0 becomes ready
  // on the next tick.
  if (phase_ == Phase::Free || (phase_ != Phase::Working && time_ <= 0)) return false;
  left_ -= dt;
  if (left_ > 0) {
    const auto meaning = phase_ == Phase::Working ? TimeRing::Meaning::Cooking : TimeRing::Meaning::Burning;
    // With 15 of 20 seconds left, the ring is shown at 0.75.
    if (ring_ && phase_ != Phase::Burnt) ring_->show(meaning, left_ / time_);
    return false;
  }
  // Time beyond the end of a phase is dropped: with 0.1 s left and a `dt` of 0.3, the next phase
  // still gets its full length.
  switch (phase_) {
    case Phase::Working: enter(Phase::Ready, burnTime_); break;
    case Phase::Ready: enter(Phase::Burnt, food_->burnt.length()); break;
    default: clear(); break;
  }
  return true;
}
