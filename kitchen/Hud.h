#pragma once

#include <functional>
#include <optional>
#include <vector>

#include "app/Boosters.h"
#include "app/LevelData.h"
#include "engine/Label.h"
#include "engine/Progress.h"

/// The upper edge of a kitchen: how far the goal is, who is still to come or how much time is left, the running
/// combo, and the buttons for the pause and for the three boosters that are used while playing. It hangs from the edge
/// of what can be seen of the floor. Points are those of the floor.
class Hud : public Node {
 public:
  Hud(const LevelEntry& level, float floorSize);

  /// Brings what stands at the sides to where the window's edges are now.
  void keepToSides();

  void showGoal(int reached);
  /// The customers still to come or, against the clock, the seconds left.
  void showCount(int count);

  /// Shows how long the combo is; when its time is up `over` is called.
  void showCombo(int dishes, std::function<void()> over);

  /// Shows which boosters the player knows, and how many there are.
  void showBoosters();
  /// The unlocked booster whose button is there, if any.
  std::optional<Booster> boosterAt(Vec2 point) const;
  bool pauseAt(Vec2 point) const { return pause_->box().contains(point - position); }
  const Node& button(Booster booster) const { return *find(booster).button; }
  Vec2 buttonPlace(Booster booster) const { return position + button(booster).position; }
  void squashButton(Booster booster);

  /// Where things fly that count for the goal.
  Vec2 panelPlace() const { return position + panel_->position; }
  Vec2 goalPlace() const;
  /// Where the icon of the level's rule belongs.
  Vec2 rulePlace() const;

 private:
  struct BoosterButton {
    Booster booster;
    const char* picture;
    Sprite* button;
    Sprite* badge;
    Label* count;
  };

  float sideShift() const;
  const BoosterButton& find(Booster booster) const;
  void addCombo();
  void addBoosters();
  void addChosenBoosters();

  const LevelEntry& level_;
  const float floorSize_;
  float sideShift_;  // of what stands at the sides
  Sprite* panel_;
  Label* count_;
  Progress* goal_;
  Label* goalText_;
  Progress* comboBar_ = nullptr;
  Progress* comboRing_ = nullptr;
  Sprite* pause_;
  std::vector<BoosterButton> boosters_;
};
