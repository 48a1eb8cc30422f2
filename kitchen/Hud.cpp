/*
 * Builds the kitchen's top display for a level and updates it on request. Positions are written
 * for one floor size, and shifts worked out from the real floor and window move the display up and
 * its side buttons outward. The buttons are plain sprites: a caller passes in a point in floor
 * coordinates and learns what is there. The level is kept by reference and has to outlive the
 * display.
 */
#include "kitchen/Hud.h"

#include <algorithm>

#include "app/GameState.h"
#include "app/GoalLook.h"
#include "engine/Stage.h"
#include "kitchen/Feedback.h"

namespace {

constexpr float UsualFloor = 1.2f;  // the floor size that the positions here are designed for
constexpr float WideShift = 110;    // a wide window has room at the sides
constexpr float ButtonY = 667;
constexpr float BadgeY = 652;
constexpr float ChosenY = 674;
constexpr Color Edge{0, 112, 21};

// Both x values are those before the shift to the left edge.
struct BoosterRow {
  Booster booster;
  const char* picture;
  float buttonX;
  float badgeX;
};

constexpr BoosterRow Boosters[] = {
    {Booster::Cupcake,      "SF_PA_CandyBtn.png",     40,  60},
    {Booster::MagicHat,     "SF_PA_MagicDish.png",    110, 135},
    {Booster::InstantServe, "SF_PA_InstantServe.png", 180, 205},
};

/// Returns how much farther from the middle the window's edge is on a floor of another size.
float farther(float half, float floorSize) { return half / floorSize - half / UsualFloor; }

}  // namespace

// sideShift() reads floorSize_, which therefore has to be declared, and so initialized, before
// sideShift_.
Hud::Hud(const LevelEntry& level, float floorSize)
    : level_(level), floorSize_(floorSize), sideShift_(sideShift()) {
  // With half a height of 360, a floor size of 1 gives 360 - 300 = 60 upward; a size of 1.2 gives
  // 0.
  position.y = farther(Stage::Middle.y, floorSize);
  pause_ = add<Sprite>("SF_PA_Pause.png", Vec2{985 + sideShift_, ButtonY});
  panel_ = add<Sprite>("SF_PA_Panel.png", Vec2{512, 683});
  const bool timed = level.TimeAvailable;
  panel_->add<Sprite>(timed ? "PA_ClockIcon.png" : "SF_PA_Customer_Icon.png", Vec2{359, 28});
  count_ = panel_->add<Label>(std::to_string(timed ? level.TotalTime : level.TotalCustomer), Vec2{414, 26},
                              TextStyle{.size = 20, .outline = Edge, .outlineWidth = 1});

  Sprite* frame = panel_->add<Sprite>("SF_PA_ProgressBG.png", Vec2{170, 28});
  goal_ = frame->add<Progress>("SF_PA_Progress.png", frame->size.middle());
  panel_->add<Sprite>(lookOf(level.goal()).small, Vec2{170, 28});
  goalText_ = panel_->add<Label>("", Vec2{183, 28}, TextStyle{.size = 15, .outline = Edge, .outlineWidth = 1});
  showGoal(0);
  addCombo();
  addBoosters();
  addChosenBoosters();
}

float Hud::sideShift() const {
  return (game().wide() ? WideShift : 0) + farther(Stage::Middle.x / stage().narrowing, floorSize_);
}

void Hud::keepToSides() {
  // Only the difference is applied, so repeated calls don't add up. If the shift grows from 110 to
  // 130, the pause button moves 20 to the right and the boosters 20 to the left.
  const float change = sideShift() - sideShift_;
  sideShift_ += change;
  pause_->position.x += change;
  for (const BoosterButton& each : boosters_) {
    each.button->position.x -= change;
    each.badge->position.x -= change;
  }
}

