/*
 * Lets the automatic player play, but disturbs it with random mistakes. In each frame, play first
 * waits out the last distraction, then ends a pause if there is one, then gives each mistake in
 * the table its chance, and passes the frame on only if none happens.
 */
#include "tests/ClumsyPlayer.h"

#include <array>

#include "engine/Engine.h"
#include "engine/Stage.h"
#include "tests/Search.h"

namespace {

constexpr float Moment = 1;  // seconds between two attempts to end a pause

// The collection must not be empty, and it must outlive the result, which refers to an element in
// it.
const auto& anyOf(const auto& things) { return things[randomInt(0, static_cast<int>(things.size()) - 1)]; }

/// Taps a node if it exists and is visible.
void tapOn(const Node* thing) {
  if (thing && thing->visible) AutoPlayer::tap(thing->middleOnStage());
}

void tapAnywhere(Kitchen&) { AutoPlayer::tap({randomReal(0, Stage::Width), randomReal(0, Stage::Height)}); }

/// Takes any topping or raw food, whether or not it is needed.
void takeAnything(Kitchen& kitchen) { tapOn(kitchen.stations().source(anyOf(kitchen.table().sources).part)); }

void tapAnyPlace(Kitchen& kitchen) { tapOn(anyOf(kitchen.stations().places())); }

void useAnyBooster(Kitchen& kitchen) {
  constexpr std::array Buttons{Booster::InstantServe, Booster::MagicHat, Booster::Cupcake};
  tapOn(&kitchen.hud().button(anyOf(Buttons)));
}

void pauseGame(Kitchen& kitchen) { tapOn(find(kitchen.hud(), "SF_PA_Pause.png")); }

void lookAway(Kitchen&) {}

constexpr Mistake Beginners[] = {
    {.every = 30, .takes = 1.35f, .happens = tapAnywhere},
    {.every = 60, .takes = 1.35f, .happens = takeAnything},
};
constexpr Mistake All[] = {
    {.every = 15,  .takes = 0.3f,  .happens = tapAnywhere},
    {.every = 20,  .takes = 0.3f,  .happens = takeAnything},
    {.every = 20,  .takes = 0.1f,  .happens = tapAnyPlace},
    {.every = 60,  .takes = 0.1f,  .happens = useAnyBooster},
    {.every = 90,  .takes = 5,     .happens = pauseGame},
    {.every = 300, .takes = 80,    .happens = lookAway},
};

}  // namespace

const std::span<const Mistake> BeginnersMistakes = Beginners;
const std::span<const Mistake> AllMistakes = All;

void ClumsyPlayer::play(Kitchen& kitchen, float dt) {
  distracted_ -= dt;
  // The automatic player isn't advanced here either, so its own waiting time stands still
  // meanwhile.
  if (distracted_ > 0 || !stage().inputOn) return;
  if (kitchen.paused()) {
    // The automatic player does nothing in a paused kitchen, so the pause has to be ended here.
    distracted_ = Moment;
    tapOn(find(kitchen, "PauseScreen_Continue.png"));
    return;
  }
  for (const Mistake& mistake : mistakes_) {
    // The chance per frame is dt / every: at 60 frames a second and every = 30, it is 1 in 1800,
    // or about once in 30 seconds of undisturbed play at any frame rate.
    if (randomReal(0, mistake.every) >= dt) continue;
    distracted_ = mistake.takes;
    mistake.happens(kitchen);
    return;
  }
  player_.play(kitchen, dt);
}
