#pragma once

#include "engine/Node.h"
#include "kitchen/KitchenTable.h"
#include "kitchen/TimeRing.h"

class RackSlot;

/// Something that fills a rack without being tapped. It stands idle until it is woken, then makes one batch
/// if a place of its rack is free.
class Machine : public Node {
 public:
  Machine(std::string part, std::vector<RackSlot*> slots) : part_(std::move(part)), slots_(std::move(slots)) {}

  virtual void wake(float time) = 0;
  /// Lets time pass. Answers true in the moment in which a batch has been served up.
  virtual bool tick(float dt) = 0;

 protected:
  /// The first place that the player owns and that is free.
  RackSlot* freeSlot() const;

  const std::string part_;
  const std::vector<RackSlot*> slots_;
};

/// The common machine: a pot, a fryer, an oven.
class FillerMachine : public Machine {
 public:
  FillerMachine(const Filler& filler, std::vector<RackSlot*> slots);

  const Filler& filler;

  void wake(float time) override;
  bool tick(float dt) override;

 private:
  void serveUp();

  float time_ = 0;
  float left_ = 0;
  bool busy_ = false;
  TimeRing* ring_;
  Sprite* inside_ = nullptr;
};

/// A kettle that walks to one cup after the other. With all of them full it looks again every moment.
class KettleMachine : public Machine {
 public:
  KettleMachine(const Kettle& kettle, std::vector<RackSlot*> slots);

  void wake(float time) override;
  bool tick(float dt) override;

 private:
  enum class Phase { Asleep, Waiting, Walking, Pouring };

  void walkTo(Vec2 place);

  const Kettle& kettle_;
  Phase phase_ = Phase::Asleep;
  float time_ = 0;
  float left_ = 0;
  RackSlot* cup_ = nullptr;
  Sprite* pot_;
  Sprite* stream_;
  TimeRing* ring_;
};
