#include "kitchen/Machine.h"

#include "engine/Audio.h"
#include "kitchen/Gestures.h"
#include "kitchen/RackSlot.h"

namespace {

constexpr float WalkTime = 0.3f;  // of a kettle from place to place
constexpr float StreamFrame = 0.1f;

}  // namespace

RackSlot* Machine::freeSlot() const {
  for (RackSlot* slot : slots_) {
    if (slot->visible && slot->takes(part_)) return slot;
  }
  return nullptr;
}

FillerMachine::FillerMachine(const Filler& filler, std::vector<RackSlot*> slots)
    : Machine(filler.part, std::move(slots)), filler(filler) {
  position = filler.place;
  size = add<Sprite>(filler.machine)->size;
  children().front()->position = size.middle();
  if (!filler.inside.empty()) {
    inside_ = add<Sprite>(filler.inside, size.middle());
    inside_->visible = false;
  }
  ring_ = add<TimeRing>(size.middle() + filler.ring);
}

void FillerMachine::wake(float time) {
  if (busy_ || !visible || !freeSlot()) return;
  busy_ = true;
  time_ = left_ = time;
  ring_->show(TimeRing::Means::Cooking, 1);
  if (inside_) inside_->visible = true;
  if (filler.serves == Filler::Serves::Plates) audio().playEffect("vada put in fry.wav");
}

bool FillerMachine::tick(float dt) {
  if (!busy_) return false;
  left_ -= dt;
  if (left_ > 0) {
    ring_->show(TimeRing::Means::Cooking, left_ / time_);
    return false;
  }
  serveUp();
  return true;
}

void FillerMachine::serveUp() {
  busy_ = false;
  ring_->hide();
  if (inside_) inside_->visible = false;
  pop(*this);
  audio().playEffect("served.wav");
  while (RackSlot* slot = freeSlot()) {
    slot->put(part_);
    pop(*slot, slot->rest());
    if (filler.fills == Filler::Fills::First) break;
  }
}

KettleMachine::KettleMachine(const Kettle& kettle, std::vector<RackSlot*> slots)
    : Machine(kettle.part, std::move(slots)), kettle_(kettle) {
  z = 2;
  pot_ = add<Sprite>(kettle.standing, kettle.place);
  stream_ = pot_->add<Sprite>(kettle.stream.front(), pot_->size.middle() + kettle.streamPlace);
  stream_->run(forever(frames(kettle.stream, StreamFrame)));
  stream_->visible = false;
  ring_ = pot_->add<TimeRing>(pot_->size.middle() + kettle.ring);
}

void KettleMachine::wake(float time) {
  time_ = time;
  if (phase_ == Phase::Asleep) phase_ = Phase::Waiting;
}

void KettleMachine::walkTo(Vec2 place) {
  pot_->stopActions();
  pot_->run(moveTo(WalkTime, place));
  left_ = WalkTime;
}

bool KettleMachine::tick(float dt) {
  if (phase_ == Phase::Asleep) return false;
  left_ -= dt;
  if (phase_ == Phase::Pouring) ring_->show(TimeRing::Means::Cooking, std::max(0.0f, time_ > 0 ? left_ / time_ : 0));
  if (left_ > 0) return false;
  if (phase_ == Phase::Walking) {
    phase_ = Phase::Pouring;
    left_ = time_;
    stream_->visible = true;
    cup_->rise(part_, time_);
    audio().playEffect("TeaFillSound.wav");
    return false;
  }
  const bool filled = phase_ == Phase::Pouring;
  if (filled) {
    cup_->put(part_);
    audio().playEffect("served.wav");
  }
  stream_->visible = false;
  ring_->hide();
  cup_ = freeSlot();
  phase_ = cup_ ? Phase::Walking : Phase::Waiting;
  pot_->setPicture(cup_ ? kettle_.pouring : kettle_.standing);
  walkTo(cup_ ? kettle_.pours[cup_->number - 1] : kettle_.place);
  return filled;
}
