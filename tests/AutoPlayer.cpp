#include "tests/AutoPlayer.h"

#include <algorithm>
#include <deque>

#include "engine/Stage.h"

namespace {

constexpr float Glance = 0.2f;  // until somebody with nothing to do looks again

}  // namespace

void AutoPlayer::play(Kitchen& kitchen, float dt) {
  busy_ -= dt;
  if (busy_ > 0 || kitchen.paused() || !stage().inputOn) return;
  kitchen_ = &kitchen;
  const std::optional<Vec2> place = kitchen.guide().running() ? std::optional(lessonTap()) : nextTap();
  busy_ = place ? skill_.secondsPerTap : Glance;
  if (!place) return;
  stage().press(*place);
  stage().release(*place);
}

/// Follows the hand, or taps anywhere while a card asks for that.
Vec2 AutoPlayer::lessonTap() const {
  const Node* target = kitchen_->guide().target();
  return target ? middleOf(*target) : Stage::Middle;
}

std::optional<Vec2> AutoPlayer::nextTap() {
  if (const auto burnt = clearAway()) return burnt;
  std::vector<Customer*> customers = kitchen_->customers().active();
  std::ranges::stable_sort(customers, {}, &Customer::patience);
  spokenFor_.clear();
  for (const Customer* customer : customers) {
    for (int place = 0; place < 3; ++place) {
      if (customer->wanted(place) == 0) continue;
      if (const auto tap = tapFor(customer->wanted(place))) return tap;
    }
  }
  return skill_.cooksAhead ? prepare() : std::nullopt;
}

/// Puts the first part of a dish onto every free place, or on the fire for it: somebody will want it.
std::optional<Vec2> AutoPlayer::prepare() {
  for (const RackSlot* slot : kitchen_->stations().rackSlots()) {
    if (!slot->visible || !slot->empty() || std::ranges::count(spokenFor_, slot)) continue;
    if (const auto tap = bring(slot->rack.moves.front().part)) return tap;
  }
  return std::nullopt;
}

std::optional<Vec2> AutoPlayer::clearAway() const {
  for (const CookSlot* slot : kitchen_->stations().cookSlots()) {
    if (slot->phase() == CookSlot::Phase::Burnt && !kitchen_->level().UseDustbin) return middleOf(*slot);
  }
  return std::nullopt;
}

AutoPlayer::Way AutoPlayer::wayTo(const KitchenTable& table, int dish) {
  for (const Rack& rack : table.racks) {
    std::deque<Way> ways{{.rack = &rack, .parts = {}, .contents = {rack.contents.front().name}}};
    for (; !ways.empty(); ways.pop_front()) {
      const Way way = ways.front();
      const auto content = std::ranges::find(rack.contents, way.contents.back(), &Content::name);
      if (std::ranges::count(content->dishes, dish)) return way;
      for (const Move& move : rack.moves) {
        if (move.from != way.contents.back() || std::ranges::count(way.contents, move.to)) continue;
        Way longer = way;
        longer.parts.push_back(move.part);
        longer.contents.push_back(move.to);
        ways.push_back(std::move(longer));
      }
    }
  }
  return {};
}

/// What brings a customer closer to a dish: serving it, putting the next part on what comes nearest to it, or
/// starting it. Nothing if it only takes time, or if all places are taken.
std::optional<Vec2> AutoPlayer::tapFor(int dish) {
  const Way way = wayTo(kitchen_->table(), dish);
  if (!way.rack) return std::nullopt;
  for (size_t step = way.contents.size(); step-- > 0;) {
    for (const RackSlot* slot : kitchen_->stations().rackSlots()) {
      if (&slot->rack != way.rack || !slot->visible || slot->content().name != way.contents[step]) continue;
      if (std::ranges::count(spokenFor_, slot)) continue;
      spokenFor_.push_back(slot);
      return step == way.parts.size() ? middleOf(*slot) : bring(way.parts[step]);
    }
  }
  return std::nullopt;
}

std::optional<Vec2> AutoPlayer::bring(const std::string& part) {
  Stations& stations = kitchen_->stations();
  const Sprite* source = stations.source(part);
  if (source) return source->visible ? std::optional(middleOf(*source)) : std::nullopt;
  const CookSlot* free = nullptr;
  const Recipe* recipe = nullptr;
  for (const CookSlot* slot : stations.cookSlots()) {
    const auto found = std::ranges::find(slot->bank.recipes, part, &Recipe::gives);
    if (found == slot->bank.recipes.end() || !slot->visible || std::ranges::count(spokenFor_, slot)) continue;
    if (slot->phase() == CookSlot::Phase::Free) {
      if (!free) free = slot;
      recipe = &*found;
    } else if (slot->recipe() == &*found && slot->phase() != CookSlot::Phase::Burnt) {
      spokenFor_.push_back(slot);
      return slot->phase() == CookSlot::Phase::Ready ? std::optional(middleOf(*slot)) : std::nullopt;
    }
  }
  if (!free) return std::nullopt;
  return middleOf(*stations.source(recipe->raw));
}

bool AutoPlayer::canMake(Kitchen& kitchen, int dish) {
  const KitchenTable& table = kitchen.table();
  const Way way = wayTo(table, dish);
  const auto offered = [&](const std::string& part) {
    for (const CookBank& bank : table.cookBanks) {
      const auto recipe = std::ranges::find(bank.recipes, part, &Recipe::gives);
      if (recipe != bank.recipes.end()) return kitchen.stations().source(recipe->raw) != nullptr;
    }
    return kitchen.stations().source(part) || std::ranges::count(table.fillers, part, &Filler::part) ||
           std::ranges::count(table.kettles, part, &Kettle::part);
  };
  return way.rack && std::ranges::all_of(way.parts, offered);
}
