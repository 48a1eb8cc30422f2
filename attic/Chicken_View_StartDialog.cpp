/*
 * Adapts the common level-start dialog to one level screen, mostly in the constructor: the base
 * class builds the stars and booster slots, and their pictures are then exchanged. A repeated
 * check locks boosters once they are chosen.
 */
#include "attic/Chicken_View_StartDialog.h"

#include "app/Doors.h"
#include "app/LevelData.h"
#include "engine/Audio.h"
#include "engine/Stage.h"

namespace {

constexpr Color Green{28, 96, 24};
const DialogLook Words{
    .word = {.size = 23, .color = Green},
    .number = {.size = 32, .outline = {0, 112, 21}, .outlineWidth = 2},
    .clockIsRule = true,
};

}  // namespace

Chicken_View_StartDialog::Chicken_View_StartDialog(DialogHost& host, LevelTier start)
    : LevelStartDialog(host, start, Words) {
  audio().playEffect("PopupOpenSound.wav");
  const int withCap = capTier(start.level);
  // Tiers count from 1 and the stars from 0, so capTier must not return 0 here.
  Sprite& star = *stars()[withCap - 1];
  for (const auto& icon : star.children()) icon->remove();
  star.setPicture(isWon(start.level, withCap) ? "LevelStart_Cap_1.png" : "LevelStart_Cap_2.png");
  for (BoosterSlot* slot : slots()) {
    if (slot->look().booster == Booster::InstantCook) {
      // The cast to a reference throws if a slot has another kind of button.
      dynamic_cast<Button&>(slot->button()).setPicture("LevelStart_Booster_Clock.png");
    }
  }
  const LevelEntry& level = levelEntry(start.level, start.tier);
  // A time limit that isn't the rule itself is shown beside it.
  if (level.TimeAvailable && (level.UseBurn || level.UseDustbin)) {
    content().add<Sprite>("PA_ClockIcon.png", Vec2{656, 397});
  }
  every(0, &Chicken_View_StartDialog::keepBoosters);
}

void Chicken_View_StartDialog::keepBoosters() {
  for (BoosterSlot* slot : slots()) {
    if (slot->on()) dynamic_cast<Button&>(slot->button()).enabled = false;
  }
}

// Index 3 is the same world as in LevelScreen_Chicken_View, which opens this dialog.
void Chicken_View_StartDialog::ReplacePlayArea() { stage().replace(doors().kitchens[3](), 0.5f); }
