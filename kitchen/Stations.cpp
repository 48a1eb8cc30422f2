#include "kitchen/Stations.h"

#include <algorithm>

#include "engine/Audio.h"
#include "engine/Engine.h"
#include "kitchen/Gestures.h"
#include "kitchen/Kitchen.h"

namespace {

constexpr float FreePlaceWakes = 0.5f;

bool owned(const std::string& key) { return key.empty() || settings().getBool(key); }

}  // namespace

Stations::Stations(Kitchen& kitchen, const KitchenTable& table) : kitchen_(kitchen), table_(table) {
  for (const Scenery& scenery : table.scenery) {
    scenery_.push_back({&scenery, add<Sprite>(scenery.picture, scenery.place)});
  }
  for (const Source& source : table.sources) {
    sources_.push_back({&source, add<Sprite>(source.picture, source.place)});
    sources_.back().node->mirrored = source.mirrored;
  }
  addSlots(table);
  addMachines(table);
  UnLockItem();
}

void Stations::addSlots(const KitchenTable& table) {
  // From the last to the first, because the first stands in front.
  for (const Rack& rack : table.racks) {
    for (size_t i = rack.spots.size(); i > 0; --i) rackSlots_.push_back(add<RackSlot>(rack, static_cast<int>(i)));
  }
  for (const CookBank& bank : table.cookBanks) {
    for (size_t i = bank.spots.size(); i > 0; --i) {
      cookSlots_.push_back(add<CookSlot>(bank, static_cast<int>(i)));
      const Spot& spot = bank.spots[i - 1];
      if (!spot.lock.empty()) locks_.emplace_back(cookSlots_.back(), add<Sprite>(spot.lock, spot.lockPlace));
    }
  }
  const auto byNumber = [](const auto* one, const auto* other) { return one->number < other->number; };
  std::ranges::stable_sort(rackSlots_, byNumber);
  std::ranges::stable_sort(cookSlots_, byNumber);
}

void Stations::addMachines(const KitchenTable& table) {
  for (const Filler& filler : table.fillers) {
    auto* machine = add<FillerMachine>(filler, slotsOf(filler.rack));
    machines_.push_back({machine, filler.rack, filler.time, filler.unlock, filler.serves == Filler::Serves::Glasses});
  }
  for (const Kettle& kettle : table.kettles) {
    machines_.push_back({add<KettleMachine>(kettle, slotsOf(kettle.rack)), kettle.rack, kettle.time, "", false});
  }
}

std::vector<RackSlot*> Stations::slotsOf(const std::string& rack) const {
  std::vector<RackSlot*> slots;
  const auto stands = [&rack](const RackSlot* slot) { return slot->rack.name == rack; };
  std::ranges::copy_if(rackSlots_, std::back_inserter(slots), stands);
  return slots;
}

const Sprite* Stations::source(const std::string& part) const {
  const auto found = std::ranges::find_if(sources_, [&](const SourceNode& node) { return node.source->part == part; });
  return found == sources_.end() ? nullptr : found->node;
}

const Node* Stations::find(const TapRow& row) const {
  if (row.verb == TapRow::Verb::Take) return source(row.what);
  const Node* found = nullptr;
  for (const CookSlot* slot : cookSlots_) {
    if (slot->bank.name == row.what && (!found || slot->phase() != CookSlot::Phase::Free)) found = slot;
  }
  for (const RackSlot* slot : rackSlots_) {
    if (slot->rack.name == row.what && (!found || !slot->empty())) found = slot;
  }
  return found;
}

void Stations::UnLockItem() {
  for (auto& [scenery, node] : scenery_) node->visible = scenery->until.empty() || !settings().getBool(scenery->until);
  for (auto& [source, node] : sources_) node->visible = owned(source->unlock);
  for (MachineNode& node : machines_) node.machine->visible = owned(node.unlock);
  for (CookSlot* slot : cookSlots_) slot->visible = slot->number <= settings().getInt(slot->bank.count);
  for (RackSlot* slot : rackSlots_) {
    slot->visible = owned(slot->rack.unlock) && slot->number <= settings().getInt(slot->rack.count);
  }
  for (auto& [slot, lock] : locks_) lock->visible = !slot->visible;
}

void Stations::unlockFor(int level) {
  for (auto& [source, node] : sources_) {
    if (source->level != level || owned(source->unlock)) continue;
    settings().setBool(source->unlock, true);
    if (source->lesson > 0) settings().setInt(table_.tutorialKey, source->lesson);
    settings().flush();
    UnLockItem();
    for (const char* sparks : {"ShineParticle.plist", "EGT1CChikenAdd.plist"}) {
      add<Particles>(sparks, node->position)->z = 100;
    }
    node->scale = {0, 0};
    node->run(sequence(delay(0.5f), scaleTo(0.2f, 1.2f), scaleTo(0.2f, 1)));
  }
}

bool Stations::tap(Vec2 point) {
  return std::ranges::any_of(table_.taps, [&](const TapRow& row) { return tap(row, point); });
}

