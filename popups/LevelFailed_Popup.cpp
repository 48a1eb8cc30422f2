/*
 * Shows a lost level's progress towards its goal and has a single way out, the button to the level
 * map. The constructor first notes which level and tier were lost, then adds the board and finally
 * the progress. The pieces don't pop out again, because the stage is replaced as soon as the
 * button has bounced.
 */
#include "popups/LevelFailed_Popup.h"

#include <string>

#include "app/Doors.h"
#include "app/GameState.h"
#include "app/GoalLook.h"
#include "engine/Audio.h"
#include "engine/Label.h"
#include "engine/Progress.h"
#include "engine/Stage.h"

namespace {

constexpr float Middle = Stage::Middle.x;

// Picks the counter that belongs to the goal. Goals other than thumbs and dishes are measured in
// coins.
int reached(Goal goal) {
  switch (goal) {
    case Goal::Thumbs: return game().CurrentViewSmiley;
    case Goal::Dishes: return game().CurrentViewDish;
    default:           return game().CurrentViewCoin;
  }
}

}  // namespace

LevelFailed_Popup::LevelFailed_Popup() : Popup({.size = 1.3f, .shift = {0, -30}, .veil = 160}) {
  audio().stopEffects();
  // Both numbers are needed to identify the lost level, and they are stored in game(), which
  // outlives this popup.
  game().tryAgainLvl = game().SelectedLevel;
  game().tryAgainLvl2 = game().SelectedSubLevel;

  popIn(content().add<Sprite>("SF_Challenge_Failed_Popup.png", Vec2{Middle, 457}), {.in = 0.05f});
  again_ = content().add<Button>("SF_Challenge_Failed_TryAgain.png", Vec2{Middle, 360}, [this] { ContinueMethod(); });
  popIn(again_, {.in = 0.1f});
  const TextStyle title{.size = 30, .outline = {0, 0, 0}, .outlineWidth = 1};
  const TextStyle plain{.size = 25, .color = Orange};
  popIn(content().add<Label>("Level Failed", Vec2{Middle, 596}, title), {.in = 0.2f});
  popIn(content().add<Label>("Challenge", Vec2{Middle, 520}, plain), {.in = 0.25f});
  addProgress();
}

void LevelFailed_Popup::addProgress() {
  const LevelEntry& level = levelEntry(game().SelectedLevel, game().SelectedSubLevel);
  const int count = reached(level.goal());
  auto* frame = popIn(content().add<Sprite>("SF_Challenge_Failed_ProgressBG.png", Vec2{Middle, 470}), {.in = 0.3f});
  auto* bar = frame->add<Progress>("SF_Challenge_Failed_Progress.png", frame->size.middle());
  // The division is done in whole numbers before the conversion: 7 of 30 gives 700 / 30 = 23
  // percent. Multiplying first matters, since 7 / 30 alone would be 0. TotalGetCoin must not be 0.
  bar->setPercent(static_cast<float>(count * 100 / level.TotalGetCoin));
  auto* icon = content().add<Sprite>(lookOf(level.goal()).large, Vec2{397, 467});
  // Has to be set before popIn(), which takes the current scale as the size to grow to.
  icon->scale = {0.65f, 0.65f};
  popIn(icon, {.in = 0.3f});
  popIn(content().add<Label>(std::to_string(count) + "/" + std::to_string(level.TotalGetCoin), Vec2{Middle, 440},
                             TextStyle{.size = 25, .color = {28, 96, 24}}),
        {.in = 0.35f});
}

void LevelFailed_Popup::ContinueMethod() {
  lock();
  bounce(again_, [] { stage().replace(levelMap()); });
}
