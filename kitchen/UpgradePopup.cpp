/*
 * Builds the board and main button that the upgrade popups share, and gives derived constructors
 * helpers to put names, texts and prices on them. Everything goes into content(), so one popIn()
 * scales the whole popup. Opening and closing both take MoveTime, and each locks the popup for
 * just as long.
 */
#include "kitchen/UpgradePopup.h"

#include "app/GameState.h"
#include "engine/Audio.h"

namespace {

constexpr float MoveTime = 0.3f;  // seconds in which the board opens or closes

}  // namespace

UpgradePopup::UpgradePopup(const std::string& board, const std::string& button, float buttonY)
    : Popup({.veil = 180}) {
  lockFor(MoveTime);
  audio().playEffect("PopupOpenSound.wav");
  board_ = content().add<Sprite>(board, Vec2{MiddleX, 456});
  // onBuy is looked up at the tap, not here, so it can be set after the popup has been
  // constructed.
  button_ = content().add<Button>(button, Vec2{MiddleX, buttonY}, [this] { onBuy ? onBuy() : close(); });
  popIn(&content(), {.inScales = {1.17f, 1}, .outScales = {1, 0.83f, 0}});
}

void UpgradePopup::addName(const std::string& name, float size) {
  board_->add<Label>(name, Vec2{board_->size.width / 2, 393},
                     TextStyle{.size = size, .outline = {176, 73, 40}, .outlineWidth = 2});
  // closeButton_ stays null in popups that never call addName(). The back key still closes those,
  // but disableClosing() needs the button and may only be used after this call.
  closeButton_ = content().add<Button>("Setting_Close.png", Vec2{708, 628}, [this] { close(); });
}

Sprite* UpgradePopup::addSign(const std::string& picture) {
  Sprite* sign = content().add<Sprite>(picture);
  sign->scale = {0.65f, 0.65f};
  return sign;
}

void UpgradePopup::addCoinsAndDiamonds(const UpgradeItem& item) {
  const TextStyle green{.size = 25, .color = {51, 119, 29}};
  // The pieces are created without a place, because lineUp() sets it for the whole row.
  lineUp({addText(std::to_string(game().TotalCoin), {}, green), addSign(UpgradeIcon::Coin),
          addText("+ " + std::to_string(item.diamonds()), {}, green), addSign("SF_Upgrade_Popup_Ruby.png")},
         {MiddleX, 360});
}

void UpgradePopup::close(std::function<void()> onClosed) {
  lockFor(MoveTime);
  leaveWithSound(MoveTime, std::move(onClosed));
}
