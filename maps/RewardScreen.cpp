#include "maps/RewardScreen.h"

#include <string>

#include "app/Doors.h"
#include "app/WorldSet.h"
#include "engine/Engine.h"

namespace {

/// The box holds a random booster up to this one. The range grows as the player advances in the first world set.
Booster lastPrize() {
  const int level = settings().getInt(FirstWorldSet.openLevel);
  return level <= 11 ? Booster::SecondChance : level <= 21 ? Booster::BurnProof : Booster::MagicHat;
}

/// Returns whether the player has reached a new world but won nothing there yet.
bool worldIsNew() {
  const WorldSet& set = selectedWorldSet();
  const int level = settings().getInt(set.openLevel);
  return set.holds(level) && level == firstLevelOf(worldOf(level)) && level != set.firstLevel();
}

}  // namespace

RewardScreen::RewardScreen(From from) : Popup({}), from_(from) {
  content().add<Sprite>("RS_Text.png", Vec2{511, 663});
  prompt_ = content().add<Sprite>("RS_TaptoContinue.png", Vec2{511, 140});
  rays_ = content().add<Sprite>("RS_Rays.png", Vec2{501, 411});
  rays_->run(forever(rotateBy(10, 720)));
  box_ = content().add<Sprite>("RS_GiftBox.png", Vec2{507, 407});
  box_->run(forever(sequence(scaleTo(0.2f, Vec2{1.2f, 1}), scaleTo(0.2f, Vec2{1, 1.2f}), scaleTo(0.2f, 1), delay(1))));
  prize_ = content().add<Label>("", Vec2{509, 270}, TextStyle{.size = 30, .color = {255, 237, 52}});
  content().add<Button>("BlackBG_2.png", Stage::Middle, [this] { onClickScreen(); })->opacity = 0;
}

void RewardScreen::onClickScreen() {
  if (!opened_) {
    opened_ = true;
    open();
  } else if (!leaving()) {
    prompt_->visible = false;
    prize_->run(moveBy(0.5f, {100, 400}));
    box_->run(moveBy(0.5f, {100, 400}));
    popOut(0.5f, [this] { ReplaceScreen(); });
  }
}

/// Stores everything in one flush, so that caps are never spent without their reward.
void RewardScreen::open() {
  openNextBlock();
  const Booster booster{randomInt(1, static_cast<int>(lastPrize()))};
  boosterCount(booster) += 1;
  if (from_ == From::DailyTasks) settings().setBool("GiftBoxOpen", true);
  settings().flush();
  showPrize(booster);
}

void RewardScreen::openNextBlock() {
  const WorldSet& set = selectedWorldSet();
  if (settings().getInt(set.caps) < CapsForNextBlock) return;
  const int level = settings().getInt(set.openLevel) + 1;
  settings().setInt(set.caps, 0);
  settings().setInt(set.openLevel, level);
  GameState& g = game();
  g.SelectedLevelScreenLevel = 0;  // the newest world
  g.isbtnAnimated = g.SelectedWorld == 2 && !worldIsNew();
  g.isPlayAreaFullyCompleted = level == SecondWorldSet.firstLevel();
  if (g.isPlayAreaFullyCompleted) settings().setBool("SecondWorld_UnLock", true);
}

void RewardScreen::showPrize(Booster booster) {
  box_->stopActions();
  rays_->run(scaleTo(0, 0.8f));
  box_->setPicture(iconOf(booster));
  prize_->setText(std::string("+1 ") + nameOf(booster));
  for (Node* part : {static_cast<Node*>(box_), static_cast<Node*>(prize_)}) {
    part->scale = {};
    part->run(easeBackOut(scaleTo(0.2f, 1)));
  }
}

/// Leads to the world chooser if there is a new world to show or the first set is finished, otherwise to the level map.
void RewardScreen::ReplaceScreen() {
  game().scrollChnage = worldIsNew();
  const bool onChooser = game().scrollChnage || game().isPlayAreaFullyCompleted;
  stage().replace(onChooser ? worldChooser() : levelMap());
}
