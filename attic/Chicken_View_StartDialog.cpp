#include "attic/Chicken_View_StartDialog.h"

#include "app/Doors.h"
#include "app/LevelData.h"
#include "engine/Label.h"
#include "engine/Stage.h"

Chicken_View_StartDialog::Chicken_View_StartDialog(DialogBelow& below, LevelTier start)
    : LevelStartDialog(below, start) {
  const int withCap = capTier(start.level);
  Sprite& star = *stars()[withCap - 1];
  for (const auto& icon : star.children()) icon->remove();
  star.setPicture(isWon(start.level, withCap) ? "LevelStart_Cap_1.png" : "LevelStart_Cap_2.png");
  for (BoosterSlot* slot : slots()) {
    if (slot->look().booster == Booster::InstantCook) {
      dynamic_cast<Button&>(slot->button()).setPicture("LevelStart_Booster_Clock.png");
    }
  }
  if (levelEntry(start.level, start.tier).TimeAvailable) addClock();
  every(0, &Chicken_View_StartDialog::keepBoosters);
}

/// Beside the rule, or in its place if there is none.
void Chicken_View_StartDialog::addClock() {
  const LevelEntry& level = levelEntry(start().level, start().tier);
  const bool hasRule = level.UseBurn || level.UseDustbin;
  Sprite* clock = content().add<Sprite>("PA_ClockIcon.png", hasRule ? Vec2{656, 397} : Vec2{640, 400});
  if (hasRule) return;
  clock->scale = {1.5f, 1.5f};
  content().add<Label>("Use Timer", Vec2{640, 446}, TextStyle{.size = 23, .color = Orange});
}

void Chicken_View_StartDialog::keepBoosters() {
  for (BoosterSlot* slot : slots()) {
    if (slot->on()) dynamic_cast<Button&>(slot->button()).enabled = false;
  }
}

void Chicken_View_StartDialog::ReplacePlayArea() { stage().replace(doors().kitchens[3](), 0.5f); }
