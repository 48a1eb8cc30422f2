/*
 * Builds the board of the booster shop and puts the list of boosters on it. In an introduction it
 * also adds a spotlight and a hand, which point first at the booster's price button and, once the
 * list reports that the gift was taken, at the close button. Until then, closing is refused.
 */
#include "shop/MainShopScreen.h"

#include "engine/Audio.h"
#include "engine/Label.h"
#include "popups/IntroductionHost.h"
#include "shop/Introduction.h"
#include "shop/ShopScreen_Booster.h"

namespace {

constexpr int ListZ = 10000;
constexpr Vec2 ClosePlace{881, 638};

}  // namespace

MainShopScreen::MainShopScreen() : Popup({.size = 1}) {
  addBoard();
  add<ShopScreen_Booster>()->z = ListZ;
}

MainShopScreen::MainShopScreen(IntroductionHost& host, Booster introduced)
    : Popup({.size = 1}), host_(&host), mayClose_(false) {
  const Introduction& introduction = introductionOf(introduced);
  addBoard();
  addPointer();
  // The veil and the hand are null until addPointer() has run, so this must come after it.
  pointAt(introduction.place, PointingHand::From::Above);
  add<ShopScreen_Booster>(introduction, [this] { ChangeBGPosition(); })->z = ListZ;
}

void MainShopScreen::addBoard() {
  audio().stopEffects();
  audio().playEffect("PopupOpenSound.wav");
  popIn(content().add<Button>("SS_Item_BtnSelected_2.png", Vec2{175, 557}), {.in = 0.3f});
  content().add<Sprite>("SS_Item_Icon_2.png", Vec2{175, 557})->z = 2;
  content().add<Sprite>("SS_Popup.png", Vec2{558, 431});
  popIn(content().add<Label>("Buy Boosters", Vec2{561, 650},
                             TextStyle{.size = 25, .outline = {203, 34, 59}, .outlineWidth = 1}),
        {.in = 0.2f});
  popIn(content().add<Button>("Setting_Close.png", ClosePlace, [this] { CloseAction(); }), {.in = 0.6f});
}

/// The veil and the hand are drawn over everything, including the list.
void MainShopScreen::addPointer() {
  veil_ = content().add<Spotlight>();
  hand_ = content().add<PointingHand>(2.0f);
  veil_->drawnLast = hand_->drawnLast = true;
}

void MainShopScreen::pointAt(Vec2 place, PointingHand::From from) {
  veil_->shineAt(place, 1.3f);
  hand_->pointAt(place, from);
}

/// Called once the gift has been taken. The player can now close the shop.
void MainShopScreen::ChangeBGPosition() {
  mayClose_ = true;
  pointAt(ClosePlace, PointingHand::From::Beside);  // there is no room above it
}

void MainShopScreen::CloseAction() {
  // The back key ends up here too, so this one test holds the player in the shop during an
  // introduction.
  if (!mayClose_) return;
  // There is a host only in an introduction. It is told before remove() takes the popup away.
  if (host_) host_->AfterIndication();
  audio().playEffect("Popup_Close.wav");
  remove();
}
