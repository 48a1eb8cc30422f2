#include "kitchen/Guide.h"

#include <algorithm>

#include "app/Doors.h"
#include "engine/Audio.h"
#include "engine/Settings.h"
#include "engine/Stage.h"
#include "kitchen/Kitchen.h"

namespace {

constexpr float SpotSize = 1.6f;
constexpr float HandSize = 1.6f;
constexpr float CardY = 434;
constexpr float CardLoweredY = 300;  // over the counter, so that the customers can be seen
constexpr float NextCardAfter = 1;

/// Uses a smaller font for longer texts, so that they fit on the card.
TextStyle cardText(const std::string& text) {
  const float size = text.size() <= 34 ? 31 : text.size() <= 45 ? 25 : 20;
  return {.size = size, .color = {231, 112, 63}, .box = {250, 132}};
}

}  // namespace

Guide::Guide(Kitchen& kitchen, Node& floor)
    : kitchen_(kitchen), floor_(floor), veil_(floor.add<Spotlight>()), hand_(floor.add<PointingHand>(HandSize)) {
  veil_->z = 10;
  hand_->z = 11;  // in front of the card
  veil_->visible = hand_->visible = false;
}

void Guide::begin() {
  const Lesson* lesson = pendingLesson();
  if (!lesson || !fits(*lesson)) return;
  lesson_ = lesson;
  step_ = 0;
  if (lesson->welcome.empty()) {
    goTo(0);
  } else {
    openCard(lesson->welcome, inFirstLesson() ? CardY : CardLoweredY);
    showPrompt();
  }
}

/// Returns the lesson that the tutorial key asks for, or null if there is none.
const Lesson* Guide::pendingLesson() const {
  const KitchenTable& table = kitchen_.table();
  const auto found = std::ranges::find(table.lessons, settings().getInt(table.tutorialKey), &Lesson::step);
  return found == table.lessons.end() ? nullptr : &*found;
}

/// Returns true if the player can complete `lesson` now. A lesson on a topping needs the orders of its own level.
bool Guide::fits(const Lesson& lesson) const {
  const LessonStep& first = lesson.taps.front();
  if (first.booster != Booster{}) return first.gift || boosterCount(first.booster) > 0;
  if (!lesson.welcome.empty()) return true;
  const auto unlock = std::ranges::find(kitchen_.table().unlocks, lesson.step, &Unlock::lesson);
  return unlock != kitchen_.table().unlocks.end() && unlock->level == game().SelectedLevel &&
         game().SelectedSubLevel == 1;
}

void Guide::openCard(const std::string& text, float y) {
  closeCard();
  card_ = floor_.add<Sprite>("PA_Instruction_Popup.png", Vec2{Stage::Middle.x, y});
  card_->z = 10;
  card_->add<Label>(text, Vec2{387, 105}, cardText(text));
}

void Guide::closeCard() {
  if (card_) card_->remove();
  card_ = nullptr;
}

/// Darkens the kitchen behind the card, which then waits for a tap anywhere.
void Guide::showPrompt() {
  dark_ = floor_.add<Sprite>("BlackBG_2.png", Stage::Middle);
  dark_->opacity = 180;
  dark_->scale = kitchen_.veilSize();
  prompt_ = floor_.add<Label>("Tap to continue", Vec2{Stage::Middle.x, 110},
                              TextStyle{.size = 35, .outline = {0, 112, 21}, .outlineWidth = 2});
  prompt_->run(forever(sequence(scaleTo(0.5f, 0.9f), scaleTo(0.5f, 1))));
  dark_->z = 9;
  prompt_->z = 10;
}

const Node* Guide::target() const {
  if (!running() || waits() || !veil_->visible) return nullptr;
  const LessonStep& step = lesson_->taps[step_];
  return step.booster != Booster{} ? &kitchen_.hud().button(step.booster) : kitchen_.stations().find(step.thing);
}

/// Shows a step of the lesson. Later cards open with a delay, so that the player can see what the last tap did.
void Guide::goTo(size_t step) {
  step_ = step;
  const std::string& text = lesson_->taps[step].text;
  if (text.empty()) {
    point();
  } else if (step == 0) {
    openCard(text, CardLoweredY);
    point();
  } else {
    veil_->visible = hand_->visible = false;
    kitchen_.callAfter(NextCardAfter, [this, &text] {
      if (!running()) return;
      openCard(text, CardLoweredY);
      point();
    });
  }
}

void Guide::point() {
  veil_->visible = true;
  const Vec2 place = kitchen_.onFloor(*target());
  const bool button = lesson_->taps[step_].booster != Booster{};
  veil_->shineAt(place, SpotSize);
  hand_->pointAt(place, button ? PointingHand::From::Beside : PointingHand::From::Above);
}

void Guide::tap(Vec2 point) {
  if (waits()) {
    audio().playEffect("Common_Tap.wav");
    dark_->remove();
    prompt_->remove();
    prompt_ = nullptr;
    closeCard();
    if (lesson_->taps.front().gift) {
      kitchen_.adopt(doors().BoosterIntroduction(*this, lesson_->taps.front().booster));
      return;
    }
    goTo(0);
    if (inFirstLesson()) kitchen_.letCustomersIn();
    return;
  }
  if (!target()) return;
  const LessonStep& step = lesson_->taps[step_];
  const bool last = step_ + 1 == lesson_->taps.size();
  if (!step.exitStation.empty() && kitchen_.stations().tap(point, step.exitStation)) {
    finish(step.exitDone);
  } else if (!step.thing.empty() && kitchen_.stations().tap(point, step.thing)) {
    closeCard();
    last ? finish(lesson_->done) : goTo(step_ + 1);
  }
}

void Guide::used(Booster booster) {
  const Lesson* pending = pendingLesson();
  const bool learned = pending && pending->taps.front().booster == booster;
  if (running()) {
    finish(learned ? lesson_->done : lesson_->step);
  } else if (learned) {  // using another booster ended its lesson early
    store(pending->done);
  }
}

void Guide::finish(int done) {
  const std::string& lastHint = lesson_->lastHint;
  closeCard();
  veil_->visible = hand_->visible = false;
  if (!lastHint.empty()) {
    hinted_ = kitchen_.stations().find(lastHint);
    hand_->pointAt(kitchen_.onFloor(*hinted_), PointingHand::From::Above);
  }
  kitchen_.customers().lessonEnds();
  lesson_ = nullptr;
  store(done);
}

void Guide::store(int step) {
  settings().setInt(kitchen_.table().tutorialKey, step);
  settings().flush();
}

void Guide::tapped(Vec2 point) {
  if (!hinted_ || !hinted_->box().contains(point)) return;
  hinted_ = nullptr;
  hand_->visible = running();
}

int Guide::seatOf(int customer) const {
  if (!running()) return 0;
  if (customer == 1) return 3;
  return customer == 2 && inFirstLesson() ? 2 : 0;
}
