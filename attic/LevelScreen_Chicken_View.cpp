/*
 * Builds a scrolling list of one world's levels with a shop and a fixed header, and starts levels
 * from it. A tap on a level and the automatic opening both end in LevelStartPopupOpen, which
 * stores the selection in the game state and shows the dialog. dialog_ is set while a dialog is
 * open and cleared by dialogClosed. Progress is read from the settings, where the constructor also
 * stores some flags before it builds anything.
 */
#include "attic/LevelScreen_Chicken_View.h"

#include "app/Doors.h"
#include "app/LoggedButton.h"
#include "app/PointingHand.h"
#include "app/Spotlight.h"
#include "app/WorldSet.h"
#include "attic/Chicken_View_StartDialog.h"
#include "engine/Audio.h"
#include "engine/Label.h"
#include "engine/Stage.h"
#include "maps/Header.h"
#include "maps/LevelButton.h"
#include "maps/MapWorlds.h"
#include "popups/Popup.h"

namespace {

constexpr int World = 3;
constexpr int BoosterLevel = 20;  // shows a hint instead of the dialog
constexpr int Hearts = 5;
constexpr float FadeTime = 0.5f;

/// A button at the edge of the screen. Most of them only click.
struct EdgeButton {
  const char* picture;
  Vec2 place;
  // Names the member of Doors that makes the popup; null leaves the button with its click sound
  // only.
  Doors::Maker Doors::*opens = nullptr;
  bool plate = false;  // drawn on a plate of its own
  bool wobbles = false;
};

constexpr EdgeButton Buttons[] = {
    {"MLS_GremsPlus.png",      {615, 748}},
    {"MLS_CakeButton.png",     {40, 725}},
    {"MLS_Daly_Challengs.png", {40, 655}},
    {"MLS_Setting.png",        {984, 725}, &Doors::Setting_Popup},
    {"MLS_StoreButton.png",    {984, 655}, &Doors::MainShopScreen, true},
    {"MLS_Video-button.png",   {984, 585}, nullptr, true, true},
};

}  // namespace

LevelScreen_Chicken_View::LevelScreen_Chicken_View() {
  unlockAllBoosters();
  game().forgetBoosters();
  settings().setBool("FirstTimeLSOpen", true);
  settings().setBool("FirstTimeLSIndication", true);
  settings().setBool("SEcondTimeLSIndication", false);
  settings().flush();

  view_ = add<ScrollView>(Size{Stage::Width, Stage::Height}, Size{3072, Stage::Height}, ScrollView::Axis::X);
  backdrop_ = view_->inner->add<Sprite>("MLS_BG2.png");
  backdrop_->anchor = {0, 0};
  addShop();
  const int openLevel = settings().getInt(FirstWorldSet.openLevel);
  for (int level = firstLevelOf(World); level <= lastLevelOf(World); ++level) {
    // The path starts at index 0 with the world's first level, so it needs a place for each level
    // of the loop.
    const Vec2 place = LevelPath[level - firstLevelOf(World)];
    // The level is captured by value, because the loop variable is gone when the button is tapped.
    backdrop_->add<LevelButton>(level, openLevel, place)->action = [this, level] { onButtonClick(level); };
  }
  addHeader();
  // This comes last because it may switch off touches on view_, which must exist by then.
  openFirstPopup();
}

void LevelScreen_Chicken_View::addShop() {
  const std::pair<const char*, Vec2> parts[] = {{"MLS_Store_3.png", {478, 504}}, {"MLS_UpgradeStore.png", {1010, 460}}};
  for (const auto& [picture, place] : parts) {
    Button* part = backdrop_->add<LoggedButton>(picture, place);
    part->keepsShape = true;
    part->action = [this, part] {
      // Locking before the bounce keeps a second tap from opening the upgrade screen twice.
      lock();
      bounce(part, [this] {
        audio().playEffect("Common_Tap.wav");
        OpenUpgradeScreen();
      });
    };
  }
}

void LevelScreen_Chicken_View::addHeader() {
  const TextStyle style{.size = 25, .outline = {0, 112, 21}, .outlineWidth = 1};
  Sprite* panel = add<Sprite>("MLS_Panel.png", Vec2{Stage::Middle.x, 748});
  panel->keepsShape = true;
  // Coins and rubies are read once, so these labels don't follow later changes.
  panel->add<Label>(std::to_string(game().TotalCoin), Vec2{105, 25}, style);
  panel->add<Label>(std::to_string(game().TotalRuby), Vec2{237, 25}, style);
  // The hearts stand 33 apart, from 345 to 477.
  for (int i = 0; i < Hearts; ++i) panel->add<Sprite>("MLS_Life_2.png", Vec2{345.0f + 33 * static_cast<float>(i), 25});
  panel->add<Label>("Full", Vec2{529, 27}, style);
  for (const EdgeButton& row : Buttons) {
    if (row.plate) Header::fit(*add<Sprite>("MLS_Button_Plain.png", row.place));
    // Capturing the row by reference works because the table lives as long as the program.
    auto* button = add<LoggedButton>(row.picture, row.place, [this, &row] {
      audio().playEffect("Common_Tap.wav");
      // The member pointer picks the maker from doors(), the call makes the popup, and adopt takes
      // it over.
      if (row.opens) adopt((doors().*row.opens)());
    });
    Header::fit(*button);
    // The wobble is given the button's scale, so it has to come after the fitting.
    if (row.wobbles) button->run(Header::wobble(button->scale));
  }
}

/// Ignores a level that is locked or won on all tiers.
void LevelScreen_Chicken_View::onButtonClick(int level) {
  const int tier = firstUnwonTier(level);
  // If the open level is 5, a tap on 6 does nothing. Tier 0 means that no tier is left to win.
  if (level <= settings().getInt(FirstWorldSet.openLevel) && tier != 0) LevelStartPopupOpen({level, tier});
}

void LevelScreen_Chicken_View::LevelStartPopupOpen(LevelTier start) {
  // Allows one dialog at a time. Without this, a tap during the delay in openFirstPopup would lead
  // to a second dialog.
  if (dialog_) return;
  // The selection is stored before the dialog is built, so code that runs in its constructor
  // already finds the new level.
  game().SelectedLevel = start.level;
  game().SelectedSubLevel = start.tier;
  dialog_ = add<Chicken_View_StartDialog>(*this, start);
}

// Opens the dialog for the newest open level, unless all its tiers are won. The first tier of
// BoosterLevel gets a hint instead.
void LevelScreen_Chicken_View::openFirstPopup() {
  const int level = settings().getInt(FirstWorldSet.openLevel);
  const int tier = firstUnwonTier(level);
  if (tier == 0) return;
  if (level == BoosterLevel && tier == 1) {
    view_->touchable = false;
    game().indicationShown = true;
    add<Spotlight>()->shineAt({118, 218}, 1.5f);
    // Hand and spotlight share one point, so move them together.
    add<PointingHand>(2.0f)->pointAt({118, 218}, PointingHand::From::Above);
    return;
  }
  // Level and tier are captured now, so the dialog shows what was found before the delay.
  run(sequence(delay(0.5f), call([this, level, tier] { LevelStartPopupOpen({level, tier}); })));
}

void LevelScreen_Chicken_View::OpenUpgradeScreen() { stage().replace(doors().upgradeScreens[World](), FadeTime); }
