#pragma once

#include "app/Doors.h"
#include "app/Screen.h"
#include "app/WorldSet.h"
#include "engine/ScrollView.h"
#include "maps/CapHunt.h"
#include "maps/LevelStartDialog.h"
#include "popups/MapHost.h"

class LevelButton;

/// Base class of the two level maps: a world's backdrop with its levels along a path, the shop that leads to the
/// world's upgrades, and the reward box after the newest block of ten levels. Levels are started from here, and the
/// player returns here from the kitchen. Shows the world given by `SelectedLevelScreenLevel`.
class LevelMap : public Screen, public MapHost, public DialogHost {
 public:
  /// Opens the level-start dialog, unless one is already open.
  void LevelStartPopupOpen(LevelTier start);
  void scheduleDialog(LevelTier start, float seconds = DialogDelay);
  void dialogClosed() override { dialog_ = nullptr; }
  void OpenUpgradeScreen() override;

  /// Opens the dialog for the next tier that leads to a missing cap, if there is one.
  void FindKeyMethod();
  /// Does the same for a player who tapped a level that is completely won. May switch to the map of another world.
  void FindJobMethod();

  void AfterHotoffer() override { AfterRewardScreen(); }
  void AfterRewardScreen() override {
    lockFor(DialogDelay);  // until the dialog opens
    openNextDialog();
  }
  void onKeyReleased() override;
  void onReshape() override;

  Node& backdrop() { return *backdrop_; }
  ScrollView& view() { return *view_; }
  LevelButton* button(int level) const;
  MapLessons* lessons() const override { return lessons_; }

 protected:
  static constexpr float DialogDelay = 0.3f;  // seconds until a dialog opens

  explicit LevelMap(const WorldSet& set);

  int shownWorld() const { return world_; }
  int highestOpenLevel() const { return openLevel_; }
  /// Returns whether this map contains the open level.
  bool showsOpenLevel() const { return worldOf(openLevel_) == world_; }

  /// Opens what a new map shows on its own: a lesson, a reward or an offer, and then the dialog for the next level.
  void openFirstPopup(float untilDialog = DialogDelay);
  /// Returns the reward box if the player has enough caps to open it, otherwise null.
  Button* fullBox() const { return boxFull_ ? rewardBox_ : nullptr; }

  MapLessons* lessons_ = nullptr;  // null on the second set's map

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
  /// Returns the tier to offer again: the last one that was lost, left for the upgrades or picked by FindJobMethod.
  /// Nothing if it is on another map or already won. The next dialog clears it.
  std::optional<LevelTier> tierToRetry() const;
  /// Opens the dialog for the level to play next, unless a lesson comes first or that level is on another map.
  void openNextDialog(float untilDialog = DialogDelay);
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
