/*
 * Runs the daily tasks from numbers in the settings store: the kind in each slot, a count for each
 * kind and a claimed flag for each slot. pickDailyTasks() fills the slots, countDailyTask() adds
 * events, and refreshDailyTasks() compares the counts with their targets. claimDailyTask() pays
 * and replaceDailyTask() then refills the slot. Counts belong to kinds, not slots, so two slots
 * must not hold the same kind.
 */
#include "app/DailyTasks.h"

#include <algorithm>
#include <numeric>
#include <string>
#include <vector>

#include "app/WorldSet.h"
#include "engine/Engine.h"

namespace {

constexpr int AllKindsFromLevel = 15;
constexpr int KindsBefore = 6;

std::string kindKey(int slot) { return "DCArray_" + std::to_string(slot); }
std::string claimedKey(int slot) { return "DCUnLock_" + std::to_string(slot); }

}  // namespace

// The rows must follow the DailyTask enum, because the task's number minus 1 is the index. Slots
// save these numbers, so reordering the rows would change the tasks that players already have.
const std::array<DailyTaskKind, 8> DailyTaskKinds{{
    {"Serve It Up",     "Serve 25 customers",         25,   "DTTotalServeCustomer", &GameState::isServeCustomerDT},
    {"Master Chef",     "Collect 3 caps",             3,    "DTTotalKeyCNT",        &GameState::isKeyCNTDT},
    {"Serve Dishes",    "Serve 200 dishes",           200,  "DTTotalDishCNT",       &GameState::isDishCNTDT},
    {"Get Tips",        "Get tips from 20 customers", 20,   "DTTotalTipsCNT",       &GameState::isTipsCNTDT},
    {"Get Combo Coins", "Earn 200 coins in combos",   200,  "DTTotalComboCNT",      &GameState::isComboCNTDT},
    {"Use Boosters",    "Use 3 boosters",             3,    "DTTotalBoosterCNT",    &GameState::isBoosterCNTDT},
    {"Use Cupcakes",    "Use 3 cupcakes",             3,    "DTTotalCupCakeCNT",    &GameState::isCupcakeCNTDT},
    {"Get Coins",       "Get 1000 coins today",       1000, "DTTotalCoinCNT",       &GameState::isCoinCNTDT},
}};

void countDailyTask(DailyTask task, int amount) {
  const DailyTaskKind& kind = DailyTaskKinds[static_cast<int>(task) - 1];
  // Coins count whether or not their task is among today's.
  if (task != DailyTask::Coin && !(game().*kind.counting)) return;
  settings().setInt(kind.counter, countOf(kind) + amount);
}

const DailyTaskKind* dailyTaskIn(int slot) {
  const int number = settings().getInt(kindKey(slot));
  // An unset slot reads as 0, which is why kinds are numbered from 1.
  return number >= 1 && number <= static_cast<int>(DailyTaskKinds.size()) ? &DailyTaskKinds[number - 1] : nullptr;
}

int countOf(const DailyTaskKind& kind) { return settings().getInt(kind.counter); }

int availableDailyTasks() {
  const bool all = settings().getInt(FirstWorldSet.openLevel) >= AllKindsFromLevel;
  // Below level 15, the last two kinds, cupcakes and coins, stay out of the draw.
  return all ? static_cast<int>(DailyTaskKinds.size()) : KindsBefore;
}

void pickDailyTasks() {
  const int today = platform().localTime().day;
  if (settings().getInt("DCTodayDate") == today) return;
  settings().setInt("DCTodayDate", today);
  settings().setInt("DCCounter", settings().getInt("DCCounter") + 1);
  settings().setBool("GiftBoxOpen", false);
  std::vector<int> kinds(availableDailyTasks());
  std::iota(kinds.begin(), kinds.end(), 1);
  std::shuffle(kinds.begin(), kinds.end(), engine().random);
  // Stores the whole shuffled list, though only the first three slots are read. It holds each
  // number once, so the slots differ.
  for (size_t i = 0; i < kinds.size(); ++i) settings().setInt(kindKey(static_cast<int>(i) + 1), kinds[i]);
  settings().flush();
  for (int slot = 1; slot <= DailyTaskSlots; ++slot) game().*dailyTaskIn(slot)->counting = true;
}

bool refreshDailyTasks() {
  bool anyFinished = false;
  for (int slot = 1; slot <= DailyTaskSlots; ++slot) {
    const DailyTaskKind* kind = dailyTaskIn(slot);
    if (!kind) continue;
    const bool finished = countOf(*kind) >= kind->target;
    game().*kind->counting = !finished;
    // Cuts off any excess: coins are counted even after their task is finished, so 1040 goes back
    // to 1000.
    if (finished) settings().setInt(kind->counter, kind->target);
    anyFinished = anyFinished || finished;
  }
  settings().flush();
  return anyFinished;
}

void claimDailyTask(int slot) {
  // The slot must hold a task, since the pointer isn't checked.
  const DailyTaskKind& kind = *dailyTaskIn(slot);
  if (countOf(kind) < kind.target) return;
  settings().setBool(claimedKey(slot), true);
  // Has to come before the refresh, which would otherwise find the task still finished. The
  // refresh also flushes, which saves the flag, the count and the pay together.
  settings().setInt(kind.counter, 0);
  game().TotalCoin += DailyTaskPay;
  refreshDailyTasks();
}

bool isClaimed(int slot) { return settings().getBool(claimedKey(slot)); }

void replaceDailyTask(int slot) {
  const auto takenElsewhere = [slot](int number) {
    for (int other = 1; other <= DailyTaskSlots; ++other) {
      if (other != slot && settings().getInt(kindKey(other)) == number) return true;
    }
    return false;
  };
  int number = 0;
  // Ends because at least six kinds are available and the other slots hold at most two of them.
  do number = randomInt(1, availableDailyTasks());
  while (takenElsewhere(number));
  settings().setInt(kindKey(slot), number);
  settings().setBool(claimedKey(slot), false);
  refreshDailyTasks();
}

bool isDailyGiftReady() { return isClaimed(1) && isClaimed(2) && isClaimed(3) && !settings().getBool("GiftBoxOpen"); }
