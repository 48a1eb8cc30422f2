#pragma once

#include "engine/Label.h"
#include "maps/BoosterSlot.h"
#include "maps/CapHunt.h"
#include "popups/Popup.h"

class MapLessons;
struct LevelEntry;

/// What a level-start dialog needs from the screen on which it opens.
class DialogHost {
 public:
  virtual ~DialogHost() = default;
  virtual void OpenUpgradeScreen() = 0;
  /// Called when the dialog has closed without starting a level.
  virtual void dialogClosed() = 0;
  virtual MapLessons* lessons() const { return nullptr; }
};

/// Text styles for the goal and the rule, and whether a time limit is shown as the rule.
struct DialogLook {
  TextStyle word{.size = 23, .color = Orange};
  TextStyle number{.size = 32, .color = Orange};
  bool clockIsRule = false;
};

/// The dialog from which a level is started. Shows the level's goal and rule, the tiers won so far and the boosters
/// that can be switched on. The play, upgrade and close buttons work only while the board is at rest.
class LevelStartDialog : public Popup {
 public:
  LevelStartDialog(DialogHost& host, LevelTier start, const DialogLook& look = {});

  void onKeyReleased() override { PopupClose(); }

  LevelTier start() const { return start_; }
  /// Gives back all boosters that are switched on, because the level won't be played.
  void giveBoostersBack();

  // Nodes that a lesson may point at.
  Node& challenge() { return *challenge_; }
  Node& slot(Booster booster);
  Node& playButton() { return *play_; }
  Node& upgradeButton() { return *upgrade_; }

 protected:
  /// Opens the kitchen.
  virtual void ReplacePlayArea();

  const std::vector<BoosterSlot*>& slots() const { return slots_; }
  const std::vector<Sprite*>& stars() const { return stars_; }  // by tier

 private:
  void addGoal(const LevelEntry& level, const DialogLook& look);
  void addRule(const char* icon, const char* text, const TextStyle& word);
  void addStars();
  void addSlots();
  void addButtons();
  void swingIn();
  void PopupClose();
  void PlayAction();
  /// Makes the board wobble and fly off.
  void swingOut(float seconds, std::function<void()> then);

  DialogHost& host_;
  LevelTier start_;
  std::vector<BoosterSlot*> slots_;
  std::vector<Sprite*> stars_;
  Node* challenge_ = nullptr;  // what makes this level hard
  Button* play_ = nullptr;
  Button* upgrade_ = nullptr;
  bool ready_ = false;
};
