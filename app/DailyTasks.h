#pragma once

#include <array>

#include "app/GameState.h"

/// What a daily task can ask of the player. The numbers are saved in the store.
enum class DailyTask { ServeCustomer = 1, Key, Dish, Tips, Combo, Booster, CupCake, Coin };

struct DailyTaskKind {
  const char* title;
  const char* text;
  int target;
  const char* counter;        // its key in the store
  bool GameState::*counting;  // whether its events are counted; see refreshDailyTasks()
};

constexpr int DailyTaskSlots = 3;
constexpr int DailyTaskPay = 100;  // coins
extern const std::array<DailyTaskKind, 8> DailyTaskKinds;

/// Adds to the count of a daily task. Call it for every such event, whatever today's tasks are. The new count is saved
/// by the next settings().flush().
void countDailyTask(DailyTask task, int amount = 1);

/// Returns the task in `slot`, which is 1 to 3, or null if no tasks have been picked yet.
const DailyTaskKind* dailyTaskIn(int slot);
int countOf(const DailyTaskKind& kind);

/// Returns how many of DailyTaskKinds, from the first one on, can be picked at the player's current level.
int availableDailyTasks();

/// Picks today's tasks and starts counting them. Does nothing if they have already been picked.
void pickDailyTasks();

/// Starts counting today's unfinished tasks and stops counting finished ones. Returns whether any is finished.
/// The `counting` flags aren't saved, so screens call this when they open.
bool refreshDailyTasks();

/// Pays for the task in `slot` if it is finished, resets its count and marks the slot as claimed. Must not be called
/// for a claimed slot. A slot stays claimed until replaceDailyTask(), even when a new day puts another task there.
void claimDailyTask(int slot);
bool isClaimed(int slot);
/// Puts a random task that no other slot holds into a claimed slot. It may be the same task again.
void replaceDailyTask(int slot);

/// Returns whether the player can open today's gift, which takes three claimed tasks.
bool isDailyGiftReady();
