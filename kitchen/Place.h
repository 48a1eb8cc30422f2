#pragma once

#include "engine/Particles.h"
#include "kitchen/KitchenTable.h"
#include "kitchen/TimeRing.h"

/// One place of a station, with what lies there: a pan, a plate, a glass, a machine. A plate is a fire that takes no
/// time.
class Place : public Node {
 public:
  enum class Phase { Free, Working, Ready, Burnt };

  Place(const Station& station, int number);

  const Station& station;
  const int number;  // from 1

  Phase phase() const { return phase_; }
  /// What lies here; the empty place if nothing does.
  const Food& food() const { return *food_; }
  float rest() const { return rest_; }
  /// Until the food is ready or burns.
  float timeLeft() const { return left_; }

  /// What a part makes of what lies here now, or nothing if it can't go here.
  const Food* makes(const std::string& part) const;
  /// Puts food here that is ready at once.
  void put(const Food& food);
  /// Puts food here that needs time. A burn time of 0 means that it never burns.
  void work(const Food& food, float time, float burnTime);
  /// Lets food grow from the bottom up while it is still being poured in.
  void rise(const Food& food, float time);
  void clear();
  /// Ready food gets its whole time again before it burns.
  void keepFresh();
  /// Lets time pass. Answers true in the moment in which the phase changes.
  bool tick(float dt);

 private:
  struct Cloud {
    const Steam& steam;
    Particles* particles;
    bool rises = false;
  };

  void enter(Phase phase, float time);
  void show(const Film& film, float time = 0);
  void hop();
  void pour();
  void steam();

  Phase phase_ = Phase::Free;
  const Food* food_;
  float rest_;
  float time_ = 0;  // of the present phase; for ever if 0
  float left_ = 0;
  float burnTime_ = 0;
  Sprite* picture_;
  Sprite* lid_ = nullptr;
  Sprite* jug_ = nullptr;
  TimeRing* ring_ = nullptr;  // only where a key tells the time
  std::vector<Cloud> clouds_;
};
