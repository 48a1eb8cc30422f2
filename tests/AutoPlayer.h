#pragma once

#include <optional>
#include <string>
#include <vector>

#include "kitchen/Kitchen.h"

/// How well somebody plays.
struct Skill {
  float secondsPerTap = 0.8f;
  bool cooksAhead = false;  // starts food before anybody orders it
};

/// Plays any kitchen as a person does: looks at the counter, thinks what the most impatient customer still
/// needs, and taps places on the screen, one each so many seconds. How a dish is made it works out from the
/// kitchen's own table.
class AutoPlayer {
 public:
  explicit AutoPlayer(Skill skill = {}) : skill_(skill) {}

  /// Lets time pass for the hand, and taps when it is free and there is something to do.
  void play(Kitchen& kitchen, float dt);

  /// A way from an empty place to a dish: the parts to put on it, one after the other, and what lies there then.
  struct Way {
    const Rack* rack = nullptr;
    std::vector<std::string> parts;
    std::vector<std::string> contents;  // contents[i] is what lies there before parts[i]; the last one is the dish
  };
  /// The shortest way to a dish; without a rack if there is none.
  static Way wayTo(const KitchenTable& table, int dish);
  /// Whether a dish can be made from what the kitchen offers.
  static bool canMake(Kitchen& kitchen, int dish);
  /// The middle of something on the counter, on the stage.
  static Vec2 middleOf(const Node& node) { return node.toStage()(node.size.middle()); }

 private:
  Vec2 lessonTap() const;
  std::optional<Vec2> nextTap();
  std::optional<Vec2> prepare();
  std::optional<Vec2> tapFor(int dish);
  std::optional<Vec2> bring(const std::string& part);
  std::optional<Vec2> clearAway() const;

  const Skill skill_;
  float busy_ = 0;
  Kitchen* kitchen_ = nullptr;
  std::vector<const Node*> spokenFor_;  // places whose food is meant for a customer already thought of
};
