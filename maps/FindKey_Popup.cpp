#include "maps/FindKey_Popup.h"

#include "app/WorldSet.h"
#include "engine/Audio.h"
#include "engine/Label.h"
#include "engine/Settings.h"

FindKey_Popup::FindKey_Popup(int tile, std::function<void()> find) : Popup({.size = 1.4f}) {
  constexpr int CapsInWorld = 30;
  audio().playEffect("2_tip_open.wav");
  const int found = settings().getInt(SecondWorldSet.totalCaps);
  const std::string caps = std::to_string(found) + "/" + std::to_string(CapsInWorld * (tile - 1));
  const auto add = [this](auto* piece, float in, float out) {
    popIn(piece, {.in = in, .out = out, .outScales = {1.2f, 1}});  // bounces on closing instead of shrinking away
  };
  add(content().add<Sprite>("FK_Popup_" + std::to_string(tile) + ".png", Vec2{510, 399}), 0.1f, 0.3f);
  add(content().add<Button>("FK_Find_Btn.png", Vec2{510, 256}, std::move(find)), 0.15f, 0.25f);
  add(content().add<Label>(caps, Vec2{586, 316}, TextStyle{.size = 40, .color = {160, 17, 30}}), 0.2f, 0.2f);
  add(content().add<Button>("Setting_Close.png", Vec2{706, 534}, [this] { close(); }), 0.4f, 0.1f);
}
