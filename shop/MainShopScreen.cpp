#include "shop/MainShopScreen.h"

#include "engine/Audio.h"
#include "engine/Label.h"
#include "popups/IntroductionBelow.h"
#include "shop/Introduction.h"
#include "shop/ShopScreen_Booster.h"
#include "shop/Texts.h"

namespace {

constexpr int ListZ = 10000;

}  // namespace

MainShopScreen::MainShopScreen() : Popup({.size = 1}) {
  addBoard();
  adopt(std::make_unique<ShopScreen_Booster>(), ListZ);
}

MainShopScreen::MainShopScreen(IntroductionBelow& below, Booster introduced)
    : Popup({.size = 1}), below_(&below), mayClose_(false) {
  const Introduction& introduction = introductionOf(introduced);
  addBoard();
  addPointer();
  point(introduction.veil, introduction.hand);
  adopt(std::make_unique<ShopScreen_Booster>(introduction, [this] { ChangeBGPosition(); }), ListZ);
}

void MainShopScreen::addBoard() {
  audio().stopEffects();
  audio().playEffect("PopupOpenSound.wav");
  pops(content().add<Button>("SS_Item_BtnSelected_2.png", Vec2{175, 557}), {.in = 0.3f});
  content().add<Sprite>("SS_Item_Icon_2.png", Vec2{175, 557})->z = 2;
  content().add<Sprite>("SS_Popup.png", Vec2{558, 431});
  pops(content().add<Label>("Buy Booster", Vec2{561, 650},
                            TextStyle{.size = 25, .outline = Red, .outlineWidth = 1}),
       {.in = 0.2f});
  pops(content().add<Button>("Setting_Close.png", Vec2{881, 638}, [this] { CloseAction(); }), {.in = 0.6f});
}

/// Veil and hand lie over everything, the list included.
void MainShopScreen::addPointer() {
  veil_ = content().add<Sprite>("IndicationBG.png");
  veil_->scale = {1.3f, 1.3f};
  veil_->opacity = 180;
  hand_ = content().add<Sprite>("PA_Hand_1.png");
  hand_->scale = {2, 2};
  hand_->rotation = 145;
  hand_->run(forever(frames({"PA_Hand_1.png", "PA_Hand_2.png"}, 0.5f)));
  veil_->overAll = hand_->overAll = true;
}

void MainShopScreen::point(Vec2 veil, Vec2 hand) {
  veil_->position = veil;
  hand_->position = hand;
}

/// The gift is taken; the close button is all that is left to do.
void MainShopScreen::ChangeBGPosition() {
  mayClose_ = true;
  point({1050, 775}, {932, 580});
}

void MainShopScreen::CloseAction() {
  if (!mayClose_) return;
  if (below_) below_->AfterIndication();
  audio().playEffect("Popup_Close.wav");
  remove();
}
