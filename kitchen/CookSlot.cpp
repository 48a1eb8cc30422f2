/*
 * Takes food through its phases: put() starts Cooking, tick() moves it on to Ready and then Burnt,
 * and clear() frees the slot from any phase. enter() sets the clock and picture for each phase
 * with food, while the callers look after the ring and steam.
 */
#include "kitchen/CookSlot.h"

#include "kitchen/Gestures.h"

CookSlot::CookSlot(const CookBank& bank, int number) : bank(bank), number(number), rest_(bank.spots[number - 1].size) {
  const Spot& spot = bank.spots[number - 1];
  position = spot.place;
  scale = {rest_, rest_};
  const std::string& food = bank.recipes.front().rawPicture;
  size = picture(bank.pan.empty() ? food : numbered(bank.pan, number))->size;
  const Vec2 middle = size.middle();
  if (!bank.pan.empty()) add<Sprite>(numbered(bank.pan, number), middle);
  if (!bank.simmer.empty()) add<Particles>(bank.simmer, middle);
  food_ = add<Sprite>(food, middle + bank.food);
  food_->visible = false;
  if (!bank.steam.empty()) {
    steam_ = add<Particles>(bank.steam, middle);
    steam_->keep();
    steam_->stop();
  }
  ring_ = add<TimeRing>(middle + bank.ring);
}

void CookSlot::put(const Recipe& recipe, float cookTime, float burnTime) {
  // Only the address is kept, and tick() reads later pictures from it, so the recipe must outlive
  // its stay here.
  recipe_ = &recipe;
  burnTime_ = burnTime;
  enter(Phase::Cooking, cookTime, recipe.rawPicture);
  ring_->show(TimeRing::Means::Cooking, 1);
  if (steam_) steam_->restart();
  // Must come after enter(), which stops the food's actions and resets its scale.
  if (bank.hops) hop();
}

void CookSlot::clear() {
  phase_ = Phase::Free;
  recipe_ = nullptr;
  food_->stopActions();
  food_->visible = false;
  ring_->hide();
  if (steam_) steam_->stop();
}

void CookSlot::enter(Phase phase, float time, const std::string& picture) {
  phase_ = phase;
  time_ = left_ = time;
  food_->stopActions();
  food_->scale = {1, 1};
  food_->position = size.middle() + bank.food;
  food_->visible = true;
  food_->setPicture(picture);
}

/// Drops the food in and lets it sizzle until it is ready.
void CookSlot::hop() {
  food_->scale = {0, 0};
  ActionPtr sizzle = forever(jumpBy(1, {}, 2));
  food_->run(sequence(scaleTo(0.05f, Vec2{0.7f, 1}), scaleTo(0.05f, 1), jumpBy(0.3f, {}, 50), std::move(sizzle)));
}

void CookSlot::keepFresh() {
  if (phase_ == Phase::Ready) left_ = time_;
}

bool CookSlot::tick(float dt) {
  if (phase_ == Phase::Free || phase_ == Phase::Burnt) return false;
  // Food that never burns stays Ready, and the division by time_ below is never reached with 0.
  if (phase_ == Phase::Ready && time_ <= 0) return false;
  left_ -= dt;
  if (left_ > 0) {
    // With 2 of 8 seconds left, the ring shows 0.25.
    ring_->show(phase_ == Phase::Cooking ? TimeRing::Means::Cooking : TimeRing::Means::Burning, left_ / time_);
    return false;
  }
  if (phase_ == Phase::Cooking) {
    // The new phase starts with its full time, so even a very long frame changes only one phase.
    enter(Phase::Ready, burnTime_, recipe_->readyPicture);
    if (burnTime_ <= 0) ring_->hide();
  } else {
    enter(Phase::Burnt, 0, recipe_->burntPicture);
    ring_->hide();
  }
  return true;
}
