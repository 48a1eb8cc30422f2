#include "worlds/world01/Dazada_Daro_UpgradeScreen.h"

#include "app/GameState.h"
#include "worlds/world01/PlayArea_DazadaDaro.h"

namespace {

using namespace UpgradeIcon;

const UpgradeTable Shelf{
    .kitchen = PlayArea_DazadaDaro::Menu,
    .cards = "SF_Upgrade_Item_",
    .items = {
        {.name = "Green Chutney",  .prices = {500},       .value = {"GreenChatni_Coin", {3, 5}, Coin},   .locks = {"SF_GreenChatniUnLock"}},
        {.name = "Onion",          .prices = {500},       .value = {"Onion_Coin", {2, 3}, Coin},         .locks = {"SF_OnionUnLock"}},
        {.name = "Red Chutney",    .prices = {500},       .value = {"RedChatni_Coin", {3, 5}, Coin},     .locks = {"SF_RedChatniUnLock"}},
        {.name = "Mirchi",         .prices = {800},       .value = {"Mirchi_Coin", {2, 3}, Coin},        .locks = {"SF_MirchUnLock"}},
        {.name = "Kachori Bowl",   .prices = {300},       .value = {"KachoriBowlLock", {2, 4}, Bowl}},
        {.name = "Masala Kachori", .prices = {200},       .value = {"PlainKachori_Coin", {5, 7}, Coin}},
        {.name = "Kachori Stove",  .prices = {300},       .value = {"SF_OilUnStoveLock", {2, 4}, Stove}, .also = {{"KachoriFryTime", {5, 3}, Clock}, {"SF_OilUnLock", {false, true}}}},
        {.name = "Kettle",         .prices = {600, 1200}, .value = {"CupUnLock", {1, 2, 3}, Glass},      .also = {{"TeaFillTime", {5, 4, 3}, Clock}}},
        {.name = "Tea Cup",        .prices = {500, 900},  .value = {"Tea_Coin", {6, 8, 9}, Coin}},
    },
    .places = {
        {{188, 594}, {188, 527}}, {{397, 597}, {397, 527}}, {{606, 591}, {606, 527}}, {{844, 593}, {844, 527}},
        {{346, 430}, {346, 352}}, {{643, 415}, {643, 352}},
        {{267, 251}, {267, 175}}, {{556, 259}, {556, 175}}, {{766, 254}, {766, 175}},
    },
    .panel = "MLS_Panel.png",
    .back = {29, 729},
    .priceOutline = {0, 97, 141},
};

constexpr size_t FirstBuy = 5;       // index of the item bought in the lesson, the masala kachori
constexpr int LessonZ = 2000;        // above the popup in which the player buys the item
constexpr Vec2 BuyButton{520, 286};  // of an item's popup, in stage space
constexpr float SparkleTime = 1.2f;

}  // namespace

/// Starts the lesson if the map has asked for it. The player must be able to buy the item, since there is no other way
/// out.
Dazada_Daro_UpgradeScreen::Dazada_Daro_UpgradeScreen() : UpgradeScreen(Shelf) {
  const UpgradeCard& card = *cards()[FirstBuy];
  if (!game().indicationShown || card.item.complete() || game().TotalCoin < card.item.price()) return;
  veil_ = add<Spotlight>();
  hand_ = add<PointingHand>(2.0f);
  veil_->z = hand_->z = LessonZ;
  awaited_ = &card;
  veil_->shineAt(card.middleOnStage(), 3);
  hand_->pointAt(card.middleOnStage() + Vec2{60, 0}, PointingHand::From::Above);
}

UpgradePopup* Dazada_Daro_UpgradeScreen::OpenPopup(UpgradeCard& card) {
  UpgradePopup* popup = UpgradeScreen::OpenPopup(card);
  if (awaited_) {
    popup->disableClosing();
    veil_->shineAt(BuyButton, 2);
    hand_->pointAt(BuyButton + Vec2{70, 0}, PointingHand::From::Beside);  // the price is above it
  }
  return popup;
}

void Dazada_Daro_UpgradeScreen::ContinueMethodAction(UpgradeCard& card, UpgradePopup& popup) {
  UpgradeScreen::ContinueMethodAction(card, popup);
  if (!awaited_) return;
  awaited_ = &backButton();
  veil_->visible = hand_->visible = false;  // otherwise the veil would darken the sparkle on the purchased item
  after(SparkleTime, &Dazada_Daro_UpgradeScreen::pointBack);
}

void Dazada_Daro_UpgradeScreen::pointBack() {
  veil_->shineAt(backButton().middleOnStage(), 1.5f);
  hand_->pointAt(backButton().middleOnStage() + Vec2{15, 0}, PointingHand::From::Beside);
}
