#include "kitchen/Guide.h"

#include <algorithm>

#include "engine/Settings.h"
#include "engine/Stage.h"
#include "kitchen/Kitchen.h"

namespace {

constexpr float SpotSize = 1.6f;
constexpr float HandSize = 1.6f;
constexpr float CardY = 434;
constexpr float CardLoweredY = 300;  // over the counter, once there are customers to be seen

TextStyle cardText(float size) { return {.size = size, .color = {231, 112, 63}, .box = {250, 132}}; }

}  // namespace

Guide::Guide(Kitchen& kitchen, Node& floor)
    : kitchen_(kitchen), floor_(floor), veil_(floor.add<Spotlight>()), hand_(floor.add<PointingHand>(HandSize)) {
  veil_->z = hand_->z = 10;
  veil_->visible = hand_->visible = false;
}

void Guide::begin() {
  const KitchenTable& table = kitchen_.table();
  if (table.tutorialKey.empty()) return;
  const auto lesson = std::ranges::find(table.lessons, settings().getInt(table.tutorialKey), &Lesson::step);
  if (lesson == table.lessons.end()) return;
  lesson_ = &*lesson;
  step_ = 0;
  if (lesson->texts.empty()) {
    goTo(0);
  } else {
    openCard();
  }
}

void Guide::openCard() {
  dark_ = floor_.add<Sprite>("BlackBG_2.png", Stage::Middle);
  dark_->opacity = 180;
  card_ = floor_.add<Sprite>("PA_Instruction_Popup.png", Vec2{Stage::Middle.x, CardY});
  text_ = card_->add<Label>(lesson_->texts.front(), Vec2{387, 105}, cardText(31));
  more_ = floor_.add<Label>("Tap To Continue", Vec2{Stage::Middle.x, 110},
                            TextStyle{.size = 35, .outline = {0, 112, 21}, .outlineWidth = 2});
  more_->run(forever(sequence(scaleTo(0.5f, 0.9f), scaleTo(0.5f, 1))));
  dark_->z = card_->z = more_->z = 10;
}

void Guide::closeCard() {
  card_->remove();
  card_ = nullptr;
}

const Node* Guide::target() const {
  return running() && !more_ ? kitchen_.stations().find(lesson_->taps[step_].tap) : nullptr;
}

void Guide::goTo(size_t step) {
  step_ = step;
  const Vec2 place = kitchen_.onFloor(*target());
  veil_->shineAt(place, SpotSize);
  hand_->pointAt(place, PointingHand::From::Above);
}

void Guide::tap(Vec2 point) {
  if (more_) {
    dark_->remove();
    more_->remove();
    more_ = nullptr;
    text_->remove();
    card_->add<Label>(lesson_->texts.back(), Vec2{387, 105}, cardText(25));
    card_->position.y = CardLoweredY;
    goTo(0);
    kitchen_.letCustomersIn();
    return;
  }
  const LessonStep& step = lesson_->taps[step_];
  const bool last = step_ + 1 == lesson_->taps.size();
  if (!step.orServe.empty() && kitchen_.stations().tap({TapRow::Verb::Serve, step.orServe}, point)) {
    finish(step.orDone);
  } else if (kitchen_.stations().tap(step.tap, point)) {
    if (card_) closeCard();
    last ? finish(lesson_->done) : goTo(step_ + 1);
  }
}

void Guide::finish(int done) {
  lesson_ = nullptr;
  veil_->visible = hand_->visible = false;
  settings().setInt(kitchen_.table().tutorialKey, done);
  settings().flush();
}

int Guide::seatOf(int customer) const {
  if (!running()) return 0;
  if (customer == 1) return 3;
  return customer == 2 && welcomes() ? 2 : 0;
}
