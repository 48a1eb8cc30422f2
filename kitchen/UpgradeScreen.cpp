/*
 * Runs the upgrade shelf, from the tap on a card to the paid step. A tap opens a lock popup or an
 * item popup, whose onBuy leads to ContinueMethodAction(). That either pays in coins at once or
 * opens a second popup that offers to add diamonds, and both ways end in PurchaseMethod(). The
 * cards, the back button and the sparkle are children of the shelf, and the coin and diamond
 * totals live in game().
 */
#include "kitchen/UpgradeScreen.h"

#include <algorithm>

#include "app/GameState.h"
#include "engine/Audio.h"
#include "engine/Particles.h"
#include "engine/Stage.h"
#include "kitchen/UpgradeItemPopup.h"
#include "kitchen/UpgradeLockPopup.h"
#include "kitchen/UpgradeOfferPopup.h"
#include "popups/TapShield.h"

namespace {

constexpr float ShelfSize = 1.2f;
constexpr float ShelfLowered = 80;
constexpr int SparkleZ = 1000;
constexpr float Fingertip = 40;  // how far apart repeated taps of one finger can be
constexpr float FadeTime = 0.5f;

}  // namespace

UpgradeScreen::UpgradeScreen(const UpgradeTable& table) : table_(table) {
  shelf_ = add<Layer>();
  shelf_->position.y -= ShelfLowered;
  shelf_->scale = {ShelfSize, ShelfSize};
  shelf_->keepsShape = true;
  // The wall is a little above the middle, so that it reaches the upper edge of the window.
  shelf_->add<Sprite>("SF_Upgrade_BG.png", Stage::Middle + Vec2{0, 3});
  back_ = shelf_->add<Sprite>("SF_Back.png", game().wide() ? table.backIfWide : table.back);
  addPanel();
  for (size_t index = 0; index < table.items.size(); ++index) cards_.push_back(shelf_->add<UpgradeCard>(table, index));
  sparkle_ = shelf_->add<Particles>("UpgradeParticle.plist");
  sparkle_->scale = {0.7f, 0.7f};
  sparkle_->z = SparkleZ;
  sparkle_->keep();
  sparkle_->stop();
  MoveRecomendationTag();
  // The counters are refreshed by polling, so code that changes the totals doesn't have to update
  // the labels.
  every(0, &UpgradeScreen::CoinUpdate);
}

void UpgradeScreen::onReshape() { back_->position = game().wide() ? table_.backIfWide : table_.back; }

void UpgradeScreen::addPanel() {
  constexpr int LongNumber = 100000;
  Sprite* panel = shelf_->add<Sprite>(table_.panel, Vec2{537, 740});
  TextStyle style{.size = 25, .outline = {176, 73, 40}, .outlineWidth = 1};
  diamonds_ = panel->add<Label>(std::to_string(game().TotalRuby), Vec2{247, 28}, style);
  // The diamonds' label was added before this with size 25, so six or more digits shrink only the
  // coins.
  if (game().TotalCoin >= LongNumber) style.size = 21;
  coins_ = panel->add<Label>(std::to_string(game().TotalCoin), Vec2{107, 28}, style);
}

void UpgradeScreen::CoinUpdate() {
  coins_->setText(std::to_string(game().TotalCoin));
  diamonds_->setText(std::to_string(game().TotalRuby));
}

void UpgradeScreen::MoveRecomendationTag() {
  for (UpgradeCard* card : cards_) card->checkPrice(game().TotalCoin);
}

void UpgradeScreen::AfterUpgrade() {
  // The bought card has a new price, and the lower total can make any other card too expensive. So
  // all prices are renewed first, and then compared with the coins.
  for (UpgradeCard* card : cards_) card->showPrice();
  MoveRecomendationTag();
}

void UpgradeScreen::onTouchesEnded(Vec2 point) {
  const auto tapped = std::ranges::find_if(cards_, [&](const UpgradeCard* card) { return card->isAt(point); });
  if (tapped != cards_.end()) {
    UpgradeCard& card = **tapped;
    if (!acceptsTaps(card)) return;
    // The shield is a square of 80 by 80 around the finger: a tap at (300, 400) covers 260 to 340
    // and 360 to 440. It keeps a quick second tap from hitting the popup that has just opened
    // there.
    add<TapShield>(Rect{point.x - Fingertip, point.y - Fingertip, 2 * Fingertip, 2 * Fingertip},
                   TapShield::AfterOpening);
    if (card.locked) {
      add<UpgradeLockPopup>(table_.levelOf(card.item));
    } else {
      OpenPopup(card);
    }
  } else if (back_->covers(point) && acceptsTaps(*back_)) {
    audio().playEffect("Common_Tap.wav");
    lock();
    bounce(back_, [this] { ReplaceBack(); });
  }
}

UpgradePopup* UpgradeScreen::OpenPopup(UpgradeCard& card) {
  UpgradePopup* popup = add<UpgradeItemPopup>(card.item, table_.nameSize);
  // A complete item keeps an empty onBuy, so its button just closes the popup and price() is never
  // asked for a step that doesn't exist.
  if (!card.item.complete()) popup->onBuy = [this, &card, popup] { ContinueMethodAction(card, *popup); };
  return popup;
}

void UpgradeScreen::ContinueMethodAction(UpgradeCard& card, UpgradePopup& popup) {
  const UpgradeItem& item = card.item;
  // The test uses the displayed price, but cost() is charged, which takes the discount off the
  // last step. With a price of 500 and 400 coins, 5 diamonds lead to the offer, while 4 only close
  // the popup.
  if (game().TotalCoin >= item.price()) {
    PurchaseMethod(card, popup, item.cost(), 0);
  } else if (game().TotalRuby >= item.diamonds()) {
    // The offer's button appears in the same place as this one, so a repeated tap could otherwise
    // accept the offer unseen.
    add<TapShield>(popup.button(), TapShield::AfterOpening);
    popup.close([this, &card] { OpenShopforDiamound(card); });
  } else {
    popup.close();
  }
}

void UpgradeScreen::OpenShopforDiamound(UpgradeCard& card) {
  UpgradePopup* popup = add<UpgradeOfferPopup>(card.item, table_.nameSize);
  popup->onBuy = [this, &card, popup] { PurchaseMethod(card, *popup, game().TotalCoin, card.item.diamonds()); };
}

// The amounts must be worked out before this call, as both callers do. upgrade() moves the item to
// its next step, after which cost() and diamonds() would refer to another purchase or to none.
void UpgradeScreen::PurchaseMethod(UpgradeCard& card, UpgradePopup& popup, int coins, int diamonds) {
  CallEffectcs(card);
  card.item.upgrade();
  game().TotalCoin -= coins;
  game().TotalRuby -= diamonds;
  // upgrade() only changes the store in memory; this writes the new numbers to disk.
  settings().flush();
  AfterUpgrade();
  add<TapShield>(popup.button(), TapShield::AfterPaying);  // another item is under the button
  popup.close();
}

void UpgradeScreen::CallEffectcs(const UpgradeCard& card) {
  audio().playEffect("Upgrade_Sounds.wav");
  // The card's position can be used as it is, because both are children of the shelf.
  sparkle_->position = card.position;
  sparkle_->restart();
}

void UpgradeScreen::ReplaceBack() {
  game().isBackUpgrade = true;
  game().indicationShown = false;
  // `map` points to a member of Doors, so each table can choose its own destination. The inner
  // parentheses are needed because a call binds tighter than `.*`.
  stage().replace((doors().*table_.map)(), FadeTime);
}
