#include "kitchen/UpgradeTable.h"

#include <algorithm>

#include "app/GameState.h"

namespace {

constexpr int CoinsForDiamond = 20;

}  // namespace

/// If no purchase starts from the stored value, there is nothing left to buy.
size_t UpgradeItem::step() const {
  const auto end = value.steps.begin() + static_cast<long>(prices.size());
  return static_cast<size_t>(std::find(value.steps.begin(), end, settings().getInt(value.key)) - value.steps.begin());
}

bool UpgradeItem::locked() const {
  return std::ranges::any_of(locks, [](const std::string& key) { return !settings().getBool(key); });
}

/// Rounds down, in the player's favor.
int UpgradeItem::diamonds() const { return std::max(0, price() - game().TotalCoin) / CoinsForDiamond; }

void UpgradeItem::upgrade() const {
  const size_t next = step() + 1;
  settings().setInt(value.key, value.steps[next]);
  for (const UpgradeValue& other : also) settings().setInt(other.key, other.steps[next]);
}

int UpgradeTable::levelOf(const UpgradeItem& item) const {
  int level = 0;
  for (const std::string& lock : item.locks) level = std::max(level, kitchen.levelOf(lock));
  return level;
}
