#pragma once

#include <functional>
#include <optional>
#include <vector>

#include "app/Boosters.h"
#include "app/LevelData.h"
#include "engine/Label.h"
#include "engine/Progress.h"

/// The display at the top of a kitchen: progress toward the goal, remaining customers or time, the current combo, the
/// pause button, and the buttons of the three boosters that are used during play. It is aligned with the top of the
/// visible part of the floor. Points are in floor coordinates.
class Hud : public Node {
 public:
  Hud(const LevelEntry& level, float floorSize);

  /// Moves the buttons at the sides to the current edges of the window.
  void keepToSides();

  void showGoal(int reached);
  /// Shows how many customers are left or, in levels against the clock, how many seconds.
  void showCount(int count);

  /// Shows the number of dishes in the combo, and calls `onEnd` when its time is up.
  void showCombo(int dishes, std::function<void()> onEnd);

  /// Shows which boosters are unlocked, and how many of each the player has.
  void showBoosters();
  /// Returns the unlocked booster whose button is at `point`, if any.
  std::optional<Booster> boosterAt(Vec2 point) const;
  bool pauseAt(Vec2 point) const { return pause_->box().contains(point - position); }
  const Node& button(Booster booster) const { return *find(booster).button; }
  Vec2 buttonPlace(Booster booster) const { return position + button(booster).position; }
  void squashButton(Booster booster);

  /// Where bonuses fly to and, at the start of a level, the goal.
  Vec2 panelPlace() const { return position + panel_->position; }
  Vec2 goalPlace() const;
  /// Returns the position of the icon for the level's rule.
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
  float sideShift_;  // how far the buttons at the sides are moved outward
  Sprite* panel_;
  Label* count_;
  Progress* goal_;
  Label* goalText_;
  Progress* comboBar_ = nullptr;
  Progress* comboRing_ = nullptr;
  Sprite* pause_;
  std::vector<BoosterButton> boosters_;
};
