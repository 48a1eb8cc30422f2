#include "app/Boosters.h"

#include <array>

namespace {

struct Keeping {
  StoredInt GameState::*count;
  const char* unlock = nullptr;  // key in the store
};

constexpr std::array<Keeping, 9> Boosters{{
    {&GameState::TotalAddCustomerBooster},
    {&GameState::TotalAddTimeBooster},
    {&GameState::TotalAddSecondChanceBooster},
    {&GameState::TotalInstantCookBooster, "InstantCookUnLock"},
    {&GameState::TotalBurnProofBooster,   "BurnProofBoosterUnLock"},
    {&GameState::TotalPaisaDoubleBooster, "PaisaDoubleUnLock"},
    {&GameState::TotalInstaServeBooster,  "InstantServeUnLock"},
    {&GameState::TotalMagicDishBooster,   "TotalMagicDishUnLock"},
    {&GameState::TotalCandyBooster,       "LoliPopBooster_UnLock"},
}};

const Keeping& keeping(Booster booster) { return Boosters[static_cast<int>(booster) - 1]; }

}  // namespace

StoredInt& boosterCount(Booster booster) { return game().*keeping(booster).count; }

bool boosterUnlocked(Booster booster) {
  const char* key = keeping(booster).unlock;
  return !key || settings().getBool(key);
}

void unlockBooster(Booster booster) {
  if (const char* key = keeping(booster).unlock) settings().setBool(key, true);
}
