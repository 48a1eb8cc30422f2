/*
 * Builds the coin and diamond panel and the buttons around it from constant tables. The
 * constructor walks the places of the chosen HeaderLook and the rows of Buttons with one index, so
 * both must keep the same order. A tap calls the Doors member named in the row and hands the
 * result to the screen. A timer copies the totals from the game state into the labels, so code
 * that changes them needn't tell the header.
 */
#include "maps/Header.h"

#include <span>

#include "app/Doors.h"
#include "app/GameState.h"
#include "app/LoggedButton.h"
#include "engine/Engine.h"

struct HeaderButton {
  const char* picture;
  // Also identifies the row: addButton compares it to find the daily tasks and the videos.
  Doors::Maker Doors::*opens;
  bool plate = false;        // drawn on a plate of its own
  bool hiddenEarly = false;  // until the player is past LastEarlyLevel
  bool silent = false;       // doesn't play the usual tap sound
};

namespace {

constexpr int ManyCoins = 99999;  // larger amounts are shown in smaller digits
constexpr float LargerWhenWide = 1.2f;

constexpr HeaderButton Buttons[] = {
    {.picture = "MLS_CakeButton.png",     .opens = &Doors::CupCake_Shop,     .hiddenEarly = true},
    {.picture = "MLS_Daly_Challengs.png", .opens = &Doors::DailyTask_Popup,  .hiddenEarly = true},
    {.picture = "MLS_Setting.png",        .opens = &Doors::Setting_Popup,    .silent = true},
    {.picture = "MLS_StoreButton.png",    .opens = &Doors::MainShopScreen,   .plate = true},
    {.picture = "MLS_Video-button.png",   .opens = &Doors::SortOnGems_Popup, .plate = true},
    {.picture = "MLS_GremsPlus.png",      .opens = &Doors::MainShopScreen},
};

/// Position of a button, normally and in a wide window.
struct ButtonPlace {
  Vec2 place;
  Vec2 wide;
};

// In the order of the buttons. A chooser has no room for the last one.
constexpr ButtonPlace OnMap[] = {{{40, 655}, {40, 635}},   {{40, 585}, {40, 555}},   {{984, 725}, {984, 715}},
                                 {{984, 655}, {984, 635}}, {{984, 585}, {984, 555}}, {{615, 741}, {610, 734}}};
constexpr ButtonPlace OnChooser[] = {{{37, 725}, {40, 705}},   {{113, 725}, {105, 705}}, {{987, 725}, {987, 715}},
                                     {{915, 725}, {923, 715}}, {{843, 725}, {859, 715}}};

TextStyle countStyle(float size) { return {.size = size, .outline = {231, 112, 63}, .outlineWidth = 1}; }

}  // namespace

struct HeaderLook {
  // Its length decides how many rows of Buttons are used, so it must not exceed that table.
  std::span<const ButtonPlace> buttons;
  ButtonPlace panel;
  float widePanelScale;
};

const HeaderLook MapHeader{OnMap, {{512, 741}, {512, 734}}, 1.2f};
const HeaderLook ChooserHeader{OnChooser, {{526, 741}, {526, 729}}, 1.4f};

void Header::fit(Node& button) {
  button.scale = Vec2{1, 1} * (game().wide() ? LargerWhenWide : 1);
  button.keepsShape = true;
}

// A round ends at `rest` and angle 0, so nothing drifts. With a rest of 1.2 the width peaks at
// 1.44. The movement takes 0.5 seconds, the pause 1.
ActionPtr Header::wobble(Vec2 rest) {
  return forever(sequence(scaleTo(0.1f, rest * Vec2{1.2f, 1}), scaleTo(0.1f, rest * Vec2{1, 1.2f}), scaleTo(0.1f, rest),
                          rotateTo(0.05f, -10), rotateTo(0.05f, 0), rotateTo(0.05f, 10), rotateTo(0.05f, 0), delay(1)));
}

Header::Header(Screen& screen, const HeaderLook& look, int openLevel) {
  const auto placeOf = [](const ButtonPlace& one) { return game().wide() ? one.wide : one.place; };
  Sprite* panel = add<Sprite>("MLS_Panel.png", placeOf(look.panel));
  panel->scale = Vec2{1, 1} * (game().wide() ? look.widePanelScale : 1);
  panel->keepsShape = true;
  coins_ = panel->add<Label>("", Vec2{105, 25}, countStyle(game().TotalCoin > ManyCoins ? 21 : 25));
  diamonds_ = panel->add<Label>("", Vec2{237, 25}, countStyle(22));
  for (size_t i = 0; i < look.buttons.size(); ++i) {
    // At open level 14 the first two rows are skipped and their places stay empty; at 15 they
    // appear.
    if (!Buttons[i].hiddenEarly || openLevel > LastEarlyLevel) addButton(screen, Buttons[i], placeOf(look.buttons[i]));
  }
  // Sits 7 below the daily-task button of the map layout: 585 to 578, or 555 to 548 when wide.
  // Created even if that button is hidden, because markTasks uses it without a check.
  tasksDone_ = add<Sprite>("CR_Text2.png", Vec2{66, game().wide() ? 548.0f : 578.0f});
  tasksDone_->anchor = {0, 0.3f};
  tasksDone_->keepsShape = true;
  tasksDone_->visible = false;
  // Fills the empty labels at once instead of at the first tick.
  CoinUpdate();
  every(0.1f, &Header::CoinUpdate);
}

void Header::addButton(Screen& screen, const HeaderButton& row, Vec2 place) {
  if (row.plate) fit(*add<Sprite>("MLS_Button_Plain.png", place));
  Button* button = add<LoggedButton>(row.picture, place);
  fit(*button);
  // Keeps a reference to the row, so rows must outlive the header, as those in Buttons do.
  button->action = [this, &screen, &row] {
    if (!row.silent) audio().playEffect("Common_Tap.wav");
    if (row.opens == &Doors::DailyTask_Popup) tasksDone_->visible = false;
    screen.adopt((doors().*row.opens)());
  };
  // Needs the scale that fit has just set.
  if (row.opens == &Doors::SortOnGems_Popup) button->run(wobble(button->scale));
}

void Header::CoinUpdate() {
  coins_->setText(std::to_string(game().TotalCoin));
  diamonds_->setText(std::to_string(game().TotalRuby));
}
