#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "kitchen/Kitchen.h"
#include "tests/Preparation.h"

/// How well an automatic player plays.
struct Skill {
  float secondsPerTap = 0.8f;
  bool cooksAhead = false;  // starts food before it is ordered
};

/// Plays any kitchen as a person would: looks at the counter, works out what the most impatient customer still needs,
/// and taps the screen at the pace of its skill. It learns from the kitchen's table how dishes are made.
class AutoPlayer {
 public:
  explicit AutoPlayer(Skill skill = {}) : skill_(skill) {}

  /// Advances the player by `dt` seconds, but not the stage. Taps if the hand is free and there is something to do.
  void play(Kitchen& kitchen, float dt);
  /// Plays, and advances the stage, until `done` returns true or `seconds` have passed.
  void playUntil(const std::function<bool()>& done, Kitchen& kitchen, float seconds);

  static void tap(Vec2 place);

 private:
  /// What to do with food that is ready: tap it, or leave it where it is because there is no room for it yet.
  enum class WhenReady { Tap, Keep };

  Vec2 lessonTap() const;
  std::optional<Vec2> nextTap();
  bool tooLateFor(const Preparation& preparation, const Customer& customer) const;
  std::optional<Vec2> prepare();
  std::optional<Vec2> bringCloser(const Preparation& preparation, WhenReady whenReady = WhenReady::Tap);
  std::optional<Vec2> bringPart(const std::string& part, const Station& to);
  std::optional<Vec2> saveFromFire() const;
  std::optional<Vec2> clearAway() const;
  std::optional<Vec2> freePlate() const;

  const Skill skill_;
  float busy_ = 0;
  Kitchen* kitchen_ = nullptr;
  std::vector<const Place*> spokenFor_;  // already reserved for a customer
};
