#pragma once

#include "engine/Label.h"
#include "maps/BoosterSlot.h"
#include "maps/CapHunt.h"
#include "popups/Popup.h"

class LevelStartDialog;
class MapLessons;
struct LevelEntry;

/// The screen on which a dialog opens, as far as the dialog talks to it.
class DialogBelow {
 public:
  virtual ~DialogBelow() = default;
  virtual void OpenUpgradeScreen() = 0;
  /// The dialog has gone, and nothing was played.
  virtual void dialogClosed() = 0;
  virtual MapLessons* lessons() const { return nullptr; }
};

/// How a dialog tells the goal and the rule.
struct DialogLook {
  TextStyle word{.size = 23, .color = Orange};
  TextStyle number{.size = 32, .color = Orange};
  bool clockIsRule = false;
};

/// The board from which a level starts: its goal, its rule, the tiers won so far, and the boosters that can be
/// switched on before it. It swings in over a level map. Its buttons act only while it stands still.
class LevelStartDialog : public Popup {
 public:
  LevelStartDialog(DialogBelow& below, LevelTier start, const DialogLook& look = {});

  void onKeyReleased() override { PopupClose(); }

  LevelTier start() const { return start_; }
  /// Gives all boosters back that are switched on, because the level isn't played.
  void giveBoostersBack();

  // What a lesson may point at.
  Node& challenge() { return *challenge_; }
  Node& slot(Booster booster);
  Node& play() { return *play_; }
  Node& upgrade() { return *upgrade_; }

 protected:
  /// Leads to the kitchen.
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

  DialogBelow& below_;
  LevelTier start_;
  std::vector<BoosterSlot*> slots_;
  std::vector<Sprite*> stars_;
  Node* challenge_ = nullptr;  // what makes this level hard
  Button* play_ = nullptr;
  Button* upgrade_ = nullptr;
  bool ready_ = false;
};
