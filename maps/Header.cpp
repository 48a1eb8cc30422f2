#include "maps/Header.h"

#include <span>

#include "app/Doors.h"
#include "app/GameState.h"
#include "engine/Engine.h"

namespace {

constexpr int ManyCoins = 99999;  // more need smaller digits
constexpr float LargerWhenWide = 1.2f;

struct HeaderButton {
  const char* picture;
  Vec2 place;
  Vec2 wide;            // its place in a wide window
  Doors::Maker Doors::*opens;
  int z;                // of what it opens
  bool plate = false;   // stands on one of its own
  bool later = false;   // not there early in the game
  bool silent = false;
};

constexpr HeaderButton MapButtons[] = {
    {.picture = "MLS_GremsPlus.png",      .place = {615, 748}, .wide = {610, 743}, .opens = &Doors::MainShopScreen,   .z = 1000000},
    {.picture = "MLS_CakeButton.png",     .place = {40, 655},  .wide = {40, 635},  .opens = &Doors::CupCake_Shop,     .z = 10000,   .later = true},
    {.picture = "MLS_Daly_Challengs.png", .place = {40, 585},  .wide = {40, 555},  .opens = &Doors::DailyTask_Popup,  .z = 10000,   .later = true},
    {.picture = "MLS_Setting.png",        .place = {984, 725}, .wide = {984, 715}, .opens = &Doors::Setting_Popup,    .z = 100000,  .silent = true},
    {.picture = "MLS_StoreButton.png",    .place = {984, 655}, .wide = {984, 635}, .opens = &Doors::MainShopScreen,   .z = 1000000, .plate = true},
    {.picture = "MLS_Video-button.png",   .place = {984, 585}, .wide = {984, 555}, .opens = &Doors::SortOnGems_Popup, .z = 10000,   .plate = true, .silent = true},
};

constexpr HeaderButton ChooserButtons[] = {
    {.picture = "MLS_CakeButton.png",     .place = {37, 725},  .wide = {40, 705},  .opens = &Doors::CupCake_Shop,     .z = 10000,   .later = true},
    {.picture = "MLS_Daly_Challengs.png", .place = {113, 725}, .wide = {105, 705}, .opens = &Doors::DailyTask_Popup,  .z = 10000,   .later = true},
    {.picture = "MLS_Setting.png",        .place = {987, 725}, .wide = {987, 715}, .opens = &Doors::Setting_Popup,    .z = 100000,  .silent = true},
    {.picture = "MLS_StoreButton.png",    .place = {915, 725}, .wide = {923, 715}, .opens = &Doors::MainShopScreen,   .z = 1000000, .plate = true},
    {.picture = "MLS_Video-button.png",   .place = {843, 725}, .wide = {859, 715}, .opens = &Doors::SortOnGems_Popup, .z = 10000,   .plate = true},
};

/// Draws the eye to the video button every second.
ActionPtr wobble(Vec2 rest) {
  return forever(sequence(scaleTo(0.1f, rest * Vec2{1.2f, 1}), scaleTo(0.1f, rest * Vec2{1, 1.2f}), scaleTo(0.1f, rest),
                          rotateTo(0.05f, -10), rotateTo(0.05f, 0), rotateTo(0.05f, 10), rotateTo(0.05f, 0), delay(1)));
}

TextStyle countStyle(float size) { return {.size = size, .outline = {231, 112, 63}, .outlineWidth = 1}; }

}  // namespace

struct HeaderLook {
  std::span<const HeaderButton> buttons;
  Vec2 panel;
  Vec2 widePanel;
  float widePanelScale;
};

const HeaderLook MapHeader{MapButtons, {512, 748}, {512, 743}, 1.2f};
const HeaderLook ChooserHeader{ChooserButtons, {526, 747}, {526, 738}, 1.4f};

Vec2 Header::buttonScale() { return Vec2{game().Scale_XY, 1} * (game().wide() ? LargerWhenWide : 1); }

Header::Header(Screen& screen, const HeaderLook& look, int openLevel) {
  const bool wide = game().wide();
  Sprite* panel = add<Sprite>("MLS_Panel.png", wide ? look.widePanel : look.panel);
  panel->scale = Vec2{game().Scale_XY, 1} * (wide ? look.widePanelScale : 1);
  coins_ = panel->add<Label>("", Vec2{105, 25}, countStyle(game().TotalCoin > ManyCoins ? 21 : 25));
  diamonds_ = panel->add<Label>("", Vec2{237, 25}, countStyle(22));
  for (const HeaderButton& row : look.buttons) {
    if (row.later && openLevel <= EarlyUntilLevel) continue;
    const Vec2 place = wide ? row.wide : row.place;
    if (row.plate) add<Sprite>("MLS_Button_Plain.png", place)->scale = buttonScale();
    Button* button = add<Button>(row.picture, place);
    button->scale = buttonScale();
    button->action = [this, &screen, &row] {
      if (!row.silent) audio().playEffect("Common_Tap.wav");
      if (row.opens == &Doors::DailyTask_Popup) tasksDone_->visible = false;
      screen.adopt((doors().*row.opens)(), row.z);
    };
    if (row.opens == &Doors::SortOnGems_Popup) button->run(wobble(buttonScale()));
  }
  tasksDone_ = add<Sprite>("CR_Text2.png", Vec2{66, 578});
  tasksDone_->anchor = {0, 0.3f};
  tasksDone_->scale = {game().Scale_XY, 1};
  tasksDone_->visible = false;
  CoinUpdate();
  every(0.1f, &Header::CoinUpdate);
}

void Header::CoinUpdate() {
  coins_->setText(std::to_string(game().TotalCoin));
  diamonds_->setText(std::to_string(game().TotalRuby));
}
