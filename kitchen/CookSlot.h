#pragma once

#include "engine/Particles.h"
#include "kitchen/KitchenTable.h"
#include "kitchen/TimeRing.h"

/// One place on a fire: a pan or a place on the grill, with what cooks there.
class CookSlot : public Node {
 public:
  enum class Phase { Free, Cooking, Ready, Burnt };

  CookSlot(const CookBank& bank, int number);

  const CookBank& bank;
  const int number;  // from 1

  Phase phase() const { return phase_; }
  const Recipe* recipe() const { return recipe_; }
  float rest() const { return rest_; }

  /// Puts raw food on. A burn time of 0 means that it never burns.
  void put(const Recipe& recipe, float cookTime, float burnTime);
  void clear();
  /// Ready food gets its whole time again before it burns.
  void keepFresh();
  /// Lets time pass. Answers true in the moment in which the phase changes.
  bool tick(float dt);

 private:
  void enter(Phase phase, float time, const std::string& picture);
  void hop();

  Phase phase_ = Phase::Free;
  const Recipe* recipe_ = nullptr;
  float rest_;
  float time_ = 0;  // of the present phase; for ever if 0
  float left_ = 0;
  float burnTime_ = 0;
  Sprite* food_;
  TimeRing* ring_;
  Particles* steam_ = nullptr;
};
