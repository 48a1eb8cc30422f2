#pragma once

#include "app/Doors.h"
#include "app/Screen.h"
#include "app/WorldSet.h"
#include "engine/ScrollView.h"
#include "maps/CapHunt.h"
#include "maps/LevelStartDialog.h"
#include "popups/MapBelow.h"

class LevelButton;

/// What both level maps have in common: a world's backdrop with its levels along a path, the shop that leads to
/// the world's upgrades, and the reward box behind the last block of ten. A level is started from here, and here
/// the player comes back to from a kitchen. A map shows the world SelectedLevelScreenLevel and decides by itself
/// what opens first.
class LevelMap : public Screen, public MapBelow, public DialogBelow {
 public:
  /// Opens the dialog from which a level starts. There is one at a time; while it stands this does nothing.
  void LevelStartPopupOpen(LevelTier start);
  void openSoon(LevelTier start, float seconds = Soon);
  void dialogClosed() override { dialog_ = nullptr; }
  void OpenUpgradeScreen() override;

  /// Looks for the next tier on the way to a missing cap and opens its dialog, if there is one.
  void FindKeyMethod();
  /// The same, for a player who has nothing left to do here. The way may lead to the map of another world.
  void FindJobMethod();

  void AfterHotoffer() override { AfterRewardScreen(); }
  void AfterRewardScreen() override {
    lockFor(Soon);  // until the dialog comes
    goOn();
  }
  void onKeyReleased() override;
  void onReshape() override;

  Node& backdrop() { return *backdrop_; }
  ScrollView& view() { return *view_; }
  LevelButton* button(int level) const;
  MapLessons* lessons() const override { return lessons_; }

 protected:
  static constexpr float Soon = 0.3f;  // seconds until a dialog comes

  explicit LevelMap(const WorldSet& set);

  int shownWorld() const { return world_; }
  int openLevel() const { return openLevel_; }
  /// Whether the shown world is the one in which the player goes on.
  bool showsOpenLevel() const { return worldOf(openLevel_) == world_; }

  /// What happens by itself on a new map: a lesson, a reward or an offer, and then the dialog of the next level.
  void openByItself(float untilDialog = Soon);
  /// The reward box, if the caps for it are together.
  Button* fullBox() const { return boxFull_ ? rewardBox_ : nullptr; }

  MapLessons* lessons_ = nullptr;  // only the first map has some

 private:
  void forgetLastLevel();
  void addBackdrop();
  void addShop();
  void addLevels();
  void addRewardBox(Vec2 place);
  void onButtonClick(int level);
  void openRewardBox();
  bool startRewardDay();
  LevelTier nextTier() const { return {openLevel_, firstUnwonTier(openLevel_)}; }
  /// The level that was lost last, or left for the upgrades, until a dialog has opened after it.
  std::optional<LevelTier> retry() const;
  /// Opens the level to play now, unless there is something to learn first.
  void goOn(float untilDialog = Soon);
  void leaveTo(Doors::Maker scene, float fade = 0);

  const WorldSet& set_;
  int openLevel_;
  int world_;
  ScrollView* view_;
  Sprite* backdrop_;
  std::vector<LevelButton*> buttons_;
  Button* rewardBox_ = nullptr;
  bool boxFull_ = false;
  LevelStartDialog* dialog_ = nullptr;
};
