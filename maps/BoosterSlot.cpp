#include "maps/BoosterSlot.h"

BoosterSlot::BoosterSlot(const Look& look, std::function<void()> chosen) : look_(look), chosen_(std::move(chosen)) {
  position = look.place;
  add<Sprite>("LevelStart_UnLockBg.png");
  button_ = add<Button>(look.picture, Vec2{}, [this] { toggle(); });
  badge_ = add<Sprite>("LevelStart_IconPlus.png", Vec2{38, -36});
  count_ = badge_->add<Label>("", badge_->size.middle(), TextStyle{.size = 15});
  if (!boosterUnlocked(look.booster)) {
    button_->setPicture("LevelStart_Lock.png");
    button_->enabled = badge_->visible = false;
  }
  show();
  every(1, &BoosterSlot::show);  // the booster shop may be open on top of this dialog
}

/// Changes the stock in memory only. It is written with the level's first flush, so that no booster is lost if the game
/// ends before play has begun.
void BoosterSlot::toggle() {
  if (!on() && boosterCount(look_.booster) <= 0) return;
  button_->run(sequence(scaleTo(0.05f, Vec2{0.8f, 1}), scaleTo(0.05f, 1)));
  if (on()) {
    switchOff();
  } else {
    boosterCount(look_.booster) -= 1;
    game().*look_.use = true;
    show();
    chosen_();
  }
}

void BoosterSlot::close() {
  button_->enabled = false;
  if (on()) switchOff();
}

void BoosterSlot::switchOff() {
  boosterCount(look_.booster) += 1;
  game().*look_.use = false;
  show();
}

void BoosterSlot::show() {
  badge_->setPicture(on() ? "LevelStart_IconDone.png" : "LevelStart_IconPlus.png");
  count_->visible = !on();
  count_->setText(std::to_string(boosterCount(look_.booster)));
}