void Hud::addCombo() {
  Sprite* frame = panel_->add<Sprite>("SF_PA_Combo_ProgressBG.png", Vec2{240, 4});
  comboBar_ = frame->add<Progress>("SF_PA_Combo_Progress.png", frame->size.middle());
  panel_->add<Sprite>("SF_PA_Btn_Round_Red.png", Vec2{170, 4});
  // Covers the red button, which comes into view as the ring runs down.
  comboRing_ = panel_->add<Progress>("SF_PA_Btn_Round_Green.png", Vec2{170, 4}, Progress::Kind::Ring);
  comboRing_->setPercent(100);
  panel_->add<Sprite>("SF_PA_Combo_UpperParts.png", Vec2{240, 4});
}

void Hud::addBoosters() {
  for (const BoosterRow& row : Boosters) {
    // Each button starts out locked; showBoosters() puts in the real picture once the booster is
    // unlocked.
    Sprite* button = add<Sprite>("SF_PA_LockBtn.png", Vec2{row.buttonX - sideShift_, ButtonY});
    Sprite* badge = add<Sprite>("SF_PA_Btn_Round_Green.png", Vec2{row.badgeX - sideShift_, BadgeY});
    Label* count = badge->add<Label>("", badge->size.middle() + Vec2{-1, 1}, TextStyle{.size = 10});
    boosters_.push_back({row.booster, row.picture, button, badge, count});
  }
  showBoosters();
}

/// Shows the boosters that were chosen before the level.
void Hud::addChosenBoosters() {
  // These icons aren't in boosters_, so keepToSides() leaves them where they are.
  if (game().BurnproofUse) add<Sprite>("VP_Booster_Icon_1.png", Vec2{254, ChosenY});
  if (game().InstantCookUse) add<Sprite>("VP_Booster_Icon_3.png", Vec2{913, ChosenY});
  if (game().DoubleMoneyUse) add<Sprite>("VP_Booster_Icon_4.png", Vec2{852, ChosenY});
}

void Hud::showBoosters() {
  for (const BoosterButton& each : boosters_) {
    each.badge->visible = boosterUnlocked(each.booster);
    if (each.badge->visible) each.button->setPicture(each.picture);
    each.count->setText(std::to_string(boosterCount(each.booster)));
  }
}

const Hud::BoosterButton& Hud::find(Booster booster) const {
  // The result is used unchecked, so `booster` must be one of those in the table above.
  return *std::ranges::find(boosters_, booster, &BoosterButton::booster);
}

void Hud::squashButton(Booster booster) { squash(*find(booster).button); }

void Hud::showGoal(int reached) {
  // Rounds down, so 199 of 200 coins show as 99 percent. The level's goal must not be 0.
  const int percent = reached * 100 / level_.TotalGetCoin;
  goal_->stopActions();
  // Starting from the percentage on display keeps the bar from jumping when a new amount arrives
  // during the animation.
  goal_->run(progressFromTo(0.5f, goal_->percent(), static_cast<float>(percent)));
  goalText_->setText(std::to_string(reached) + "/" + std::to_string(level_.TotalGetCoin));
}

void Hud::showCount(int count) { count_->setText(std::to_string(count)); }

void Hud::showCombo(int dishes, std::function<void()> onEnd) {
  constexpr float Window = 2;
  constexpr float PartOfBar = 20;
  // Three dishes fill the bar to 60 percent, and five fill it completely.
  comboBar_->setPercent(dishes * PartOfBar);
  // Also drops the `onEnd` of the previous dish, so a combo ends only when the latest window runs
  // out.
  comboRing_->stopActions();
  // With no dishes the ring stays where it stopped, and `onEnd` isn't called.
  if (dishes > 0) comboRing_->run(sequence(progressFromTo(Window, 100, 0), call(std::move(onEnd))));
}

std::optional<Booster> Hud::boosterAt(Vec2 point) const {
  for (const BoosterButton& each : boosters_) {
    // Buttons are placed relative to this node, so its position is subtracted first. A locked
    // button counts as no booster, which lets the kitchen try the tap on other things.
    if (boosterUnlocked(each.booster) && each.button->box().contains(point - position)) return each.booster;
  }
  return std::nullopt;
}

// Converts a point on the panel to this node's coordinates, then to the floor's.
Vec2 Hud::goalPlace() const { return position + panel_->toParent()({80, 28}); }

Vec2 Hud::rulePlace() const { return position + Vec2{798, 678}; }
