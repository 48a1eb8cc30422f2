#include "tests/playthrough/Traveler.h"

#include <algorithm>
#include <string>

#include "app/Spotlight.h"
#include "app/WorldSet.h"
#include "engine/Label.h"
#include "engine/Stage.h"
#include "maps/LevelButton.h"
#include "maps/LevelMap.h"
#include "maps/WorldChooser.h"
#include "tests/Search.h"
#include "tests/Upgrades.h"

namespace {

constexpr float Frame = 1.0f / 30;
constexpr float BetweenLooks = 0.5f;

/// The buttons to tap in popups. If a popup has several, the first one in this list is tapped.
constexpr const char* Answers[] = {
    "SS_Booster_PriceButtonFree.png", "LCS_GreatBtn.png",          "SF_Challenge_Failed_TryAgain.png",
    "PAD_Claim.png",                  "RS_TaptoContinue.png",      "SF_upgrade_popupBtn.png",
    "SF_upgrade_GreatpopupBtn.png",   "SF_Upgrade_Lock_OkBtn.png", "Reward_KeyFind_FindCapBtn.png",
    "Reward_KeyFind_FindCapBtn2.png", "LevelStart_Play.png",       "Setting_Close.png",
};

Popup* topPopup(Node& screen) {
  Popup* top = nullptr;
  for (const auto& child : screen.children()) {
    auto* popup = dynamic_cast<Popup*>(child.get());
    if (popup && popup->shown() && (!top || popup->z >= top->z)) top = popup;
  }
  if (!top) return nullptr;
  Popup* above = topPopup(*top);
  return above ? above : top;
}

/// Returns whether the player has enough coins for any upgrade of a world.
bool canBuy(int world) {
  return std::ranges::any_of(upgradeTableOf(world).items, [](const UpgradeItem& item) {
    return !item.complete() && !item.locked() && item.price() <= game().TotalCoin;
  });
}

}  // namespace

void Traveler::go(float seconds) {
  for (float time = 0; time < seconds; time += Frame) {
    auto* kitchen = dynamic_cast<Kitchen*>(stage().scene());
    if (kitchen && !topPopup(*kitchen)) cook_.play(*kitchen, Frame);
    pause_ -= Frame;
    if (pause_ <= 0 && stage().inputOn) {
      pause_ = BetweenLooks;
      look();
    }
    stage().play(Frame);
  }
}

void Traveler::tapOn(const Node& thing) const { AutoPlayer::tap(thing.middleOnStage()); }

void Traveler::look() {
  Node& scene = *stage().scene();
  Popup* popup = topPopup(scene);
  if (dynamic_cast<Kitchen*>(&scene)) {
    if (popup) answerPopup(*popup);
  } else if (followLesson()) {
    return;
  } else if (popup) {
    answerPopup(*popup);
  } else if (dynamic_cast<UpgradeScreen*>(&scene)) {
    shop();
  } else if (dynamic_cast<LevelMap*>(&scene)) {
    useMap();
  } else if (dynamic_cast<WorldChooser*>(&scene)) {
    chooseWorld();
  }
}

/// Taps the spot that a lesson lights up, or its "Tap to continue". Returns false if there is no lesson to follow.
bool Traveler::followLesson() const {
  Node& scene = *stage().scene();
  const auto asks = [](Label& label) { return label.text() == "Tap to continue"; };
  if (const Label* prompt = search<Label>(scene, asks)) {
    tapOn(*prompt);
    return true;
  }
  if (find(scene, "SS_Booster_PriceButtonFree.png")) return false;
  const auto* veil = search<Spotlight>(scene);
  if (!veil) return false;
  AutoPlayer::tap(veil->place());
  return true;
}

void Traveler::answerPopup(Node& popup) const {
  if (auto* dialog = dynamic_cast<LevelStartDialog*>(&popup); dialog && canBuy(worldOf(dialog->start().level))) {
    tapOn(dialog->upgradeButton());
    return;
  }
  for (const char* answer : Answers) {
    const Sprite* button = find(popup, answer);
    if (!button) continue;
    tapOn(*button);
    return;
  }
}

void Traveler::shop() {
  auto& screen = dynamic_cast<UpgradeScreen&>(*stage().scene());
  for (const UpgradeCard* card : screen.cards()) {
    if (card->locked || card->item.complete() || card->item.price() > game().TotalCoin) continue;
    tapOn(*card);
    return;
  }
  tapOn(*find(screen, "SF_Back.png"));
}

/// A map usually opens the next dialog by itself. If it doesn't, the reward box is full, or the next level is in
/// another world, which has to be chosen on the world chooser.
void Traveler::useMap() {
  auto& map = dynamic_cast<LevelMap&>(*stage().scene());
  const WorldSet& set = selectedWorldSet();
  pause_ = 1.5f;
  const Sprite* box = find(map, "MLS_RewardBoxBtn.png");
  if (box && settings().getInt(set.caps) >= CapsForNextBlock) {
    tapOn(*box);
  } else if (const LevelButton* level = map.button(settings().getInt(set.openLevel))) {
    tapOn(*level);
  } else {
    stage().pressBackKey();
  }
}

/// Opens the newest world, which is the last one without a lock.
void Traveler::chooseWorld() const {
  const WorldSet& set = selectedWorldSet();
  const std::string tile = &set == &FirstWorldSet ? "MLS_Level_" : "MLS2_Level_";
  for (int number = set.worlds(); number > 0; --number) {
    const Sprite* found = find(*stage().scene(), tile + std::to_string(number) + ".png");
    if (!found) continue;
    tapOn(*found);
    return;
  }
}
