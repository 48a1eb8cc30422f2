/*
 * Shows a popup with two ways out: OK leaves the level for the level list that it belongs to, and
 * the close button only removes the popup.
 */
#include "attic/Lose_Life_Popup.h"

#include "app/Doors.h"
#include "app/GameState.h"
#include "attic/LevelScreen_Chicken_View.h"
#include "engine/Stage.h"

namespace {

constexpr int LastLevelOnMap = 30;
constexpr float FadeTime = 0.5f;

}  // namespace

Lose_Life_Popup::Lose_Life_Popup() : Popup({.size = 1.3f}) {
  popIn(content().add<Sprite>("Lose_Life_Popup.png", Vec2{517, 435}), {.in = 0.05f, .out = 0.25f});
  auto* ok = popIn(content().add<Button>("Lose_Life_OKButton.png", Vec2{517, 307}), {.in = 0.15f, .out = 0.15f});
  // ReplaceLevel is static, so the callback after the bounce needs no pointer to the popup.
  ok->action = [ok] { bounce(ok, ReplaceLevel); };
  popIn(content().add<Button>("Setting_Close.png", Vec2{732, 592}, [this] { CloseMethod(); }),
        {.in = 0.25f, .out = 0.05f});
}

void Lose_Life_Popup::ReplaceLevel() {
  // Level 30 still returns to the main map; 31 is the first to open the other list.
  if (game().SelectedLevel > LastLevelOnMap) {
    stage().replace(std::make_unique<LevelScreen_Chicken_View>(), FadeTime);
  } else {
    stage().replace(doors().MainLevelScreen(), FadeTime);
  }
}

void Lose_Life_Popup::CloseMethod() {
  lockFor(0.15f);
  leave(0.25f);
}