bool Stations::tap(const TapRow& row, Vec2 point) {
  switch (row.verb) {
    case TapRow::Verb::Dustbin: return throwAway(row.what, point);
    case TapRow::Verb::Take: return take(row.what, point);
    case TapRow::Verb::Move: return moveFood(row.what, point);
    case TapRow::Verb::Serve: return serve(row.what, point);
  }
  return false;
}

/// Two taps on burnt food within one second of the clock throw it away.
bool Stations::throwAway(const std::string& bank, Vec2 point) {
  for (CookSlot* slot : cookSlots_) {
    if (slot->bank.name != bank || slot->phase() != CookSlot::Phase::Burnt || !slot->box().contains(point)) continue;
    const int second = platform().localTime().second;
    if (std::exchange(dustbinSecond_, second) != second) {
      wobble(*slot, slot->rest());
      continue;
    }
    slot->clear();
    audio().playEffect("MoveDustbin.wav");
    kitchen_.isDustbinUseCall(*slot);
    return true;
  }
  return false;
}

/// A part from its source goes onto a fire or straight onto a rack, whichever takes it.
bool Stations::take(const std::string& part, Vec2 point) {
  const auto found = std::ranges::find_if(sources_, [&](const SourceNode& node) { return node.source->part == part; });
  if (!found->node->visible || !found->node->box().contains(point)) return false;
  if (cookPart(part)) {
    pop(*found->node);
    return true;
  }
  RackSlot* slot = slotFor(part);
  if (!slot) return false;
  slot->put(part);
  if (slot->rack.pulses) pop(*slot, slot->rest());
  pop(*found->node);
  if (!found->source->sound.empty()) audio().playEffect(found->source->sound);
  return true;
}

bool Stations::cookPart(const std::string& part) {
  for (CookSlot* slot : cookSlots_) {
    const auto recipe = std::ranges::find(slot->bank.recipes, part, &Recipe::raw);
    if (recipe == slot->bank.recipes.end() || !slot->visible || slot->phase() != CookSlot::Phase::Free) continue;
    slot->put(*recipe, kitchen_.stationTime(slot->bank.time), kitchen_.burnTime());
    audio().playEffect(kitchen_.frySound(slot->bank));
    return true;
  }
  return false;
}

RackSlot* Stations::slotFor(const std::string& part) const {
  const auto free = [&part](const RackSlot* slot) { return slot->visible && slot->takes(part); };
  const auto found = std::ranges::find_if(rackSlots_, free);
  return found == rackSlots_.end() ? nullptr : *found;
}

bool Stations::moveFood(const std::string& bank, Vec2 point) {
  for (CookSlot* slot : cookSlots_) {
    if (slot->bank.name != bank || slot->phase() != CookSlot::Phase::Ready || !slot->box().contains(point)) continue;
    RackSlot* target = slotFor(slot->recipe()->gives);
    if (!target) {
      wobble(*slot, slot->rest());
      continue;
    }
    target->put(slot->recipe()->gives);
    slot->clear();
    pop(*slot, slot->rest());
    pop(*target, target->rest());
    audio().playEffect("Common_Tap.wav");
    return true;
  }
  return false;
}

bool Stations::serve(const std::string& rack, Vec2 point) {
  for (RackSlot* slot : rackSlots_) {
    if (slot->rack.name != rack || !slot->visible || !slot->box().contains(point)) continue;
    if (slot->content().dishes.empty()) {
      if (slot->rack.wobbles) wobble(*slot, slot->rest());
      continue;
    }
    if (!slot->rack.tapSound.empty()) audio().playEffect(slot->rack.tapSound);
    if (slot->rack.pulses) pop(*slot, slot->rest());
    const std::vector<int>& dishes = slot->content().dishes;
    const bool taken = std::ranges::any_of(dishes, [&](int dish) { return kitchen_.ItemValidation(dish, *slot); });
    if (taken) {
      dishTaken(*slot);
    } else if (slot->rack.wobbles) {
      wobble(*slot, slot->rest());
    }
    return true;
  }
  return false;
}

void Stations::dishTaken(RackSlot& slot) {
  slot.clear();
  for (MachineNode& node : machines_) {
    if (node.rack != slot.rack.name) continue;
    if (node.wakesOthers) {
      after(FreePlaceWakes, &Stations::SoupReady);
    } else {
      node.machine->wake(kitchen_.stationTime(node.time));
    }
  }
}

void Stations::SoupReady() {
  for (MachineNode& node : machines_) node.machine->wake(kitchen_.stationTime(node.time));
}

void Stations::keepFresh() {
  for (CookSlot* slot : cookSlots_) slot->keepFresh();
}

void Stations::cook() {
  const float dt = stage().frameTime();
  for (CookSlot* slot : cookSlots_) {
    if (!slot->tick(dt)) continue;
    if (slot->phase() == CookSlot::Phase::Ready) {
      audio().playEffect("served.wav");
    } else {
      if (!slot->bank.burnSound.empty()) audio().playEffect(slot->bank.burnSound);
      kitchen_.BurnItemCall(*slot);
    }
  }
  for (MachineNode& node : machines_) {
    if (node.machine->tick(dt) && node.wakesOthers) after(0, &Stations::SoupReady);
  }
}
