/*
 * Adds up a level's coins, dishes, thumbs and combo, and shows the gains on the floor and in the
 * Hud. Service calls sell for each dish and then AddTips if the order was completed in time; both
 * finish by sending the new progress to the Hud. The combo grows with each sale until the Hud runs
 * the callback that it got from ComboMethod, which sets it back to 0.
 */
#include "kitchen/Till.h"

#include <algorithm>

#include "app/DailyTasks.h"
#include "kitchen/Customer.h"
#include "kitchen/Hud.h"

namespace {

constexpr int ComboPaysFrom = 3;
constexpr float ComboY = 500;
constexpr float TipY = 455;       // below the combo, because one dish can earn both,
constexpr float TipDelay = 0.5f;  // and flying up after it
const TextStyle GainStyle{.size = 30, .outline = {0, 112, 21}, .outlineWidth = 2};

int sumOf(const std::vector<std::string>& keys) {
  int sum = 0;
  for (const std::string& key : keys) sum += settings().getInt(key);
  return sum;
}

}  // namespace

Till::Till(const KitchenTable& table, const LevelEntry& level, Hud& hud, Node& floor)
    : table_(table), level_(level), hud_(hud), floor_(floor) {}

int Till::progress() const {
  switch (level_.goal()) {
    case Goal::Thumbs: return thumbs_;
    case Goal::Dishes: return dishes_;
    default: return coins_;
  }
}

// Returns 0 for a dish that the table doesn't list. Suppose coins add up to 10, undoubledCoins to
// 3 and boosterCoins to 8, with double money on: by hand the dish brings 10 * 2 + 3 = 23, by
// booster 8 * 2 = 16. A dish without boosterCoins has the same price either way.
int Till::priceOf(int dish, By by) const {
  const auto found = std::ranges::find(table_.dishes, dish, &Dish::id);
  if (found == table_.dishes.end()) return 0;
  const bool special = by == By::Booster && !found->boosterCoins.empty();
  const int price = sumOf(special ? found->boosterCoins : found->coins);
  return (game().DoubleMoneyUse ? price * 2 : price) + (special ? 0 : sumOf(found->undoubledCoins));
}

void Till::sell(int dish, const Customer& customer, By by) {
  coins_ += priceOf(dish, by);
  ++dishes_;
  ++combo_;
  ComboMethod(customer);
  // Comes after ComboMethod, so that the progress shown includes the combo's coins.
  hud_.showGoal(progress());
}

void Till::ComboMethod(const Customer& customer) {
  hud_.showCombo(combo_, [this] { ResetCombo(); });
  if (combo_ < ComboPaysFrom) return;
  showGain("+" + std::to_string(combo_) + " Combo", {customer.position.x, ComboY});
  // Longer combos stay at the last step: with four entries, a combo of 3 uses index 0 and a combo
  // of 9 uses index 3. The list can't be empty, because size() - 1 would wrap around to a huge
  // index.
  const size_t step = std::min<size_t>(combo_ - ComboPaysFrom, table_.comboCoins.size() - 1);
  coins_ += 1 + table_.comboCoins[step];
  countDailyTask(DailyTask::Combo, table_.comboCoins[step]);
}

void Till::ResetCombo() {
  combo_ = 0;
  hud_.showCombo(0, {});
}

void Till::AddTips(const Customer& customer) {
  Label* tasty = floor_.add<Label>("Tasty", customer.position + Vec2{-30, 80}, GainStyle);
  tasty->z = 1000;
  tasty->run(sequence(delay(0.5f), moveBy(0.2f, {0, 30}), removeSelf()));
  showGain("+" + std::to_string(customer.orderSize()), {customer.position.x, TipY}, TipDelay);
  coins_ += 1 + customer.orderSize();
  ++thumbs_;
  countDailyTask(DailyTask::Tips);
  hud_.showGoal(progress());
}

void Till::showGain(const std::string& text, Vec2 from, float extraDelay) {
  Label* gain = floor_.add<Label>(text, from, GainStyle);
  gain->z = 1000;
  // A combo gain waits 0.5 seconds and flies for 0.5. A tip waits 0.5 + TipDelay = 1 second, so it
  // sets off as the combo gain arrives.
  gain->run(sequence(delay(0.5f + extraDelay), moveTo(0.5f, hud_.panelPlace()), removeSelf()));
}
