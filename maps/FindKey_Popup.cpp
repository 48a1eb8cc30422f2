#include "maps/FindKey_Popup.h"

#include "app/Progress.h"
#include "engine/Audio.h"
#include "engine/Label.h"
#include "engine/Settings.h"

FindKey_Popup::FindKey_Popup(int tile, std::function<void()> find) : Popup({.size = 1.4f}) {
  audio().playEffect("2_tip_open.wav");
  constexpr int CapsInWorld = 30;
  const std::string caps = std::to_string(settings().getInt(SecondWorldSet.totalCaps)) + "/" + std::to_string(CapsInWorld * (tile - 1));
  const std::vector<float> bounce{1.2f, 1};
  pops(content().add<Sprite>("FK_Popup_" + std::to_string(tile) + ".png", Vec2{510, 399}), {.in = 0.1f, .out = 0.3f, .shrinks = bounce});
  pops(content().add<Button>("FK_Find_Btn.png", Vec2{510, 256}, std::move(find)), {.in = 0.15f, .out = 0.25f, .shrinks = bounce});
  pops(content().add<Label>(caps, Vec2{586, 316}, TextStyle{.size = 40, .color = {160, 17, 30}}), {.in = 0.2f, .out = 0.2f, .shrinks = bounce});
  pops(content().add<Button>("Setting_Close.png", Vec2{706, 534}, [this] { leave(0.5f); }), {.in = 0.4f, .out = 0.1f, .shrinks = bounce});
}
