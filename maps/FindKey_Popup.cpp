/*
 * Builds the dialog of a locked world from separate pieces, each with its own timing. The find
 * button runs only the given callback, so closing the popup or leaving the map is up to that.
 */
#include "maps/FindKey_Popup.h"

#include "app/WorldSet.h"
#include "engine/Audio.h"
#include "engine/Label.h"
#include "engine/Settings.h"

FindKey_Popup::FindKey_Popup(int tile, std::function<void()> find) : Popup({.size = 1.4f}) {
  constexpr int CapsInWorld = 30;
  audio().playEffect("2_tip_open.wav");
  const int found = settings().getInt(SecondWorldSet.totalCaps);
  // Each world before this one adds 30 caps: tile 2 needs 30 and tile 4 needs 90. The count found
  // is for the whole set.
  const std::string caps = std::to_string(found) + "/" + std::to_string(CapsInWorld * (tile - 1));
  // The pieces bounce on closing instead of shrinking away.
  const auto pop = [](float in, float out) { return Pop{.in = in, .out = out, .outScales = {1.2f, 1}}; };
  popIn(content().add<Sprite>("FK_Popup_" + std::to_string(tile) + ".png", Vec2{510, 399}), pop(0.1f, 0.3f));
  popIn(content().add<Button>("FK_Find_Btn.png", Vec2{510, 256}, std::move(find)), pop(0.15f, 0.25f));
  popIn(content().add<Label>(caps, Vec2{586, 316}, TextStyle{.size = 40, .color = {160, 17, 30}}), pop(0.2f, 0.2f));
  popIn(content().add<Button>("Setting_Close.png", Vec2{706, 534}, [this] { close(); }), pop(0.4f, 0.1f));
}
