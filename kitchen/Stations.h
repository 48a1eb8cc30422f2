#pragma once

#include <vector>

#include "kitchen/CookSlot.h"
#include "kitchen/Machine.h"
#include "kitchen/RackSlot.h"

class Kitchen;

/// Everything at the counter that cooks, holds or fills, built from the kitchen's table and worked by taps.
class Stations : public Node {
 public:
  Stations(Kitchen& kitchen, const KitchenTable& table);

  /// Shows what the player owns.
  void UnLockItem();
  /// Gives the player what the level brings, and shows it off.
  void unlockFor(int level);

  /// Lets a tap do its work; answers whether it did anything. Points are those of the kitchen's floor.
  bool tap(Vec2 point);
  /// The same for one row of the tap table alone.
  bool tap(const TapRow& row, Vec2 point);

  /// Wakes all machines. They also wake each other, when a batch is served up or a place has become free.
  void SoupReady();
  /// Lets time pass for everything that cooks.
  void cook();
  /// Gives all ready food its whole time again before it burns.
  void keepFresh();

  // For whoever looks at the counter from outside.
  const std::vector<CookSlot*>& cookSlots() const { return cookSlots_; }
  const std::vector<RackSlot*>& rackSlots() const { return rackSlots_; }
  const Sprite* source(const std::string& part) const;
  /// What a row of the tap table is about: the source, or else the place that has come furthest.
  const Node* find(const TapRow& row) const;

 private:
  struct SourceNode {
    const Source* source;
    Sprite* node;
  };
  struct SceneryNode {
    const Scenery* scenery;
    Sprite* node;
  };
  struct MachineNode {
    Machine* machine;
    std::string rack;
    std::string time;    // its key
    std::string unlock;  // its key
    bool wakesOthers;
  };

  void addSlots(const KitchenTable& table);
  void addMachines(const KitchenTable& table);
  std::vector<RackSlot*> slotsOf(const std::string& rack) const;
  RackSlot* slotFor(const std::string& part) const;

  bool throwAway(const std::string& bank, Vec2 point);
  bool take(const std::string& part, Vec2 point);
  bool cookPart(const std::string& part);
  bool moveFood(const std::string& bank, Vec2 point);
  bool serve(const std::string& rack, Vec2 point);
  void dishTaken(RackSlot& slot);

  Kitchen& kitchen_;
  const KitchenTable& table_;
  std::vector<SceneryNode> scenery_;
  std::vector<SourceNode> sources_;
  std::vector<CookSlot*> cookSlots_;
  std::vector<RackSlot*> rackSlots_;
  std::vector<std::pair<const CookSlot*, Sprite*>> locks_;
  std::vector<MachineNode> machines_;
  int dustbinSecond_ = 0;  // of the last tap on burnt food
};
