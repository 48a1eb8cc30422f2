/*
 * Asks a question with two buttons that bounce before they act: yes ends the stage, no removes the
 * popup. The parts aren't registered with popIn(), so they appear at full size and vanish at once.
 */
#include "popups/Quit_Game_Popup.h"

#include "engine/Audio.h"
#include "engine/Label.h"
#include "engine/Stage.h"

Quit_Game_Popup::Quit_Game_Popup() : Popup({}) {
  audio().playEffect("2_tip_open.mp3");
  content().add<Sprite>("QuitGame_Popup.png", Vec2{505, 383});
  content().add<Label>("Are you sure you want\nto quit the game?", Vec2{503, 424},
                       TextStyle{.size = 32, .color = Orange});
  yes_ = content().add<Button>("QuitGame_Yes.png", Vec2{420, 295}, [this] { YesAction(); });
  no_ = content().add<Button>("QuitGame_NO.png", Vec2{600, 295}, [this] { NoAction(); });
}

void Quit_Game_Popup::YesAction() {
  bounce(yes_, [] { stage().end(); });
}

void Quit_Game_Popup::NoAction() {
  bounce(no_, [this] { remove(); });
}
