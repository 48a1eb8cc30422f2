#pragma once

#include "engine/Particles.h"
#include "kitchen/KitchenTable.h"
#include "kitchen/TimeRing.h"

/// One place of a station, with the food on it: a pan, plate, glass or machine. A plate is a pan that needs no time.
class Place : public Node {
 public:
  enum class Phase { Free, Working, Ready, Burnt };

  Place(const Station& station, int number);

  const Station& station;
  const int number;  // from 1

  Phase phase() const { return phase_; }
  /// Returns the food on this place, or the station's entry for an empty place.
  const Food& food() const { return *food_; }
  float normalScale() const { return normalScale_; }
  /// Returns the seconds until the food is ready or burns; 0 if it never burns.
  float timeLeft() const { return left_; }

  /// Returns the food that results from adding `part` to this place now, or null if it can't be added.
  const Food* foodWith(const std::string& part) const;
  /// Puts down food that is ready immediately.
  void put(const Food& food);
  /// Puts down food that is ready after `time` seconds. It burns `burnTime` seconds later, or never if that is 0.
  void startCooking(const Food& food, float time, float burnTime);
  /// Shows food rising from the bottom while it is being poured in.
  void rise(const Food& food, float time);
  void clear();
  /// Restarts the time until ready food burns.
  void keepFresh();
  /// Advances time by `dt` seconds. Returns true if the phase has changed.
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
  float normalScale_;
  float time_ = 0;  // length of the current phase; 0 means forever, except for Working
  float left_ = 0;
  float burnTime_ = 0;
  Sprite* picture_;
  Sprite* lid_ = nullptr;
  Sprite* jug_ = nullptr;
  TimeRing* ring_ = nullptr;  // only if a key holds the cooking time
  std::vector<Cloud> clouds_;
};
