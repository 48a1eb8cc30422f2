/*
 * Finds a booster's name, stock and unlock key through one table, so a booster is described in a
 * single row. Stocks and unlock flags live in the settings store, and nothing here flushes it, so
 * the caller has to.
 */
#include "app/Boosters.h"

#include <array>

namespace {

struct BoosterInfo {
  const char* name;
  // A pointer to a member, applied to game() on each use, so the table itself needs no GameState.
  StoredInt GameState::*count;
  const char* unlock = nullptr;  // key in the store
};

/// In the order of the enum.
constexpr std::array<BoosterInfo, 9> Boosters{{
    {"Add Customers", &GameState::TotalAddCustomerBooster},
    {"Add Time",      &GameState::TotalAddTimeBooster},
    {"Second Chance", &GameState::TotalAddSecondChanceBooster},
    {"Instant Cook",  &GameState::TotalInstantCookBooster, "InstantCookUnLock"},
    {"Burn Proof",    &GameState::TotalBurnProofBooster,   "BurnProofBoosterUnLock"},
    {"Double Coins",  &GameState::TotalPaisaDoubleBooster, "PaisaDoubleUnLock"},
    {"Instant Serve", &GameState::TotalInstaServeBooster,  "InstantServeUnLock"},
    {"Magic Hat",     &GameState::TotalMagicDishBooster,   "TotalMagicDishUnLock"},
    {"Cupcake",       &GameState::TotalCandyBooster,       "LoliPopBooster_UnLock"},
}};

// The enum starts at 1: InstantCook, which is 4, reads row 3. The range isn't checked.
const BoosterInfo& infoOf(Booster booster) { return Boosters[static_cast<int>(booster) - 1]; }

}  // namespace

const char* nameOf(Booster booster) { return infoOf(booster).name; }

std::string iconOf(Booster booster) { return "SS_Icon_Item" + std::to_string(static_cast<int>(booster)) + ".png"; }

StoredInt& boosterCount(Booster booster) { return game().*infoOf(booster).count; }

bool boosterUnlocked(Booster booster) {
  const char* key = infoOf(booster).unlock;
  // Without a key there is nothing to lock.
  return !key || settings().getBool(key);
}

void unlockBooster(Booster booster) {
  if (const char* key = infoOf(booster).unlock) settings().setBool(key, true);
}

void unlockAllBoosters() {
  // Rows without a key are skipped.
  for (const BoosterInfo& each : Boosters) {
    if (each.unlock) settings().setBool(each.unlock, true);
  }
}
