#pragma once

#include <span>

#include "tests/AutoPlayer.h"

/// Something that players do by mistake, or because they are distracted.
struct Slip {
  float every;  // average seconds between two of them
  float takes;  // seconds until the player goes on
  void (*happens)(Kitchen& kitchen);
};

extern const std::span<const Slip> BeginnersSlips;
/// All kinds of mistakes, far more often than anybody would make them.
extern const std::span<const Slip> AllSlips;

/// Plays like the automatic player, but makes mistakes.
class ErringPlayer {
 public:
  ErringPlayer(Skill skill, std::span<const Slip> slips) : player_(skill), slips_(slips) {}

  void play(Kitchen& kitchen, float dt);

 private:
  AutoPlayer player_;
  std::span<const Slip> slips_;
  float distracted_ = 0;  // seconds until it goes on
};
