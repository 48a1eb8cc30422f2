#pragma once

#include <span>

#include "tests/AutoPlayer.h"

/// Something that people do by mistake, or because the doorbell rings.
struct Slip {
  float every;  // so many seconds, on average
  float takes;  // seconds until they play on
  void (*happens)(Kitchen& kitchen);
};

/// Those of somebody who is new to the game.
extern const std::span<const Slip> BeginnersSlips;
/// All that can go wrong, as often as it never does.
extern const std::span<const Slip> AllSlips;

/// Plays like the automatic player, but errs.
class ErringPlayer {
 public:
  ErringPlayer(Skill skill, std::span<const Slip> slips) : player_(skill), slips_(slips) {}

  void play(Kitchen& kitchen, float dt);

 private:
  AutoPlayer player_;
  std::span<const Slip> slips_;
  float distracted_ = 0;  // for so many seconds
};
