/*
 * Adds a continue and a map button to the sound board. Continuing, closing and the back key all
 * end in CloseMethod(), which gives control back to the kitchen.
 */
#include "popups/Pause_Screen_Popup.h"

#include "app/Doors.h"
#include "engine/Audio.h"
#include "engine/Stage.h"
#include "popups/KitchenHost.h"

Pause_Screen_Popup::Pause_Screen_Popup(KitchenHost& kitchen)
    : SoundPopup({.size = 1.3f}, {.picture = "PauseScreen_Popup.png", .y = 435, .closeY = 555}), kitchen_(kitchen) {
  auto* continueButton =
      popIn(content().add<Button>("PauseScreen_Continue.png", Vec2{612, 321}), {.in = 0.3f, .out = 0.15f});
  // Set after creation because the action needs the pointer to its own button for the bounce.
  continueButton->action = [this, continueButton] { bounce(continueButton, [this] { CloseMethod(); }); };
  back_ = popIn(content().add<Button>("PauseScreen_BacktoMap.png", Vec2{408, 321}, [this] { BacktoMapMethod(); }),
                {.in = 0.35f, .out = 0.1f});
}

void Pause_Screen_Popup::CloseMethod() {
  lockFor(0.45f);
  // The kitchen resumes when the pieces have had time to pop out, not at the tap.
  leave(0.5f, [this] { kitchen_.ResumeView(); });
}

void Pause_Screen_Popup::BacktoMapMethod() {
  lock();
  audio().stopEffects();  // the kitchen only paused them, and nothing would resume them
  bounce(back_, [] { stage().replace(levelMap(), 0.5f); });
}
