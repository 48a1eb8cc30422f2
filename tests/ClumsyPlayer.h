#pragma once

#include <span>

#include "tests/AutoPlayer.h"

/// Something that players do by mistake, or because they are distracted.
struct Mistake {
  float every;  // average seconds between two of them
  float takes;  // seconds until the player goes on
  void (*happens)(Kitchen& kitchen);
};

extern const std::span<const Mistake> BeginnersMistakes;
/// All kinds of mistakes, far more often than anybody would make them.
extern const std::span<const Mistake> AllMistakes;

/// Plays like the automatic player, but makes mistakes.
class ClumsyPlayer {
 public:
  ClumsyPlayer(Skill skill, std::span<const Mistake> mistakes) : player_(skill), mistakes_(mistakes) {}

  void play(Kitchen& kitchen, float dt);

 private:
  AutoPlayer player_;
  std::span<const Mistake> mistakes_;
  float distracted_ = 0;  // seconds until it goes on
};
