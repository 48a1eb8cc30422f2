#pragma once

#include <functional>
#include <optional>
#include <string>
#include <vector>

#include "kitchen/Kitchen.h"
#include "tests/Ways.h"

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
  /// Plays until something has happened, for some seconds at the most. The stage goes on with it.
  void playUntil(const std::function<bool()>& done, Kitchen& kitchen, float seconds);

  static void tap(Vec2 place);

 private:
  /// Whether to tap a food that has got ready, or to leave it where it lies because there is no room for it yet.
  enum class AtLast { Tap, Keep };

  Vec2 lessonTap() const;
  std::optional<Vec2> nextTap();
  bool tooLateFor(const Way& way, const Customer& customer) const;
  std::optional<Vec2> prepare();
  std::optional<Vec2> bringCloser(const Way& way, AtLast atLast = AtLast::Tap);
  std::optional<Vec2> bringPart(const std::string& part, const Station& to);
  std::optional<Vec2> saveFromFire() const;
  std::optional<Vec2> clearAway() const;
  std::optional<Vec2> freePlate() const;

  const Skill skill_;
  float busy_ = 0;
  Kitchen* kitchen_ = nullptr;
  std::vector<const Place*> spokenFor_;  // whose food is meant for a customer already thought of
};
