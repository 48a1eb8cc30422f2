#include "kitchen/UpgradePopup.h"

#include "engine/Audio.h"

namespace {

constexpr float MoveTime = 0.3f;  // of the board, in or out

}  // namespace

UpgradePopup::UpgradePopup(const std::string& board, const std::string& button, Vec2 buttonPlace)
    : Popup({.veil = 180}) {
  lockFor(MoveTime);
  audio().playEffect("PopupOpenSound.wav");
  board_ = content().add<Sprite>(board, Vec2{521, 456});
  content().add<Button>(button, buttonPlace, [this] { onBuy ? onBuy() : close(); });
  pops(&content(), {.grows = {1.17f, 1}, .shrinks = {1, 0.83f, 0}});
}

void UpgradePopup::addName(const std::string& name, float size) {
  board_->add<Label>(name, Vec2{board_->size.width / 2, 393}, TextStyle{.size = size, .outline = {176, 73, 40}, .outlineWidth = 2});
  cross_ = content().add<Button>("Setting_Close.png", Vec2{708, 628}, [this] { close(); });
}

void UpgradePopup::close(std::function<void()> handBack) {
  audio().playEffect("Popup_Close.wav");
  lockFor(MoveTime);
  leave(MoveTime, std::move(handBack));
}
