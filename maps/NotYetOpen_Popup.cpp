/*
 * Shows a message board and lays a full-screen tap target over it.
 */
#include "maps/NotYetOpen_Popup.h"

#include "engine/Label.h"
#include "engine/Stage.h"

NotYetOpen_Popup::NotYetOpen_Popup() : Popup({}) {
  Sprite* board = content().add<Sprite>("PA_Instruction_Popup.png", Stage::Middle);
  board->add<Label>("This kitchen isn't open yet.", Vec2{387, 105},
                    TextStyle{.size = 28, .color = Orange, .box = {264, 140}});
  pops(board, {.in = 0.05f, .out = 0});
  Button* anywhere = content().add<Button>("BlackBG_2.png", Stage::Middle, [this] { leave(0.3f); });
  // Hides the picture but leaves the button able to take the closing tap.
  anywhere->opacity = 0;
}
